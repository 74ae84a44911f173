/*
 * Puts a registered pet into somebody's account once its owner has agreed. A search by both
 * numbers remembers the pet for the session, askOwner() mails its owner a link with a random key,
 * and opening that link sets addedTo, which MF_PetAssociated then reports. The search has to come
 * first, since askOwner() takes the pet from it and not from its caller. The maps hold the same
 * objects as the list, so a change of addedTo is seen by all steps; it lives in memory and goes
 * with the process.
 */
import { randomUUID } from 'node:crypto';
import * as model from '../../src/features/pets/registration/model';
import type { Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { idOf } from '../accounts/residents';
import { mayWriteTo, send } from '../outbox';
import { page, sayIn } from '../page';
import { answers, escaped, HttpError, type Feature } from '../serve';
import { ownerOf, type Session } from '../sessions';
import { ExpiringMap } from '../expiringMap';
import { countWrong, mayTry } from '../tries';
import { isSignedIn } from './account';

interface Registered {
  name: Pair;
  microchip: string;
  tag: string;
  /** Where the city writes to its owner. */
  mail: string;
  /** The person in whose account it is. */
  addedTo?: string;
}
const registered: Registered[] = [
  { name: ['Biscuit', 'بسكويت'], microchip: '784000000000001', tag: '1001', mail: 'priya.nair@example.com' },
  {
    name: ['Luna', 'لونا'],
    microchip: '784000000000002',
    tag: '1002',
    mail: 'maryam.alhashimi@example.com',
    addedTo: idOf('maryam.alhashimi'),
  },
  { name: ['Fustuq', 'فستق'], microchip: '784000000000003', tag: '1003', mail: 'yousef.karam@example.com' },
  { name: ['Saqr', 'صقر'], microchip: '784000000000004', tag: '1004', mail: 'sultan.almarri@example.com' },
];
/**
 * Compares strictly, so a tag sent as the number 1001 does not match '1001', and a missing value
 * matches nothing.
 */
const petWith = (microchip?: unknown, tag?: unknown) => registered.find(pet => pet.microchip === microchip && pet.tag === tag);

function asked(request = ''): { microchipNumber?: unknown; tagNumber?: unknown } {
  try {
    // The text null is valid JSON, and without the fallback taking fields from it would throw.
    return JSON.parse(request) ?? {};
  } catch {
    return {};
  }
}
/** 'p***@example.com' */
const masked = (mail: string) => mail.replace(/(?<=^.).*(?=@)/, '***');

/** The pet that each session has found last: its owner is asked, and nobody else. */
const found = new WeakMap<Session, Registered>();

export const actions = answers(model, {
  MF_CheckPet({ RequestBody, Token }, session) {
    if (!isSignedIn(session, Token)) return undefined;
    const guesser = `pets found by ${ownerOf(session)}`;
    // Comes before the search, so that once the tries are used up a right pair gets no answer
    // either.
    if (!mayTry(guesser)) throw new HttpError(429);
    const { microchipNumber, tagNumber } = asked(RequestBody);
    const pet = petWith(microchipNumber, tagNumber);
    if (!pet) return void countWrong(guesser);
    // Reached by a hit alone: a miss leaves the pet found before in place.
    found.set(session, pet);
    const Email = masked(pet.mail);
    // A pet that is in an account already, whoever's it is, comes without _id; otherwise tag 1004
    // gives R-1004.
    const answer = create(model.AddPet_Root, {
      _id: pet.addedTo ? undefined : `R-${pet.tag}`,
      Email,
      MicrochipNumber: pet.microchip,
      TagNumber: pet.tag,
    });
    create(model.Contact_AddPet, { Email, Contact_AddPet_AddPet_Root: answer });
    return answer;
  },
  MF_PetAssociated({ Tag, Parameter, Microchip }, session) {
    // An unknown pet, one not added yet and one in another account all end in 400.
    const isAdded = isSignedIn(session, Parameter) && petWith(Microchip, Tag)?.addedTo === ownerOf(session);
    return isAdded ? 200 : 400;
  },
});

/** Who wants to add which pet, by the link that its owner gets. */
const links = new ExpiringMap<{ pet: Registered; person: string; name: string }>(24 * 60 * 60_000);

/** Asks the owner of the pet that was just found, in the city's own words; whether the mail went. */
export function askOwner(session: Session) {
  const pet = found.get(session);
  const { person, device } = session;
  if (!pet || pet.addedTo || !person || !mayWriteTo([pet.mail], device)) return undefined;
  const key = randomUUID();
  // The name is kept too, because the page is opened without the session of the person who asked.
  links.set(key, { pet, person: person.id, name: person.name });
  const link = (locale: string) => `/pet-services/owner/${key}?locale=${locale}`;
  send({
    by: 'mail',
    to: pet.mail,
    subject: ['Add Pet', 'إضافة حيوان أليف'],
    text: [
      `Add pet has been requested for Microchip Number${pet.microchip}\n${person.name} wants to have ${pet.name[0]} in the app. If you agree, open this page:\n${link('en')}`,
      `وصل طلب من ${person.name} لإضافة ${pet.name[1]} إلى التطبيق. للموافقة افتح هذه الصفحة:\n${link('ar')}`,
    ],
  });
  return true;
}

export const pages: Feature['pages'] = {
  '/pet-services/owner/*': ({ path, query }) => {
    const say = sayIn(query.get('locale'));
    const asked = links.get(path.split('/').at(-1)!);
    // If two people asked for the same pet, the first link opened wins and the other gets 404; the
    // winner's link can be opened again until it expires.
    if (!asked || (asked.pet.addedTo && asked.pet.addedTo !== asked.person)) {
      const title: Pair = ['This link is no longer valid', 'انتهت صلاحية هذا الرابط'];
      return page(
        say,
        title,
        `<h1>${say(title)}</h1><p>${say(['Add the pet again in the app to get a new one.', 'أضف الحيوان الأليف مرة أخرى في التطبيق للحصول على رابط جديد.'])}</p>`,
        404,
      );
    }
    const { pet, person, name } = asked;
    pet.addedTo = person;
    const title: Pair = ['Thank you', 'شكرًا لك'];
    const [en, ar] = pet.name;
    return page(
      say,
      title,
      `<h1>${say(title)}</h1><p>${say([`${en} is in the account of ${escaped(name)} now. You can go back to the app.`, `تمت إضافة ${ar} إلى حساب ${escaped(name)}. يمكنك العودة إلى التطبيق.`])}</p>`,
    );
  },
};
