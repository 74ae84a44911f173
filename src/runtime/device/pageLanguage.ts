/** A phone speaks each text in its own language. */
export const tellPageLanguage = () => () => {};
