import type Big from 'big.js';
import type { Pair } from '../language';

// A domain type is a class whose fields are its declaration:
//
//   export class Voucher extends domain('SearchAndPay.Voucher') {
//     Number = text;
//     Amount = decimal;
//     Inquiry = one(() => Inquiry);
//   }
//
// Each word below stands for a kind of attribute and carries the TypeScript type that the attribute has.
// A plain value (NoDataFound = true, Count = 0) is an attribute with that starting value.

type Kind = 'value' | 'text' | 'number' | 'flag' | 'day' | 'decimal' | 'moment' | 'one' | 'some';
/** An enumeration: its keys in their order, with the captions that people see. */
export type Choices = { readonly [key: string]: Pair };
type Target = () => { readonly prototype: unknown };

export class Field {
  constructor(
    readonly kind: Kind,
    readonly to?: Target,
    readonly start?: unknown,
    readonly secret = false,
    readonly choices?: object,
    readonly local = false,
  ) {}
}
const field = <T>(kind: Kind, to?: Target, start?: unknown) => new Field(kind, to, start) as unknown as T;

export const text = field<string | undefined>('text');
export const number = field<number | undefined>('number');
export const flag = field<boolean>('flag', undefined, false);
export const decimal = field<Big | undefined>('decimal');
/** A calendar day as 'yyyy-MM-dd': no time zone can move it. */
export const day = field<string | undefined>('day');
export const moment = field<Date | undefined>('moment');

/** A choice out of an enumeration, { Key: ['Caption', 'تسمية'] }: the key is stored and sent, the caption shown. */
export const choice = <E extends object>(of: E) =>
  new Field('text', undefined, undefined, false, of) as unknown as (keyof E & string) | undefined;

/** A value that is never stored on the device and never logged. */
export const secret = <T>(what: T) => {
  const { kind, to, start, choices } = what as Field;
  return new Field(kind, to, start, true, choices) as unknown as T;
};

/** What only this side has a use for, such as a link to what a screen shows just now: it is neither sent nor stored. */
export const local = <T>(what: T) => {
  const { kind, to, start, secret, choices } = what as Field;
  return new Field(kind, to, start, secret, choices, true) as unknown as T;
};

/** A link that this object holds; read from the other end with children() and child(). */
export const one = <T>(to: () => { readonly prototype: T }) => field<T | undefined>('one', to);
export const some = <T>(to: () => { readonly prototype: T }) => field<Links<T>>('some', to);
export interface Links<T> extends Iterable<T> {
  add(to: T): void;
  delete(to: T): void;
}
