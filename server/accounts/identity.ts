/*
 * Signs people in through UAE PASS, by way of pages outside the app. The actions hand the app an
 * address that carries a key for its device, and the app road leads to the web road. There signIn
 * runs in two posts, one that names the holder and one that brings the code sent by SMS. A right
 * code marks the person's login channel, which verifiedIn reads later, and a link then leads back
 * to the app.
 */
import { asMobile, normalizeNumber } from '../../src/common/patterns';
import * as model from '../../src/features/accounts/signin/model';
import { withLatinDigits } from '../../src/runtime/language';
import { everyone, type Person } from '../people';
import { mayWriteTo, send } from '../outbox';
import { answers, type Feature, type Reply, type Request } from '../serve';
import { localeOf, pageKey, type Session } from '../sessions';
import { tooOften } from '../tries';
import { linkFor } from './signInLinks';
import { newCode, useCode } from './codes';
import { backToApp, hidden, idempotent, input, page, sayIn, wrong, type Say } from '../page';

// The national digital identity: its own app opens by a link, its web page asks for a code sent to the person's phone.

/** Whom the digital identity has verified, with their card. */
export const verifiedIn = ({ person }: Pick<Session, 'person'>) =>
  person?.about.loginChannel === 'UAEPASS' && person.about.EmiratesID ? person : undefined;

/**
 * A page request brings no session, so the address itself carries the device's key and the
 * language.
 */
const addressFor = (road: 'app' | 'web', session: Session) => `/identity/${road}/${pageKey(session.device)}?locale=${localeOf(session)}`;

export const actions = answers(model, {
  // The answer is written into the object that the app passed in, and the action itself returns
  // nothing. Without that object the values land in a throwaway one.
  GET_UAEPASSSettings: ({ RedirectAppURL: redirect }, session) =>
    void Object.assign(redirect ?? {}, { URL: addressFor('app', session), Environment: 'Local' }),
  ACT_GetUAEPassSettings_Web: ({ RedirectAppURL: redirect }, session) =>
    void Object.assign(redirect ?? {}, { URL: addressFor('web', session) }),
  CHK_IsUAEPAssUser: (_, { person }) => person?.about.loginChannel === 'UAEPASS',
  GET_Logout_URI: (_, session) => `/identity/logout?locale=${localeOf(session)}`,
});

/** Sends the person on to the identity's own app, which comes back to the web page once they have agreed. */
function openApp({ path, query, origin }: Request): Reply {
  // Only the road in the path changes: /identity/app/KEY becomes /identity/web/KEY. The query
  // stays whole, because signIn still needs its locale and state.
  const back = `${origin}${path.replace('/app/', '/web/')}?${query}`;
  // The way back has a question mark and perhaps ampersands of its own, so it is encoded to stay
  // one single parameter.
  return backToApp(sayIn(query.get('locale')), `uaepass://authorize?success=${encodeURIComponent(back)}`);
}

/** A card, a number or an address, however somebody writes it. */
function tidied(typed = '') {
  const text = normalizeNumber(withLatinDigits(typed));
  // Hyphens go from cards and numbers, but an address keeps them, as they can be part of it.
  // identityHolder sends typed and kept values alike through here, so both sides compare in the
  // same form.
  return text.includes('@') ? text : asMobile(text).replaceAll('-', '');
}
/** Whoever has this card, number or address. */
export function identityHolder(typed?: string): Person | undefined {
  const known = tidied(typed);
  return [...everyone()].find(({ account }) => {
    const { identity, personal } = account ?? {};
    // Only accounts marked isUAEPass can be found; somebody who registered with a password is not,
    // even when the number fits.
    return identity?.isUAEPass && [identity.IdNumber, personal?.MobileNo, personal?.EmailId].map(tidied).includes(known);
  });
}

/** Whether somebody has registered is nobody else's business: the page answers in the same way when nobody has. */
function signIn({ path, query, form, method }: Request): Reply {
  const say = sayIn(query.get('locale'));
  const key = path.slice('/identity/web/'.length);
  const typed = form.get('holder');
  // Opening the page, or posting it without a holder, starts again at the first form.
  if (method !== 'POST' || !typed) return askWho(say);
  const holder = identityHolder(typed);
  // Ties the code to this page's key and this holder. When nobody is found the text ends in
  // "undefined", and the same steps still run.
  const purpose = `identity ${key} ${holder?.id}`;
  if (!form.has('code')) {
    const mobile = holder?.account!.personal.MobileNo;
    // The limit counts for unknown numbers too, under what was typed, so that a refusal does not
    // tell whether somebody is registered.
    if (!mayWriteTo([mobile ?? tidied(typed)], key)) return askWho(say, say(tooOften));
    // A code is made even when there is nobody to send it to; only the sending depends on the
    // holder.
    const code = newCode(purpose);
    if (mobile)
      send({ by: 'SMS', to: mobile, text: [`${code} is your digital identity code.`, `رمز الهوية الرقمية الخاص بك هو ${code}.`] });
    return askCode(say, typed);
  }
  // The code is tested before the holder is looked at, so an unknown person's try goes through
  // useCode as well and gets the same words as a wrong code.
  if (!useCode(purpose, form.get('code')!, key, holder?.id ?? typed) || !holder)
    return askCode(say, typed, say(['This code is not right, or too old.', 'الرمز غير صحيح أو انتهت صلاحيته.']));
  // Set only after a right code: verifiedIn and CHK_IsUAEPAssUser both go by this value.
  holder.about.loginChannel = 'UAEPASS';
  return backToApp(say, linkFor(holder, key, query.get('state')));
}

const identityPage = (say: Say, content: string) =>
  page(say, ['Digital identity', 'الهوية الرقمية'], `<div class="identity">${content}</div>`);
/** Whoever tries the app can come in as one of these. */
const hints = [
  ['971510004820', ['chooses a housing plot', 'لاختيار أرض سكنية']],
  ['971510005521', ['owns land', 'مالك أراضٍ']],
] as const;
/**
 * The two sample numbers belong to residents without a password, whose mobile numbers are 97151000
 * followed by 4820 and 5521.
 */
const askWho = (say: Say, refused?: string) =>
  identityPage(
    say,
    `<h1>${say(['Sign in with UAE PASS', 'تسجيل الدخول بالهوية الرقمية'])}</h1><form method="post">${wrong(refused)}
    ${input({ name: 'holder', label: say(['Identity card, mobile number or e-mail', 'رقم الهوية أو الهاتف المحمول أو البريد الإلكتروني']), fill: 'username' })}
    <button>${say(['Continue', 'متابعة'])}</button></form>
    <details><summary>${say(['Just trying the app?', 'هل تجرّب التطبيق فقط؟'])}</summary><ul>${hints.map(([mobile, what]) => `<li><code>${mobile}</code> ${say(what)}</li>`).join('')}</ul>
    <p>${say(['The code arrives on the', 'يصل الرمز إلى'])} <a href="/outbox" target="_blank">${say(['outbox page', 'صفحة البريد الصادر'])}</a>.</p></details>`,
  );
/**
 * The hidden holder comes back with the code, as signIn keeps nothing of the first post. The empty
 * link loads the same address with a plain GET, which shows the first form again.
 */
const askCode = (say: Say, holder: string, refused?: string) =>
  identityPage(
    say,
    `<h1>${say(['Enter the code', 'أدخل الرمز'])}</h1><p>${say(['If you have registered with this, a code is on its way to your phone.', 'إذا كانت هذه البيانات مسجلة، فسيصل رمز إلى هاتفك.'])}</p><form method="post">${wrong(refused)}
    ${hidden('holder', holder)}${input({ name: 'code', label: say(['Code', 'الرمز']), type: 'tel', fill: 'one-time-code' })}
    <button>${say(['Sign in', 'تسجيل الدخول'])}</button></form><a href="">${say(['Change what you typed', 'تعديل البيانات'])}</a>`,
  );

const signedOut = ({ query }: Request) => {
  const say = sayIn(query.get('locale'));
  return identityPage(say, `<h1>${say(['You are signed out of UAE PASS', 'تم تسجيل خروجك من الهوية الرقمية'])}</h1>`);
};

const store = () =>
  page(
    sayIn('en'),
    ['UAE PASS', 'الهوية الرقمية'],
    '<div class="identity"><h1>UAE PASS</h1><p>This page stands for the identity’s app in the phone’s store.</p></div>',
  );

/**
 * These paths are also written out in addressFor, openApp and signIn, which cut or replace parts
 * of them, so they have to change together.
 */
export const pages: Feature['pages'] = {
  '/store/identity': store,
  '/identity/app/*': openApp,
  '/identity/web/*': idempotent(signIn),
  '/identity/logout': signedOut,
};
export const settings = {
  'UserManagement.Const_IOSUAEPass': '/store/identity',
  'UserManagement.Const_AndroidUAEPass': '/store/identity',
};
