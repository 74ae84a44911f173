import { create } from '../runtime';
import { RandomNumber } from './model';

const below = (limit: number) => Math.floor(Math.random() * limit);

/** One of 10, 20, ... 100: the number that a form asks the person to repeat. */
export const captchaRandNumber = () => 10 * (1 + below(10));

export const captchaRandNumber_2 = () => create(RandomNumber, { randomnumber: 1000 + below(5000) });
