/*
 * Books playgrounds by the hour and shows the permits for them. An action hands the app an address
 * with a token; the booking page finds the person by that token, checks the form and stores a
 * permit, which the permit page later looks up by its number. The permits live in memory, are
 * shared by all sessions and are gone after a restart.
 */
import { formatDate, inDays } from '../../src/common/days';
import dayjs from 'dayjs';
import { aed } from '../../src/common/amounts';
import { arabicPlurals } from '../../src/common/texts';
import { counted, type Pair } from '../../src/runtime/language';
import * as model from '../../src/features/parks/playground/model';
import { idempotent, page, sayIn } from '../page';
import { answers, escaped, type Feature, type Page } from '../serve';
import { bearerOf, tokenFor } from '../visitors';

// Stands for the site on which playgrounds are booked, and for the permits that it issues.

const site = '/playgrounds';
/** For an hour. */
export const price = aed(150);
/**
 * The form sends an index into this list, and permits keep the very pair from it, so places are
 * compared by identity.
 */
const places: readonly Pair[] = [
  ['Al Falah Garden', 'حديقة الفلاح'],
  ['Al Hadiqa Park', 'الحديقة الكبرى'],
  ['Al Rawda Park', 'حديقة الروضة'],
];

/**
 * In setURL the closing %26 is an encoded “&”: what the app appends stays a parameter of the inner
 * address instead of ending it.
 */
export const actions = answers(model, {
  getdoRouteUrl: () => site,
  /** The site knows by the token who comes. */
  setURL: (_, session) => `${site}/book?token=${tokenFor(session)}%26`,
  // An unknown number gives undefined. A known one gives the path up to the number, without the
  // number itself.
  setDownloadPermitURL: ({ refNum = '' }) => (permits.has(refNum) ? `${site}/permits/` : undefined),
});

interface Permit {
  place: Pair;
  /**
   * Written YYYY-MM-DD, so that comparing the texts compares the dates.
   */
  day: string;
  hour: string;
  /** A person's id. */
  owner: string;
}
/**
 * Counts up for every visitor; the first permit is PG-5101.
 */
let next = 5101;
const permits = new Map<string, Permit>();
const hours = ['08:00', '10:00', '16:00', '18:00', '20:00'];
/**
 * About 13 weeks, which at two hours a week makes the 26 below.
 */
const daysAhead = 90;
/** As many hours as one person may have booked: two each week. */
const most = 26;
const whenAndWhere = ({ place, day, hour }: Omit<Permit, 'owner'>): Pair => [
  `${place[0]}, ${formatDate(day)}, ${hour}`,
  `${place[1]}، ${formatDate(day)}، ${hour}`,
];

/** The app's address carries another one inside it: /playgrounds/doRoute.html?url=/playgrounds/book?username=... */
const book: Page = ({ query, form, method }) => {
  const say = sayIn(query.get('lang'));
  // The token sits in the query of the inner address, so that is parsed by itself. A missing url
  // leaves an empty query, and the username is not read at all.
  const person = bearerOf(new URLSearchParams(query.get('url')?.split('?')[1]).get('token'));
  const title: Pair = ['Book a playground', 'احجز ملعبًا'];
  if (!person?.account)
    return page(
      say,
      title,
      `<h1>${say(title)}</h1><p>${say(['Please open this page in the app again.', 'يرجى فتح هذه الصفحة من التطبيق مرة أخرى.'])}</p>`,
    );
  const [tomorrow, last] = [1, daysAhead].map(inDays) as [string, string];
  // Without a place in the form, Number(null) is 0 and the first garden is preselected; an index
  // outside the list gives undefined.
  const place = places[Number(form.get('place'))];
  const [day, hour] = [form.get('day') ?? '', form.get('hour') ?? ''];
  // Formatting the parsed day again catches dates that don't exist: 2025-02-30 would come back as
  // 2025-03-02 and so differ.
  const isPossible = place && dayjs(day).format('YYYY-MM-DD') === day && day >= tomorrow && day <= last && hours.includes(hour);
  const isTaken = [...permits.values()].some(permit => permit.place === place && permit.day === day && permit.hour === hour);
  // Only bookings from tomorrow on count towards the limit, so hours that have passed make room
  // for new ones.
  const own = [...permits.values()].filter(permit => permit.owner === person.id && permit.day >= tomorrow);
  // Nothing is awaited between these checks and storing the permit, so no other request can take
  // the same hour in between.
  if (method === 'POST' && isPossible && !isTaken && own.length < most) {
    const number = `PG-${next++}`;
    permits.set(number, { place, day, hour, owner: person.id });
    return page(
      say,
      title,
      `<h1>${say(['It is yours', 'تم الحجز'])}</h1><p>${say(whenAndWhere({ place, day, hour }))}</p>
      <p>${say(['Your permit', 'رقم الترخيص'])}: <code>${number}</code></p><p>${say([`Pay ${price[0]} at the gate.`, `يُدفع المبلغ عند البوابة: ${price[1]}.`])}</p>
      <p><a href="${site}/permits/${number}" target="_blank">${say(['Show the permit', 'عرض الترخيص'])}</a></p>`,
    );
  }
  // The first reason that applies is told: taken, then the limit, then anything else about the
  // choice. It is worked out on every visit but shown only after a POST.
  const wrong: Pair = isTaken
    ? ['This hour is taken. Please choose another.', 'هذه الساعة محجوزة. يرجى اختيار ساعة أخرى.']
    : own.length >= most
      ? [`You have booked ${most} hours already.`, `حجزت ${counted(most, arabicPlurals.hour)} بالفعل.`]
      : [`Please choose one of the next ${daysAhead} days.`, `يرجى اختيار أحد الأيام الـ ${daysAhead} القادمة.`];
  // The name serves as id too, which ties the select to its label.
  const choices = (name: string, options: string[]) =>
    `<select id="${name}" name="${name}" style="width:100%;height:50px;font:inherit;padding:0 12px;border:1px solid #767676;border-radius:12px;background:#fff">${options.join('')}</select>`;
  // After a refusal the chosen place stays selected, and the day stays if it was possible;
  // otherwise it goes back to tomorrow.
  return page(
    say,
    title,
    `<h1>${say(title)}</h1><p>${say([`An hour costs ${price[0]}.`, `رسوم الساعة ${price[1]}.`])}</p><p>${say(['Booked for', 'الحجز باسم'])} <bdi>${escaped(person.name)}</bdi></p>
    ${method === 'POST' ? `<p class="wrong" role="alert">${say(wrong)}</p>` : ''}
    <form method="post">
      <label for="place">${say(['Where', 'المكان'])}</label>${choices(
        'place',
        places.map((each, i) => `<option value="${i}"${each === place ? ' selected' : ''}>${say(each)}</option>`),
      )}
      <label for="day">${say(['Day', 'يوم الحجز'])}</label><input id="day" name="day" type="date" min="${tomorrow}" max="${last}" value="${isPossible ? day : tomorrow}" required>
      <label for="hour">${say(['From', 'من الساعة'])}</label>${choices(
        'hour',
        hours.map(hour => `<option>${hour}</option>`),
      )}
      <button>${say(['Book', 'احجز'])}</button>
    </form>`,
  );
};

const permit: Page = ({ path, headers }) => {
  // 'ar-AE,en' is cut to 'ar'; without the header the language is an empty text.
  const say = sayIn(String(headers['accept-language'] ?? '').slice(0, 2));
  const number = path.slice(`${site}/permits/`.length);
  const found = permits.get(number);
  const title: Pair = ['Playground permit', 'ترخيص ملعب'];
  // The number comes from the address, so it is escaped before it is shown; an unknown one gets
  // the page with status 404.
  return page(
    say,
    title,
    found
      ? `<h1>${say(title)} <code>${escaped(number)}</code></h1><p>${say(whenAndWhere(found))}</p>`
      : `<h1>${say(title)}</h1><p class="wrong">${say(['There is no permit with this number.', 'لا يوجد ترخيص بهذا الرقم.'])}</p>`,
    found ? 200 : 404,
  );
};

export const pages: Feature['pages'] = { [`${site}/doRoute.html`]: idempotent(book), [`${site}/permits/*`]: permit };
