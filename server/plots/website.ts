/*
 * Serves two web pages of the land register: one draws a plot on the map, the other takes a
 * person's requests for registration and lists them. Both read the language and a token from the
 * query, and a token that doesn't fit leads to the same "too old" heading. The map wants the one
 * token that the whole process shares, while registration wants a token that leads to a person.
 * The requests are kept in memory by the person's id, so they last no longer than the process.
 */
import { squareMetres } from '../../src/common/amounts';
import { normalizeNumber } from '../../src/common/patterns';
import type { Pair } from '../../src/runtime/language';
import { verifiedIn } from '../accounts/identity';
import { officialName } from '../identityRegister';
import { corners, plotCalled, sizeOf } from '../maps/ground/plots';
import { positionOf } from '../maps/ground/sheet';
import { addressOf } from '../maps/places';
import { mapPage, outlining } from '../maps/webMap';
import { idempotent, input, page, sayIn, wrong, type Say } from '../page';
import { escaped, type Feature, type Reply, type Request } from '../serve';
import { bearerOf } from '../visitors';
import { ownerOfPlot, plotsOwnedBy } from './owners';
import { mapToken } from './tokens';

// The land register's own sites, which the app shows.

const tooOld: Pair = ['This link is too old. Please find the plot again.', 'هذا الرابط قديم. يرجى البحث عن قطعة الأرض من جديد.'];
const mapTitle: Pair = ['Map of the plot', 'خريطة قطعة الأرض'];

/** A plot on the city's map. */
function map({ query }: Request): Reply {
  const say = sayIn(query.get('lang'));
  const number = query.get('Pno') ?? '';
  // The token is drawn anew whenever the server starts, so a link from before a restart ends here,
  // as does one without a token.
  if (query.get('token') !== mapToken) return page(say, mapTitle, `<h1>${say(tooOld)}</h1>`);
  const plot = plotCalled(number);
  if (!plot)
    return page(
      say,
      mapTitle,
      `<h1>${say(['There is no plot', 'لا توجد قطعة أرض برقم'])} <bdi>${escaped(number)}</bdi></h1>
       <p>${say(['Please go back and check the number.', 'يرجى الرجوع والتحقق من الرقم.'])}</p>`,
    );
  // A plot can be found by a number that it no longer has: the last paragraph appears when the
  // normalized number from the query differs from plot.number.
  return mapPage(say, {
    title: mapTitle,
    script: outlining([corners(plot).map(positionOf)]),
    about: `<h1>${say(['Plot', 'قطعة الأرض'])} ${plot.number}</h1><p>${escaped(say(addressOf(plot)))}</p><p>${say(squareMetres(sizeOf(plot)))}</p>
      ${normalizeNumber(number) === String(plot.number) ? '' : `<p>${say(['Its number was', 'رقمها السابق'])} ${normalizeNumber(number)}</p>`}`,
  });
}

const registerTitle: Pair = ['Land registration', 'تسجيل الأراضي'];
/** Plots that people have asked to be registered as theirs, with the numbers of these requests, by the people's ids. */
const claims = new Map<string, Map<number, string>>();
const most = 20;
let last = 30_400;

/** Whoever has bought land tells the city here. */
function register({ query, form, method }: Request): Reply {
  const say = sayIn(query.get('lang'));
  const person = verifiedIn({ person: bearerOf(query.get('token')) });
  if (!person) return page(say, registerTitle, `<h1>${say(tooOld)}</h1>`);
  const own = claims.get(person.id) ?? new Map<number, string>();
  // The map is stored while it may still be empty, so that own.set below changes what claims holds
  // and the next visit finds it.
  claims.set(person.id, own);
  const plot = plotCalled(form.get('plot') ?? '');
  const isKnown = !!plot && (own.has(plot.number) || ownerOfPlot(plot.number) === person.id);
  // A GET and a refused POST both fall through to the form. With 19 requests a person can still
  // make the 20th; after that the list is full. The first request of all gets LR-30401.
  if (method === 'POST' && plot && !isKnown && own.size < most) {
    own.set(plot.number, `LR-${++last}`);
    return page(
      say,
      registerTitle,
      `<h1>${say(['Thank you. We have received your request.', 'شكرًا لك، استلمنا طلبك.'])}</h1>
       <p>${say(['Request number', 'رقم الطلب'])}: <code>${own.get(plot.number)}</code></p>
       <p>${say(['Please bring the title deed to a service centre within 10 days. Then the plot is registered in your name.', 'يرجى إحضار سند الملكية إلى أحد مراكز الخدمة خلال 10 أيام لتسجيل الأرض باسمك.'])}</p>`,
    );
  }
  // The order of the cases matters: isKnown is false without a plot too, so the missing plot comes
  // first, and what remains for the last case is a full list. On a GET this is false, which
  // becomes undefined for wrong().
  const refused =
    method === 'POST' &&
    say(
      !plot
        ? ['There is no such plot. Please check the number.', 'رقم قطعة الأرض غير صحيح. يرجى التحقق منه.']
        : isKnown
          ? ['This plot stands below already.', 'قطعة الأرض هذه مدرجة أدناه.']
          : ['You have asked for many plots. Please come to a service centre.', 'لديك طلبات كثيرة. يرجى زيارة أحد مراكز الخدمة.'],
    );
  return page(
    say,
    registerTitle,
    `<h1>${say(['Is this land yours now?', 'هل أصبحت الأرض ملكك؟'])}</h1><p>${escaped(say(officialName(person)))}</p>${wrong(refused || undefined)}
     <form method="post">${input({ name: 'plot', label: say(['Plot number', 'رقم قطعة الأرض']), type: 'tel', value: form.get('plot') ?? '', fill: 'off' })}
     <button>${say(['Register', 'تسجيل'])}</button></form>
     ${listed(say, ['Registered in your name', 'مسجلة باسمك'], plotsOwnedBy(person.id).map(String))}
     ${listed(
       say,
       ['In progress', 'قيد الإجراء'],
       [...own].map(([number, request]) => `${number} (${request})`),
     )}`,
  );
}
/**
 * Items go into the markup as they stand, so callers pass only what needs no escaping, here plot
 * and request numbers. An empty list gets no heading either.
 */
const listed = (say: Say, title: Pair, items: string[]) =>
  items.length ? `<h2>${say(title)}</h2><ul>${items.map(item => `<li><bdi>${item}</bdi></li>`).join('')}</ul>` : '';

export const pages: Feature['pages'] = { '/plots/ZenmoridaBaseMap.html': map, '/plots/LandRegistration.html': idempotent(register) };
export const settings = { 'Zenmorida.LandReg_URL': '/plots/LandRegistration.html?lang=' };
