import type { Pair } from '../../runtime';

/** For whoever has no account at the pet services. */
export const registerFirst: Pair = ['Please register for Pimzo.', 'يرجى التسجيل في خدمة Pimzo.'];
