/** How long a plot is held for whoever decides about it, and when little of that is left; both in minutes. */
export const hold = { lasts: 10, little: 2 };
/** How many digits a reference number has. */
export const referenceDigits = 8;
