/*
 * Helps people who forgot their password or user name. A code goes out by mail and SMS; typed
 * back, it brings a mailed link, and the page behind that link sets the password. Links, used
 * links and answered codes live in maps that expire, so that a request repeated after a lost
 * answer succeeds without doing the work twice. A new password ends the person's sessions.
 */
import { randomUUID } from 'node:crypto';
import * as model from '../../src/features/accounts/recovery/model';
import { isPassword } from '../../src/features/accounts/rules';
import { withLatinDigits, type Pair } from '../../src/runtime/language';
import { mayWriteTo, send } from '../outbox';
import { everyone, hasPassword, personNamed, setPassword, type Person } from '../people';
import { answers, HttpError, type Feature, type Reply, type Request } from '../serve';
import { endPersonSessions } from '../sessions';
import { ExpiringMap } from '../expiringMap';
import { countWrong, mayTry } from '../tries';
import { newCode, useCode, validity } from './codes';
import { input, page, sayIn, wrong } from '../page';

/** Links that set a new password, each good once, and those that just did. */
const links = new ExpiringMap<Person>(60 * 60_000);
/**
 * Keeps a spent link for five minutes, long enough for setBy to recognise the same post when it
 * comes again.
 */
const used = new ExpiringMap<Person>(5 * 60_000);

/** Codes for which a link has just been sent: who types one again, because no answer came, has the link already. */
const answered = new ExpiringMap<true>(5 * 60_000);

/**
 * Somebody without a password, who comes in through the digital identity, counts as unknown here:
 * there is nothing to reset.
 */
const accountNamed = (name?: string) => {
  const person = personNamed(name);
  return person?.password ? person : undefined;
};
/** What a stranger asks for leaves the owner's own code good. */
const purpose = ({ id }: Person, device: string) => `password ${id} ${device}`;
const mail = ({ account }: Person, subject: Pair, text: Pair) => send({ by: 'mail', to: account!.personal.EmailId!, subject, text });

export const actions = answers(model, {
  ACT_GetOTP_REST: ({ ForgotPassword: name }, { device }) => {
    const person = accountNamed(name);
    if (!person) return false;
    const { EmailId, MobileNo } = person.account!.personal;
    if (!mayWriteTo([EmailId!, MobileNo!], device)) throw new HttpError(429); // the name is right
    const code = newCode(purpose(person, device));
    const text = [`${code} is your code for a new password. ${validity[0]}`, `رمز تغيير كلمة المرور هو ${code}. ${validity[1]}`] as const;
    mail(person, ['Your code', 'رمز التحقق'], text);
    send({ by: 'SMS', to: MobileNo!, text });
    return true;
  },

  ACT_ReSetPassword: ({ ForgotPassword: name, UserOtp }, { device }) => {
    const person = accountNamed(name);
    if (!person) return false;
    const answer = [person.id, device, UserOtp].join(' ');
    // Asked before useCode, so a repeat within five minutes neither needs the code again nor mails
    // a second link.
    if (answered.get(answer)) return true;
    if (!useCode(purpose(person, device), UserOtp, device, person.id)) return false;
    // Remembered only once the code was right; a wrong one is tested anew each time.
    answered.set(answer, true);
    const key = randomUUID();
    links.set(key, person);
    const link = (locale: string) => `/account/password/${key}?locale=${locale}`;
    mail(
      person,
      ['Choose a new password', 'اختر كلمة مرور جديدة'],
      [
        `Open this page within an hour to choose a new password:\n${link('en')}`,
        `افتح هذه الصفحة خلال ساعة لاختيار كلمة مرور جديدة:\n${link('ar')}`,
      ],
    );
    return true;
  },

  // Returns nothing whether or not somebody matched. The loop goes on after a match, since several
  // people may share a number or address, and each gets their own name by mail.
  ACT_ForgotUserName: ({ emailId, mobileNumber }, { device }) => {
    // An empty question matches nobody; otherwise a missing number would equal the missing number
    // of an account.
    const isTheirs = (given: string | undefined, kept: string | undefined) => !!given && given.toLowerCase() === kept?.toLowerCase();
    for (const person of everyone()) {
      const { EmailId, MobileNo } = person.account?.personal ?? {};
      const isAsked = isTheirs(emailId, EmailId) || isTheirs(mobileNumber, MobileNo);
      if (isAsked && mayWriteTo([EmailId!], device))
        mail(person, ['Your user name', 'اسم المستخدم'], [`Your user name is ${person.name}.`, `اسم المستخدم الخاص بك هو ${person.name}.`]);
    }
  },
});

/** Sets the password that was chosen on a link; whether it is set. The same one comes again when the answer was lost. */
async function setBy(key: string, password: string) {
  const person = links.get(key);
  // The link is taken away before anything else happens, so a second request with the same key
  // finds it gone and can only take the path for repeats.
  if (person) {
    links.delete(key);
    used.set(key, person);
    setPassword(person, password);
    endPersonSessions(person);
    return true;
  }
  // A spent link answers true only for the password that the person now has. That makes it a place
  // to guess passwords, so the tries are limited per link.
  const tries = `link ${key}`;
  if (!used.get(key) || !mayTry(tries)) return false;
  // Counted before the comparison, whether it turns out right or wrong, so that guesses sent at
  // the same time count too.
  countWrong(tries);
  return hasPassword(used.get(key), password);
}

async function choosePassword({ path, query, form, method }: Request): Promise<Reply> {
  const say = sayIn(query.get('locale'));
  const title = ['New password', 'كلمة مرور جديدة'] as const;
  const key = path.slice('/account/password/'.length);
  const password = withLatinDigits(form.get('password') ?? '');
  // A password that breaks the rule never reaches setBy, so the link stays good for another try.
  if (isPassword(password) && (await setBy(key, password))) {
    return page(
      say,
      title,
      `<h1>${say(['Your new password is set', 'تم تعيين كلمة المرور الجديدة'])}</h1><p>${say(['You can sign in with it in the app.', 'يمكنك تسجيل الدخول بها في التطبيق.'])}</p>`,
    );
  }
  // Reached by an unknown or expired key, and by a spent one that came with no password or a
  // different one.
  if (!links.get(key)) return page(say, title, `<h1>${say(['This link is no longer valid', 'لم يعد هذا الرابط صالحًا'])}</h1>`, 410);
  const rule = say([
    '8 to 12 characters with a small and a capital letter, a digit, and $ or @.',
    'من 8 إلى 12 خانة: حروف إنجليزية صغيرة وكبيرة ورقم و$ أو @.',
  ]);
  // The link is still good here, so a POST can only have failed on the rule, which is then shown
  // as an error. On a first visit the same words are plain advice.
  return page(
    say,
    title,
    `<h1>${say(['Choose a new password', 'اختر كلمة مرور جديدة'])}</h1><form method="post">${method === 'POST' ? wrong(rule) : `<p>${rule}</p>`}
    ${input({ name: 'password', label: say(title), type: 'password', fill: 'new-password' })}<button>${say(['Save', 'حفظ'])}</button></form>`,
  );
}
export const pages: Feature['pages'] = { '/account/password/*': choosePassword };
