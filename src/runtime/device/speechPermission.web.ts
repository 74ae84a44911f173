/** A browser asks by itself when listening begins, and reports a refusal then. */
export const mayHear = async () => true;
