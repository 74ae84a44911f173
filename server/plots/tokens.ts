import { randomUUID } from 'node:crypto';

/** Whoever opens the map of a plot shows this. */
export const mapToken = randomUUID();
