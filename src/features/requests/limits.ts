// What holds for requests, in the app and on the server alike.

export const mostPhotos = 10;
/** Of a description in letters, typed or spoken. */
export const longestDescription = 1000;

/** Building noise is reported while people sleep: from one hour to the other, and longer on the mornings of a weekend. */
export const noiseHours = { from: 20, until: 6, untilAtWeekends: 7 };
