import { explain } from '../../../common/dialogs';
import type { Pair } from '../../../runtime';

let told: Promise<unknown> | undefined;
/** The park doesn't answer: said once, however many lists and cards have asked together. */
export const tellUnavailable = (button?: Pair) =>
  void (told ??= explain(['Service not available', 'الخدمة غير متوفرة'], button).finally(() => (told = undefined)));
