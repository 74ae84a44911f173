// Two refusals after which the app goes on by itself: it and its server know them by these statuses.

/** A request shows no session, or one that has ended: the app begins another. */
export const sessionForgotten = 440;
/** It names an object that isn't held any more: the app brings it whole. */
export const objectMissing = 409;
