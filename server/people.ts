import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import type { PortalUser } from '../src/features/accounts/model';
import type { AddressDetails_Saved, IdentityDetails_Saved, PersonalDetails_Saved } from '../src/features/accounts/profile/model';
import type { Role } from '../src/runtime/server/session';

type Record<Type> = Partial<{ [K in keyof Type & string as Type[K] extends string | boolean | undefined ? K : never]: Type[K] }>;
export type PortalRecord = Omit<Record<PortalUser>, 'Name'>;

/** What a person has given about themselves. */
export interface Account {
  identity: Record<IdentityDetails_Saved>;
  personal: Record<PersonalDetails_Saved>;
  address: Record<AddressDetails_Saved>;
}

/** What the city knows of a person: the attributes that their app sees, and what it doesn't. */
export interface Person {
  readonly id: string;
  /** The name that the person signs in with; it can change, the id never does. */
  name: string;
  readonly roles: Role[];
  languageCode: string;
  about: PortalRecord;
  /** Guests have none. */
  account?: Account;
  /** Salted and hashed; people who sign in elsewhere, and guests, have none. */
  password?: string;
}

const people = new Map<string, Person>();
export const everyone = () => people.values();
/** A keyboard may have added a blank. */
export const personNamed = (name = '') => people.get(name.trim().toLowerCase());
export const forgetPerson = (person: Person) => people.delete(person.name.toLowerCase());
export function renamePerson(person: Person, name: string) {
  forgetPerson(person);
  person.name = name;
  people.set(name.toLowerCase(), person);
}

export function addPerson(name: string, about: PortalRecord, roles: Role[] = ['User'], languageCode = 'en_US'): Person {
  const person: Person = { id: `person-${name.toLowerCase()}`, name, roles, languageCode, about };
  people.set(name.toLowerCase(), person);
  return person;
}

/** Someone with an account; without a password they come through the digital identity. */
export function addAccount(account: Account, password?: string, languageCode?: string): Person {
  const person = addPerson(account.identity.UserId!, {}, undefined, languageCode);
  setAccount(person, account);
  person.about.loginChannel = password ? 'SLDAP' : 'UAEPASS';
  if (password) setPassword(person, password);
  return person;
}

/** Keeps an account, and with it what the person's own app is shown. */
export function setAccount(person: Person, account: Account) {
  const { identity, personal } = account;
  const hasCard = identity.IdType === '1';
  person.account = account;
  Object.assign(person.about, {
    PotalUserName: identity.UserId,
    UAEPassUserID: identity.userID_UaePass,
    FullName: [personal.FirstName, personal.FatherName, personal.LastName].filter(Boolean).join(','),
    Email: personal.EmailId,
    EmailID: personal.EmailId,
    MobileNo: personal.MobileNo,
    EmiratesID: hasCard ? identity.IdNumber : undefined,
    DOB: personal.DateOfBirth,
    Gender: personal.Gender === '0' ? 'Male' : 'Female',
    IsLocalUser: hasCard,
  });
}

export function setPassword(person: Person, password: string) {
  const salt = randomBytes(16).toString('hex');
  person.password = `${salt}:${hashed(password, salt)}`;
}
export function hasPassword(person: Person | undefined, password: string) {
  const [salt = '', hash = ''] = person?.password?.split(':') ?? [];
  const typed = hashed(password, salt); // takes as long for a name that nobody has
  return hash.length === typed.length && timingSafeEqual(Buffer.from(hash), Buffer.from(typed));
}
const hashed = (password: string, salt: string) => scryptSync(password, salt, 32).toString('hex');

/** The guest of a device: made on its first call, kept for later ones. */
export function guestOf(device: string, languageCode?: string): Person {
  const name = `guest_${device}`;
  return personNamed(name) ?? addPerson(name, { IsAnonymous: true }, ['Anonymous'], languageCode);
}

/** A device still shows its guest though the city has forgotten both: the guest goes on, in the language of before. */
export function guestAgain(device: string, shown: unknown, languageCode: unknown) {
  const isOwnGuest = shown === `person-guest_${device.toLowerCase()}`;
  return isOwnGuest ? guestOf(device, languageCode === 'en_US' ? 'en_US' : 'ar_AE') : undefined;
}

/** What the person's own app is shown. */
export const personBehind = ({ name, about }: Person) => ({ Name: name, ...about });

/** Which of the two shared passwords the app signs this person in with. */
export const passwordOf = ({ about }: Person, settings: { [name: string]: string }) =>
  settings[about.IsAnonymous ? 'NativeMobile.ANONYMOUS_PASSWORD' : 'NativeMobile.RE_SIGN_IN_PASSWORD'];
