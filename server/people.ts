import type { PortalUser } from '../src/accounts/model';
import type { Role } from '../src/runtime/server/session';

/** What the city knows of a person: the attributes that their app sees, and what it doesn't. */
export interface Person {
  readonly id: string;
  readonly name: string;
  readonly roles: Role[];
  languageCode: string;
  about: PortalRecord;
  /** Salted and hashed; people who sign in elsewhere, and guests, have none. */
  password?: string;
}
export type PortalRecord = Partial<Omit<{ [K in keyof PortalUser & string]: PortalUser[K] }, 'Name'>>;

const people = new Map<string, Person>();
export const everyone = () => people.values();
export const personNamed = (name: string) => people.get(name.toLowerCase());
export const forgetPerson = (person: Person) => people.delete(person.name.toLowerCase());

let count = 0;
export function addPerson(name: string, about: PortalRecord, roles: Role[] = ['User'], languageCode = 'en_US'): Person {
  const person: Person = { id: `person-${++count}`, name, roles, languageCode, about };
  people.set(name.toLowerCase(), person);
  return person;
}

/** The guest of a device: made on its first call, kept for later ones. */
export function guestOf(device: string): Person {
  const name = `guest_${device}`;
  return personNamed(name) ?? addPerson(name, { IsAnonymous: true }, ['Anonymous']);
}

/** What the person's own app is shown. */
export const personBehind = ({ name, about }: Person) => ({ Name: name, ...about });

/** Which of the two shared passwords the app signs this person in with. */
export const passwordOf = ({ about }: Person, settings: Record<string, string>) =>
  settings[about.IsAnonymous ? 'NativeMobile.ANONYMOUS_PASSWORD' : 'NativeMobile.RE_SIGN_IN_PASSWORD'];
