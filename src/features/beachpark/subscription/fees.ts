// In dirhams; app and server count alike.

/** For the holder, and once more for a family of any size. */
export const yearlyFee = 320;

/** What a member of the family costs beyond that, by who they are and, for children, how old they become in this year. */
export function extraFee(relationship: 'Spouse' | 'Son' | 'Daughter' | 'Companion', age: number) {
  if (relationship === 'Spouse') return 0;
  if (relationship === 'Companion') return 100;
  return age > 16 ? 80 : age < 6 ? 0 : 60;
}

export const totalFee = (extras: readonly number[]) =>
  extras.reduce((sum, extra) => sum + extra, extras.length ? 2 * yearlyFee : yearlyFee);
