/** A browser plays the text itself. */
export const soundFile = (_name: string, base64: string) => `data:audio/mpeg;base64,${base64}`;
