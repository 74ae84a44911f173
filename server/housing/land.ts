import type { Pair } from '../../src/runtime/language';
import { clock } from '../../src/runtime/clock';
import { districts } from '../maps/ground/districts';
import { awaitsHome, laidOut } from '../maps/ground/housing';
import { plotNumbered, type Plot } from '../maps/ground/plots';
import { ExpiringMap } from '../expiringMap';
import { holderOfPlot, type Applicant } from './applicants';
import { hold } from './facts';

/** Where applicants choose, in the order in which the city offers it. */
export const communities = laidOut.map(number => districts.find(district => district.number === number)!);

/** A plot is somebody's to decide about until then. */
interface Hold {
  plot: number;
  until: number;
}
/** One for each reference number: another one takes its place. */
const holds = new Map<string, Hold>();
const now = () => clock.now().getTime();

export function holdOf({ reference }: Applicant): Hold | undefined {
  const held = holds.get(reference);
  return held && held.until > now() ? held : undefined;
}
const isHeld = (number: number) => [...holds.values()].some(({ plot, until }) => plot === number && until > now());
const takeHold = (reference: string, plot: number) => holds.set(reference, { plot, until: now() + hold.lasts * 60_000 });
/** In milliseconds. */
export const timeLeft = ({ until }: Hold) => until - now();
/** Releasing what is over, or has given way to another plot, is no mistake; what is reserved stays so. */
export function release(plot: number, { reference }: Applicant) {
  if (holds.get(reference)?.plot === plot) holds.delete(reference);
}

/** Nobody is the only one who looks: while somebody does, this plot is on somebody else's mind. */
const other = { reference: 'somebody else', plot: 8622093 };
export function letOthersLook() {
  if (!isHeld(other.plot)) takeHold(other.reference, other.plot);
}

/** A plot that was given back is free again. */
export function standingOf(plot: Plot, applicant: Applicant): 'free' | 'taken' | 'own' {
  if (applicant.plot === plot.number || holdOf(applicant)?.plot === plot.number) return 'own';
  return awaitsHome(plot) && !isHeld(plot.number) && !holderOfPlot(plot.number) ? 'free' : 'taken';
}

/** Whoever has a plot chooses another one for as long as this, after they have shown a code. */
const changing = new ExpiringMap<true>(60 * 60_000);
export const mayChange = ({ reference }: Applicant) => !!changing.get(reference);
export const allowChange = ({ reference }: Applicant) => void changing.set(reference, true);

/** Takes the plot for a few minutes, or says why not; whoever comes back to the own one goes on with the time left. */
export function take(plot: Plot | undefined, applicant: Applicant): Pair | undefined {
  if (applicant.plot && !mayChange(applicant)) return alreadyReserved;
  if (!plot || standingOf(plot, applicant) === 'taken') return taken;
  if (applicant.plot === plot.number) return own;
  if (holdOf(applicant)?.plot !== plot.number) takeHold(applicant.reference, plot.number);
  return undefined;
}

/** Makes the held plot the applicant's; one that they had is free from then on. */
export function reserve(number: number, applicant: Applicant): Pair | undefined {
  if (applicant.plot === number) return undefined; // the answer may have got lost
  if (holdOf(applicant)?.plot !== number || !plotNumbered(number)) return timeIsOver;
  if (applicant.plot && !mayChange(applicant)) return alreadyReserved;
  Object.assign(applicant, { plot: number, since: clock.now() });
  release(number, applicant);
  changing.delete(applicant.reference);
  return undefined;
}
export const giveBack = (applicant: Applicant) => Object.assign(applicant, { plot: undefined, since: undefined });

const taken: Pair = ['This plot has just been taken. Please choose another.', 'حُجزت قطعة الأرض هذه للتو. يرجى اختيار قطعة أخرى.'];
export const timeIsOver: Pair = [
  'The time for this plot is over. Please choose it again on the map.',
  'انتهى الوقت المخصص لقطعة الأرض هذه. يرجى اختيارها من جديد على الخريطة.',
];
const own: Pair = ['This plot is yours already.', 'قطعة الأرض هذه محجوزة لك.'];
const alreadyReserved: Pair = [
  'You have a plot already. Enter your reference number again to change it.',
  'لديك قطعة أرض محجوزة. لتغييرها أدخل رقمك المرجعي من جديد.',
];
