import { randomBytes, randomUUID, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import type { PortalUser } from '../src/common/model';
import type { AddressDetails_Saved, IdentityDetails_Saved, PersonalDetails_Saved } from '../src/features/accounts/profile/model';
import type { Role } from '../src/runtime/server/session';

type Record<Type> = Partial<{ [K in keyof Type & string as Type[K] extends string | boolean | undefined ? K : never]: Type[K] }>;
type PortalRecord = Omit<Record<PortalUser>, 'Name'>;

/** What a person has given about themselves. */
export interface Account {
  identity: Record<IdentityDetails_Saved>;
  personal: Record<PersonalDetails_Saved>;
  address: Record<AddressDetails_Saved>;
}

/** What the city knows of a person: the attributes that their app sees, and what it doesn't. */
export interface Person {
  readonly id: string;
  /** The name that the person signs in with. It can change, and be somebody else's later; the id never does. */
  name: string;
  readonly roles: Role[];
  /** Their own: guests have none, and go on in what their phone speaks. */
  languageCode?: string;
  about: PortalRecord;
  /** Guests have none. */
  account?: Account;
  /** The numbers and addresses at which they have read a code: their account can have anybody's in it. */
  readonly proved: Set<string>;
  /** Salted and hashed; people who sign in elsewhere, and guests, have none. */
  password?: Promise<string>;
}

const people = new Map<string, Person>();
export const everyone = () => people.values();
/** A keyboard may have added a blank. */
export const personNamed = (name = '') => people.get(name.trim().toLowerCase());
const forgetPerson = (person: Person) => people.delete(person.name.toLowerCase());
export function renamePerson(person: Person, name: string) {
  forgetPerson(person);
  person.name = name;
  people.set(name.toLowerCase(), person);
}

/** Someone with an account; without a password they come through the digital identity. */
export function addAccount(account: Account, password?: string, languageCode = 'en_US'): Person {
  const name = account.identity.UserId!;
  const person: Person = { id: randomUUID(), name, roles: ['User'], languageCode, about: {}, proved: new Set() };
  people.set(name.toLowerCase(), person);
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

export const setPassword = (person: Person, password: string) => void (person.password = salted(password));

/** Of the four threads that such work is done on, one stays free for everything else. */
const checking: Promise<unknown>[] = [1, 2, 3].map(() => Promise.resolve());
/** Takes its time, for a name that nobody has too. */
export function hasPassword(person: Person | undefined, typed: string): Promise<boolean> {
  const check = checking.shift()!.then(async () => {
    const kept = await (person?.password ?? nobodys);
    const again = await salted(typed, kept.split(':')[0]);
    return !!person?.password && timingSafeEqual(Buffer.from(kept), Buffer.from(again));
  });
  checking.push(check.catch(() => {}));
  return check;
}
const hashed = promisify<string, string, number, Buffer>(scrypt);
const salted = async (password: string, salt = randomBytes(16).toString('hex')) =>
  `${salt}:${(await hashed(password, salt, 32)).toString('hex')}`;
const nobodys = salted('');

// Guests are apart from accounts: no name that somebody registers leads to one.

const guests = new Map<string, Person>();
/** The guest of a device: made on its first call, kept for later ones. */
export function guestOf(device: string): Person {
  const guest = guests.get(device) ?? {
    id: guestId(device),
    name: `guest_${device}`,
    roles: ['Anonymous'],
    about: { IsAnonymous: true },
    proved: new Set(),
  };
  guests.set(device, guest);
  return guest;
}
const guestId = (device: string) => `guest-${device}`;

/** A device still shows its guest though the city has forgotten both: the guest goes on. */
export const guestAgain = (device: string, shown: unknown) => (shown === guestId(device) ? guestOf(device) : undefined);

/** What the person's own app is shown. */
export const personBehind = ({ name, about }: Person) => ({ Name: name, ...about });

/** Which of the two shared passwords the app signs this person in with. */
export const passwordOf = ({ about }: Person, settings: { [name: string]: string }) =>
  settings[about.IsAnonymous ? 'NativeMobile.ANONYMOUS_PASSWORD' : 'NativeMobile.RE_SIGN_IN_PASSWORD'];
