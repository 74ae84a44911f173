/** How long after the first half of a double tap the second one may come, in milliseconds. */
export const doubleTap = 500;
