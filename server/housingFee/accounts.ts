/*
 * Holds the sample tenancies and the lists that the housing fee form offers. Lookups by account or
 * contract return a tenancy, from which feeOf, addressOfHome and beginOf work out what isn't
 * stored: fee, address and first day.
 */
import { daysAgo } from '../../src/common/days';
import type { Pair } from '../../src/runtime/language';
import { districts } from '../maps/ground/districts';
import { plotNumbered } from '../maps/ground/plots';
import { addressOf } from '../maps/places';
import { monthlyFee } from './facts';

interface Tenancy {
  account: string;
  premise: string;
  /**
   * Several holders stand in one string, parted by a slash, in both languages.
   */
  holders: Pair;
  /**
   * Must be a plot that the map knows, because addressOfHome relies on finding it.
   */
  plot: number;
  /** In dirhams. */
  yearlyRent: number;
  /** Samples don't go stale: it began so many days ago, whenever one looks. */
  days: number;
  contract: string;
  registeredBy: Pair;
}
// oxfmt-ignore
const tenancies: Tenancy[] = [
  { account: '2013004471', premise: '61204417', holders: ['Priya Raman Nair', 'بريا رامان ناير'], plot: 2661932, yearlyRent: 90_000, days: 150, contract: '55810427', registeredBy: ['Blue Dhow Homes', 'مساكن المحمل الأزرق'] },
  { account: '2013005582', premise: '61205503', holders: ['Sara Ahmed Ali/Omar Ali', 'سارة أحمد علي/عمر علي'], plot: 4621972, yearlyRent: 66_000, days: 400, contract: '55794310', registeredBy: ['Creek Homes', 'مساكن الخور'] },
];

/**
 * Numbers are compared as exact text; an unknown or missing one gives undefined.
 */
export const accountNumbered = (number = '') => tenancies.find(({ account }) => account === number);
export const contractNumbered = (number = '') => tenancies.find(({ contract }) => contract === number);
/**
 * A yearly rent of 90,000 gives 90,000 × 4 / 100 / 12 = 300.00 a month, one of 66,000 gives
 * 220.00.
 */
export const feeOf = ({ yearlyRent }: Tenancy) => monthlyFee(yearlyRent);
export const addressOfHome = ({ plot }: Tenancy) => addressOf(plotNumbered(plot)!);
export const beginOf = ({ days }: Tenancy) => daysAgo(days);

export interface Listed {
  number: string;
  name: Pair;
}
/**
 * The number is what a form sends back as its PropertyID.
 */
export const kindsOfHome: Listed[] = [
  { number: '1', name: ['Flat', 'شقة'] },
  { number: '2', name: ['Villa', 'فيلا'] },
  { number: '3', name: ['House', 'منزل'] },
  { number: '4', name: ['Room', 'غرفة'] },
];
/**
 * Must match the kinds used in the districts: a district of a kind not listed here can't be chosen
 * in the form.
 */
const lived = ['beach', 'harbour', 'old', 'centre', 'flats', 'villas'];
/** Where people live. */
export const areas: Listed[] = districts
  .filter(({ kind }) => lived.includes(kind))
  .map(({ number, name }) => ({ number: String(number), name }));
