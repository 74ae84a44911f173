export const watchPresses = () => {};
/** A phone knows from the first touch on what is pressed. */
export const whenReleased = () => Promise.resolve();
export const guardLastPress = () => {};
