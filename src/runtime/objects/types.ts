import type { IAtom } from 'mobx';
import type { Field } from './fields';

export const internals = Symbol('internals');
declare const named: unique symbol; // tells types apart that have the same attributes, or none

/** What every object of the domain model is. */
// oxlint-disable-next-line no-unused-vars -- the interface below uses it
export abstract class Domain<Name extends string = string> {
  protected constructor() {}
}
export interface Domain<Name extends string = string> {
  readonly [internals]: State;
  readonly [named]: Name;
}
export interface Type<T> {
  readonly prototype: T;
  readonly domainName: string;
}

export type Values = Record<string, unknown>;
/** no: the link's place in the order in which links were made. */
export interface Link {
  readonly to: Domain;
  readonly no: number;
}
export interface State {
  readonly self: Domain;
  readonly schema: Schema;
  readonly id: string;
  values: Values;
  /** What rollback goes back to: the very same record as the values until the next change. */
  committed?: Values;
  /** Made when a screen first looks at the attribute. */
  atoms?: Map<string, IAtom>;
  /** Who links here, by the attribute that holds the link. */
  linkedBy?: Map<string, Map<Domain, number>>;
  /** It has been deleted: whoever else has it is told. */
  isRemoved?: boolean;
  /** When an attribute was last written, so that a late server answer doesn't undo it. */
  writtenAt?: Map<string, number>;
}
export interface Schema {
  readonly name: string;
  readonly fields: Map<string, Field>;
  readonly start: Values;
  readonly proto: object;
  /** The objects that queries find. */
  readonly stored: Set<Domain>;
}

/** The base of a domain type, or of one that specialises another: class Penalty extends domain('Fines.Penalty', Fine). */
export function domain<Name extends string>(name: Name): typeof Domain<Name> & { readonly domainName: string };
export function domain<Base extends typeof Domain<any>>(name: string, base: Base): Base;
export function domain(name: string, base: typeof Domain = Domain) {
  return class extends base {
    static domainName = name;
  } as typeof Domain & { domainName: string };
}

const known = new Map<string, Type<unknown>>();
/** Makes the types of a model known by name, so that objects can come in from the server and from the device. */
export function registerTypes(...models: object[]) {
  for (const type of models.flatMap(model => Object.values(model))) {
    if (type?.prototype instanceof Domain) known.set(type.domainName, type);
  }
}
export const isKnown = (name: string) => known.has(name);
export function typeNamed(name: string) {
  const type = known.get(name);
  if (!type)
    throw new Error(
      `Nobody knows ${name}: the index.ts of its feature has to name its model under \`models\`, at the key ${name.split('.')[0]}`,
    );
  return type;
}
