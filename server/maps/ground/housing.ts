import type { Plot } from './plots';

/** The communities that the city has laid out for the homes of its citizens, by their numbers. */
export const laidOut = [862, 838, 754, 466];

/** Nobody builds there yet: one plot is reserved, every fifth still to be given away. */
export const awaitsHome = ({ number, block }: Plot) =>
  block.use === 'plots' && laidOut.includes(block.district.number) && (number === 8622071 || [2, 3].includes(number % 10));
