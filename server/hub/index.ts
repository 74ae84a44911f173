/*
 * Hands out a PDF of an issued document to whoever gives its number and code. The body is parsed
 * leniently, the number is looked up in a map in memory, and failures are counted against both the
 * document and the device, so that the next request can be refused before any comparison.
 */
import * as model from '../../src/features/hub/documents/model';
import type { Pair } from '../../src/runtime/language';
import { createPdf } from '../documents/pdf';
import { answers, HttpError } from '../serve';
import { countWrong, mayTry } from '../tries';

interface Issued {
  code: string;
  title: Pair;
  rows: readonly (readonly [label: Pair, value: Pair | string])[];
}
const issued = new Map<string, Issued>([
  [
    'DOC-1001',
    {
      code: '7391',
      title: ['Pet registration', 'تسجيل حيوان أليف'],
      rows: [
        [
          ['Name', 'الاسم'],
          ['Luna', 'لونا'],
        ],
        [
          ['Species', 'النوع'],
          ['Cat', 'قطة'],
        ],
        [
          ['Owner', 'المالك'],
          ['Maryam Khalid Al Hashimi', 'مريم خالد الهاشمي'],
        ],
        [['Microchip', 'الشريحة الإلكترونية'], '784000000000002'],
        [['Tag', 'بطاقة التعريف'], '1002'],
      ],
    },
  ],
]);

function asked(json = ''): { docID?: unknown; docVC?: unknown } {
  try {
    // The text 'null' parses to null, which can't be destructured, so it becomes an empty object
    // too.
    return JSON.parse(json) ?? {};
  } catch {
    return {};
  }
}

export const actions = answers(model, {
  doc: ({ json }, session) => {
    const { docID, docVC } = asked(json);
    // ' doc-1001 ' finds DOC-1001. A missing number becomes 'UNDEFINED', which isn't in the map.
    const number = String(docID).trim().toUpperCase();
    const concerned = [`document ${number}`, session.device];
    if (!mayTry(...concerned)) throw new HttpError(429); // nothing would say that the document is a false one
    const found = issued.get(number);
    if (found && found.code === String(docVC).trim()) return createPdf({ ...found, number });
    // An unknown number counts like a wrong code, and both end in undefined.
    countWrong(...concerned);
  },
});
