export const languages = ['English', 'Arabic'] as const;
export type Language = (typeof languages)[number];

/** Picks what a walk taps and sees in its language. */
export const sayIn =
  (language: Language) =>
  <Text>(english: Text, arabic: Text) =>
    language === 'English' ? english : arabic;
export type Say = ReturnType<typeof sayIn>;
