import type { Pair } from '../../src/runtime/language';
import { officialName } from '../identityRegister';
import { createPdf } from '../documents/pdf';
import type { Person } from '../people';
import { plotsOwnedBy } from './owners';

/** The papers that the city asks for when it is about land, by their numbers. */
export const papers = {
  11: ['Identity card', 'بطاقة الهوية'],
  12: ['Title deed', 'سند الملكية'],
  13: ['Trade licence of the owner', 'الرخصة التجارية للمالك'],
  14: ['No-objection certificate of the owner', 'شهادة عدم ممانعة من المالك'],
} as const satisfies Record<number, Pair>;
export type PaperNumber = keyof typeof papers;

/** What somebody has handed in, as base64 text; a new one takes the place of the one before. */
const handedIn = new Map<string, Map<PaperNumber, string>>();

/** A paper of a person that the city has on file, as base64 text. */
export function paperOf(person: Person, number: PaperNumber): string | undefined {
  const given = handedIn.get(person.id)?.get(number);
  if (given) return given;
  const { EmiratesID } = person.about;
  const plots = plotsOwnedBy(person.id);
  const name = [['Name', 'الاسم'], officialName(person)] as const;
  if (number === 11 && EmiratesID) return createPdf({ title: papers[11], number: EmiratesID, rows: [name] });
  if (number === 12 && plots.length)
    return createPdf({
      title: papers[12],
      number: plots.join(', '),
      rows: [[['Owner', 'المالك'], name[1]], ...plots.map(plot => [['Plot number', 'رقم قطعة الأرض'], String(plot)] as const)],
    });
  return undefined;
}
export function handIn(person: Person, number: PaperNumber, content: string) {
  const own = handedIn.get(person.id) ?? new Map<PaperNumber, string>();
  handedIn.set(person.id, own.set(number, content));
}
