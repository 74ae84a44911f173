import { afterAll, beforeAll } from 'vitest';
import { endCity, startCity } from './walk';

export { address, openApp, walkOn, type Walk } from './walk';

/** Starts a city and a browser for the walks of a file. */
export function prepareWalks(options?: { args?: string[] }) {
  beforeAll(() => startCity(options));
  afterAll(endCity);
}
