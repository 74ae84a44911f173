/*
 * Makes objects whose attributes are accessors over a State, so that reads are tracked by MobX and
 * links can be followed from both ends. A setter goes through write(), which drops writes that
 * change nothing, wraps link targets in numbered Links and notes the tick; put() then stores the
 * value and updates linkedBy at the far ends, from which children() reads. merge() and restore()
 * call put() directly, so what comes from elsewhere doesn't count as written here.
 */
import { _isComputingDerivation, createAtom, runInAction } from 'mobx';
import { lastTick } from '../clock';
import { Field, type Links } from './fields';
import { Domain, internals, type Link, type Schema, type State, type Type, type Values } from './types';
import { nameForgotten } from './unfollowed';

type Attributes<T> = { [K in keyof T & string]?: T[K] extends Links<infer L> ? Iterable<L> : T[K] };

const schemas = new Map<unknown, Schema>();
export const allSchemas = () => schemas.values();

/** The declaration of a type, read off its class once. */
export function schemaOf(type: Type<unknown>): Schema {
  const had = schemas.get(type);
  if (had) return had;
  const schema: Schema = {
    name: type.domainName,
    fields: new Map(),
    start: {},
    proto: Object.create(type.prototype as object),
    stored: new Set(),
  };
  // Running the field initialisers once yields the declaration, inherited fields first. Real
  // objects come from Object.create() instead: fields of their own would hide the accessors.
  const declaration = new (type as unknown as new () => object)();
  for (const [key, value] of Object.entries(declaration)) {
    const field = value instanceof Field ? value : new Field('value', undefined, value);
    schema.fields.set(key, field);
    schema.start[key] = field.start;
    Object.defineProperty(schema.proto, key, {
      enumerable: true,
      get(this: Domain) {
        return this[internals] && read(this[internals], key, field); // a test that fails looks at the prototype too
      },
      set(this: Domain, value: unknown) {
        write(this[internals], key, value);
      },
    });
  }
  // A log never shows values.
  Object.defineProperty(schema.proto, 'toJSON', {
    value(this: Domain) {
      return `${schema.name} ${this[internals].id}`;
    },
  });
  schemas.set(type, schema);
  return schema;
}

const run = Math.random().toString(36).slice(2, 10); // ids made here differ from those of any other device
let made = 0;

export function create<T extends Domain>(type: Type<T>, values: Attributes<T> = {}): T {
  return createWithId(schemaOf(type), `${run}-${++made}`, values as Values) as T;
}
export function createWithId(schema: Schema, id: string, values: Values = {}): Domain {
  const self = Object.create(schema.proto) as { -readonly [K in keyof Domain]: Domain[K] };
  self[internals] = { self, schema, id, values: { ...schema.start } };
  for (const key in values) {
    // An undefined value is passed over so that the starting value stays: isOpen: undefined leaves
    // a Bill open.
    if (values[key] !== undefined) write(self[internals], key, values[key]);
  }
  return self;
}
export const isDomain = (value: unknown): value is Domain => value !== null && typeof value === 'object' && internals in value;

// Reading: whoever draws an attribute is drawn again when it changes.

function read(state: State, key: string, field: Field) {
  follow(state, key);
  const value = state.values[key];
  if (field.kind === 'one') return (value as Link[] | undefined)?.[0]?.to;
  if (field.kind === 'some') return linksOf(state, key);
  return value;
}
function follow(state: State, key: string) {
  if (!_isComputingDerivation()) return nameForgotten(state.schema.name, key);
  state.atoms ??= new Map();
  let atom = state.atoms.get(key);
  if (!atom) state.atoms.set(key, (atom = createAtom(key)));
  atom.reportObserved();
}
const changed = (state: State, key: string) => state.atoms?.get(key)?.reportChanged();

// Writing

let linked = 0;
export const linkTo = (to: Domain): Link => ({ to, no: ++linked });

function write(state: State, key: string, value: unknown) {
  const field = state.schema.fields.get(key);
  if (!field) throw new Error(`${state.schema.name} has no attribute ${key}`);
  const before = state.values[key];
  if (field.to) {
    const had = (before ?? []) as Link[];
    const targets = field.kind === 'some' ? [...new Set(value as Iterable<Domain>)] : value ? [value as Domain] : [];
    if (had.length === targets.length && had.every((link, i) => link.to === targets[i])) return;
    // Far ends that stay keep their Link and so their place: from [a, b] to [b, c], b keeps its
    // number and only c gets a new one.
    value = targets.map(to => had.find(link => link.to === to) ?? linkTo(to));
  } else if (Object.is(before, value)) return;
  put(state, key, value);
  // merge() compares this tick with the time of asking, to keep what was written here since.
  (state.writtenAt ??= new Map()).set(key, lastTick());
}

/** Gives an attribute its value and keeps the far ends of links right. */
export function put(state: State, key: string, value: unknown) {
  const before = state.values[key];
  // After merge() or restore() both may be one and the same record. The first write copies it, or
  // the committed values would change along and rollback would have nothing to go back to.
  if (state.values === state.committed) state.values = { ...state.values };
  state.values[key] = value;
  runInAction(() => {
    // Unlinking comes first: from [b] to [b, c], b is taken out and put back with its old number.
    // The other way round it would be lost.
    if (state.schema.fields.get(key)!.to) {
      for (const { to } of (before ?? []) as Link[]) unlink(state, key, to[internals]);
      for (const link of (value ?? []) as Link[]) relink(state, key, link);
    }
    changed(state, key);
  });
}
/**
 * The prefix keeps the atom for incoming links apart from that of an attribute of the same name on
 * the far object.
 */
const farEnd = (key: string) => '<' + key;
function unlink(state: State, key: string, far: State) {
  far.linkedBy?.get(key)?.delete(state.self);
  changed(far, farEnd(key));
}
function relink(state: State, key: string, { to, no }: Link) {
  const far = to[internals];
  far.linkedBy ??= new Map();
  let from = far.linkedBy.get(key);
  if (!from) far.linkedBy.set(key, (from = new Map()));
  from.set(state.self, no);
  changed(far, farEnd(key));
}

function linksOf(state: State, key: string): Links<Domain> {
  const all = ((state.values[key] ?? []) as Link[]).map(link => link.to);
  return {
    [Symbol.iterator]: () => all[Symbol.iterator](),
    add: to => write(state, key, [...all, to]),
    delete: to =>
      write(
        state,
        key,
        all.filter(other => other !== to),
      ),
  };
}

// Reading links from the far end

type LinkTo<Child, Parent> = {
  [K in keyof Child & string]: Child[K] extends Links<infer L>
    ? Parent extends L
      ? K
      : never
    : Parent extends NonNullable<Child[K]>
      ? NonNullable<Child[K]> extends Domain
        ? K
        : never
      : never;
}[keyof Child & string];
/**
 * Without a fitting link the call demands an argument of type never, so it doesn't compile. The
 * tuples keep the test from distributing over never, which would give never itself.
 */
type By<Child, Parent> = [LinkTo<Child, Parent>] extends [never] ? [thisTypeHoldsNoLinkToThat: never] : [by?: LinkTo<Child, Parent>];

/** All objects of a type that link to this one, in the order in which the links were made. */
export function children<Child extends Domain, Parent extends Domain>(
  of: Parent | undefined,
  type: Type<Child>,
  ...[by]: By<Child, Parent>
): Child[] {
  if (!of) return [];
  const parent = of[internals];
  const key = (by as string | undefined) ?? onlyLink(type, parent);
  // Followed even while nothing links here, so that the first child causes a redraw.
  follow(parent, farEnd(key));
  // Relinking moves an entry to the end of its Map, hence the sorting by number. The map goes by
  // attribute name alone, so other types with a link of that name are filtered out.
  return [...(parent.linkedBy?.get(key) ?? [])]
    .sort(([, a], [, b]) => a - b)
    .map(([child]) => child)
    .filter((child): child is Child => child instanceof (type as unknown as typeof Domain));
}
export const child = <Child extends Domain, Parent extends Domain>(
  of: Parent | undefined,
  type: Type<Child>,
  ...by: By<Child, Parent>
): Child | undefined => children(of, type, ...by)[0];

function onlyLink(type: Type<unknown>, parent: State) {
  const keys = [...schemaOf(type).fields]
    .filter(([, field]) => field.to && parent.self instanceof (field.to() as unknown as typeof Domain))
    .map(([key]) => key);
  // The types let the name be left out even if several links fit, so that is caught here: from a
  // Line to its Bills only First fits, from a Bill to its Lines three do.
  if (keys.length !== 1) throw new Error(`${type.domainName} links to ${parent.schema.name} by ${keys.join(', ') || 'nothing'}: say which`);
  return keys[0]!;
}
