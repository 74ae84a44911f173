/*
 * Looks after the papers that go with an instalment request. An upload is kept per person under a
 * key that the client chose; when the request comes, filesOf trades those keys for contents and
 * checks that nothing required is missing. Later the contents are read from the request itself, no
 * longer from the uploads. The undertaking that has to be signed is made here as well and served
 * as a page.
 */
import * as model from '../../src/features/instalments/documents/model';
import type { Installment_Request } from '../../src/features/instalments/model';
import type { Pair } from '../../src/runtime/language';
import { children, create } from '../../src/runtime/objects';
import { createPdf } from '../documents/pdf';
import { MemoryBudget } from '../memoryBudget';
import { answers, HttpError, type Feature } from '../serve';
import { isGuest, ownerOf, type Session } from '../sessions';
import { ExpiringMap } from '../expiringMap';
import { requestFor, type File, type InstalmentRequest } from './requests';

interface Document {
  name: Pair;
  isRequired?: true;
  isSigned?: true;
}
/** What a request needs, by its number. */
export const documents: { [number: string]: Document } = {
  1: { name: ['Identity card', 'بطاقة الهوية'], isRequired: true },
  2: { name: ['Trade licence', 'الرخصة التجارية'] },
  3: { name: ['Payment undertaking', 'تعهد السداد'], isRequired: true, isSigned: true },
};
/**
 * Serves both as the key in pages and as the value of Base64_English and Base64_Arabic, which
 * carry a path here and no base64.
 */
const template = '/instalments/undertaking.pdf';

/** Puts a place for each document on the request; a file that came before is there already. */
export function addDocuments(request: Installment_Request, files?: InstalmentRequest['files']) {
  for (const [number, { name, isRequired = false, isSigned = false }] of Object.entries(documents)) {
    // Only the name of an earlier file is put back, without a uniqueID. That is how filesOf knows
    // to take the content from the request as it was before.
    create(model.Attchments_2, {
      Attachment_Number: number,
      Attachment_Name_EN: name[0],
      Attachment_Name_AR: name[1],
      mandatory: isRequired,
      attachmentmessage: isRequired ? '*' : undefined,
      Signature_required: isSigned,
      Base64_English: isSigned ? template : undefined,
      Base64_Arabic: isSigned ? template : undefined,
      filename: files?.get(number)?.name,
      Attchments_2_Installment_Request: request,
    });
  }
}

/** Files wait here for their request, a week at most. Only who has sent one gets it back. */
const uploads = new ExpiringMap<Map<string, string>>(7 * 24 * 60 * 60_000);
const most = 30;
/**
 * Counted in base64 characters: 10,000,000 of them hold a file of about 7.5 MB.
 */
const longest = 10_000_000;
/**
 * Adds up the text lengths per person. Forgetting empties a person's whole map, not a single file.
 */
const budget = new MemoryBudget(400_000_000, () =>
  uploads.all().map(own => ({ size: [...own.values()].reduce((sum, { length }) => sum + length, 0), forget: () => own.clear() })),
);

/** The files that a request comes with, those that it had before included; nothing when a required one is missing. */
export function filesOf(request: Installment_Request, before: InstalmentRequest | undefined, session: Session) {
  const files = new Map<string, File>();
  for (const { Attachment_Number = '', filename, uniqueID } of children(request, model.Attchments_2)) {
    // A plain lookup would also find inherited names such as 'constructor', hence hasOwn.
    if (!filename || !Object.hasOwn(documents, Attachment_Number)) continue;
    // A key is looked up among the person's own uploads only. One that isn't found gives no
    // content, even if the request had an older file under this number.
    const content = uniqueID ? uploads.get(ownerOf(session))?.get(uniqueID) : before?.files.get(Attachment_Number)?.content;
    if (content) files.set(Attachment_Number, { name: filename, content });
  }
  // Files 1 and 3 are enough; 1 and 2 give undefined, because 3 is required.
  return Object.entries(documents).every(([number, { isRequired }]) => !isRequired || files.has(number)) ? files : undefined;
}

export const actions = answers(model, {
  SaveAttachmentDB({ Base64 = '', Random = '' }, session) {
    if (isGuest(session)) throw new HttpError(403);
    // The length is tested before the pattern, so the expression never runs over a text that is
    // too long.
    if (Random.length < 16 || Random.length > 100 || !Base64 || Base64.length > longest || !/^[\w+/]+={0,2}$/.test(Base64))
      throw new HttpError(400);
    const kept = uploads.set(ownerOf(session), uploads.get(ownerOf(session)) ?? new Map());
    // A Map leaves an existing key at its old place. Deleting it first moves a repeated upload to
    // the end, so it counts as the newest below.
    kept.delete(Random);
    kept.set(Random, Base64);
    // The first key is the one sent longest ago. An upload adds one entry at most, so removing one
    // is enough.
    if (kept.size > most) kept.delete(kept.keys().next().value!);
    budget.add(Base64.length);
  },
  Retrive_Attachments_DB: ({ uniqueID = '' }, session) => uploads.get(ownerOf(session))?.get(uniqueID),
  SUB_attachmentID({ Attchmentnumber = '', ReqID, Auth }, session) {
    // A request that isn't found and one without this file get the same message.
    const file = requestFor(ReqID, Auth, session)?.files.get(Attchmentnumber);
    return create(model.View_AttachmentID, file ? { Base64: file.content } : { Message: 'Request Not Found' });
  },
});

const undertaking = () =>
  createPdf({
    title: documents[3]!.name,
    number: 'IU-1',
    rows: [
      [
        ['I will', 'أتعهد بما يلي'],
        ['pay each instalment on its date', 'سداد كل قسط في تاريخه'],
      ],
      [['Name', 'الاسم'], ' '],
      [['Date', 'التاريخ'], ' '],
      [['Signature', 'التوقيع'], ' '],
    ],
  });
/**
 * createPdf gives base64 text, which is turned into bytes here, anew for each call.
 */
export const pages: Feature['pages'] = { [template]: () => ({ type: 'application/pdf', body: Buffer.from(undertaking(), 'base64') }) };
