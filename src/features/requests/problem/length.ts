import { isFine } from '../../../common/forms';
import type { Pair } from '../../../runtime';
import { longestDescription } from '../limits';
import type { Root } from '../model';

const tooLong = (letters: number): Pair => [
  `Please shorten this to ${longestDescription} letters. It has ${letters} now.`,
  `يرجى اختصار النص إلى ${longestDescription} حرف. عدد الأحرف الآن: ${letters}.`,
];

/** Spoken words are never cut off: who has said too much shortens it. */
export function isDescriptionFine(request: Root) {
  const { length } = request.Description ?? '';
  return isFine(request, 'Description', length > longestDescription && tooLong(length));
}
