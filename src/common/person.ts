import { Check_AnynmousRole } from './model';
import { parseDate } from './days';
import { ACT_GetCurrentPortalUser } from './user';
import type { Pair } from '../runtime';

/** What the city knows of whoever is signed in; nothing of a guest. */
export async function knownPerson() {
  const user = (await Check_AnynmousRole()) === false ? ACT_GetCurrentPortalUser() : undefined;
  if (!user) return undefined;
  const { FullName, EmiratesID, EmailID, MobileNo, Gender, DOB } = user;
  const gender = Gender ? (/^[Mm]ale$/.test(Gender) ? 'Male' : 'Female') : undefined;
  return {
    name: FullName?.replaceAll(',', ' '),
    card: EmiratesID,
    email: EmailID,
    mobile: MobileNo,
    gender,
    born: parseDate(DOB),
  } as const;
}

// An identity card reads 784-1990-1234567-1: people type the twelve digits after the first three.

/** Its year, its serial number and its last digit. */
export const partsOf = (digits = '') => [digits.slice(0, 4), digits.slice(4, 11), digits.slice(11, 12)] as const;
/** What is too long stays too long: cut off, it would be somebody else's card. */
export const formatCardNumber = (digits = '') => ['784', digits.slice(0, 4), digits.slice(4, 11), digits.slice(11)].join('-');
/** The twelve digits of a card as the city has it on record. */
export const digitsOf = (card = '') => card.replaceAll('-', '').slice(3, 15);
export const wrongCard: Pair = ['Please check the 12 digits after 784.', 'يرجى التحقق من الأرقام الـ 12 بعد 784.'];
