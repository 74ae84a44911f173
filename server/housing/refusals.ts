import { Answer } from '../../src/features/housing/model';
import type { Pair } from '../../src/runtime/language';
import { create, type Type } from '../../src/runtime/objects';

/** What every answer that went well begins with. */
export const accepted = { Is_success: 'true' };

/** A reason travels in Arabic; who reads English asks for it by that. */
const english = new Map<string | undefined, string>();
export const inEnglish = (arabic: string | undefined) => english.get(arabic);
export function tell([inEnglish, inArabic]: Pair) {
  english.set(inArabic, inEnglish);
  return inArabic;
}

export const refuse = <Given extends Answer>(type: Type<Given>, reason: Pair) =>
  create<Answer>(type as Type<Answer>, { Message: tell(reason) }) as Given;
/** The answer to what brings nothing back. */
export const answerTo = (reason: Pair | undefined) => (reason ? refuse(Answer, reason) : create(Answer, accepted));
