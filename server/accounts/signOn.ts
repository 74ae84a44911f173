/*
 * Runs the sign-on page and the actions that the app calls around it. The configuration hands a
 * device the address of its own page, signIn checks the password there and answers with a link
 * back to the app, and MF_SignInByCode trades the code in that link for the person. The page key
 * goes through all three steps and ties them to one device. Who is signed on is held in a map that
 * both ways of signing out clear.
 */
import { randomUUID } from 'node:crypto';
import * as model from '../../src/features/accounts/signin/model';
import { withLatinDigits, type Pair } from '../../src/runtime/language';
import { createWithId, schemaOf } from '../../src/runtime/objects/objects';
import { hasPassword, personNamed } from '../people';
import { answers, type Feature, type Reply, type Request } from '../serve';
import { nameForSignIn, pageKey, type Session } from '../sessions';
import { countWrong, giveBack, mayTry, tooOften, triedOn } from '../tries';
import { linkFor, personFor } from './signInLinks';
import { backToApp, input, page, sayIn, wrong, type Say } from '../page';
import { hints } from './residents';

/** Who is signed on, by the device. */
const signedOn = new Map<string, string>();

export const actions = answers(model, {
  /** Nothing stands between the app and the sign-on server here. */
  getdoRouteUrl: () => '',
  // A code that is unknown, used up or made for another device's page gives undefined, and the
  // device's entry stays as it was. Success puts a new id in place of the device's former one.
  MF_SignInByCode({ Code = '' }, session) {
    const person = personFor(Code, session.device);
    if (!person) return undefined;
    signedOn.set(session.device, randomUUID());
    return nameForSignIn(session, person);
  },
  GETSessionID: (_, { device }) => signedOn.get(device) ?? '',
  GluLogout: (_, { device }) => void signedOn.delete(device),
});

/**
 * The key at the end of SSOUrl is what signIn cuts from the path again; personFor later compares
 * it with the key of the device that brings the code.
 */
export const configuration = ({ device }: Session) =>
  createWithId(schemaOf(model.GluuConfiguration), 'sign-on', {
    SSOUrl: `/sso/${pageKey(device)}`,
    CallbackUrl: 'cityservices://signin',
    ClientID: 'city-services-app',
    EndSessionEndpoint: '/sso/logout',
    LogoutUrl: 'cityservices://home',
  });

async function signIn({ path, query, form, method }: Request): Promise<Reply> {
  const say = sayIn(query.get('locale'));
  const key = path.slice('/sso/'.length);
  if (method !== 'POST') return ask(say);
  const typed = (field: string) => withLatinDigits(form.get(field) ?? ''); // as the app registers them
  const name = typed('name');
  const person = personNamed(name);
  // Two counts are kept: one for the account as tried from this page, one for the page itself. A
  // name that nobody has is counted by its trimmed, lower-case text, so guessing at names uses up
  // tries too.
  const concerned = [`password of ${triedOn(key, person?.id ?? name.trim().toLowerCase())}`, `page ${key}`];
  if (!mayTry(...concerned)) return ask(say, name, tooOften);
  // The try is counted before the password check is awaited, so tries that run side by side see
  // each other. Counted afterwards, they would all pass mayTry first. A right password gets its
  // try back below.
  countWrong(...concerned);
  if (!(await hasPassword(person, typed('password')))) return ask(say, name, notRight);
  giveBack(...concerned);
  person!.about.loginChannel = 'SLDAP';
  return backToApp(say, linkFor(person!, key, query.get('state')));
}

/**
 * One text serves both an unknown name and a wrong password, so the page doesn't tell which of the
 * two it was.
 */
const notRight = ['The user ID or the password is not right.', 'اسم المستخدم أو كلمة المرور غير صحيحة.'] as const;

/**
 * The same form serves the first visit (200) and a refusal (403). After a refusal the typed name
 * is filled in again, the password is not.
 */
const ask = (say: Say, name?: string, refused?: Pair) =>
  page(
    say,
    ['Sign in', 'تسجيل الدخول'],
    `<h1>${say(['Sign in to City Services', 'تسجيل الدخول إلى خدمات المدينة'])}</h1>
    <form method="post">
      ${wrong(refused && say(refused))}
      ${input({ name: 'name', label: say(['User ID', 'اسم المستخدم']), value: name, fill: 'username' })}
      ${input({ name: 'password', label: say(['Password', 'كلمة المرور']), type: 'password', fill: 'current-password' })}
      <button>${say(['Sign in', 'تسجيل الدخول'])}</button>
    </form>
    <details><summary>${say(['Just trying the app?', 'هل تجرّب التطبيق فقط؟'])}</summary>
      <ul>${hints.map(({ name, password }) => `<li><code>${name}</code> · <code>${password}</code></li>`).join('')}</ul>
    </details>`,
    refused ? 403 : 200,
  );

/**
 * The session is found by the id in the query, not by the device. Deleting from a Map while going
 * through it is allowed.
 */
const signedOut = ({ query }: Request) => {
  for (const [device, id] of signedOn) if (id === query.get('session_id')) signedOn.delete(device);
  return page(
    sayIn(query.get('locale')),
    ['Log out', 'تسجيل خروج'],
    '<h1>You are signed out</h1><h1 lang="ar" dir="rtl">تم تسجيل خروجك</h1>',
  );
};

export const pages: Feature['pages'] = { '/sso/logout': signedOut, '/sso/*': signIn };
