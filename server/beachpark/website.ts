/*
 * Serves the park's two web pages, for chalets and for the other places to book, and the settings
 * with their addresses. For the chalets the app first asks for an address with a token of its
 * session; the page turns that token back into a visitor and shows their bookings above the free
 * days. Both pages only inform, in the language of the locale.
 */
import { aed } from '../../src/common/amounts';
import { dayInWords, inDays } from '../../src/common/days';
import * as model from '../../src/features/beachpark/web/model';
import { pageOfPlaces } from '../maps/directions/page';
import { page, sayIn } from '../page';
import { answers, escaped, HttpError, type Feature } from '../serve';
import { bearerOf, tokenFor } from '../visitors';
import { chaletsBookedBy } from './bookings';
import { freeChalets } from './chalets';
import { places } from './places';

// The park's own website, where people look before they book.

export const settings = {
  'CommonModule.Chalet_Map_Url_En': '/beach-park/chalets?locale=en',
  'CommonModule.Chalet_Map_Url_Ar': '/beach-park/chalets?locale=ar',
  'CommonModule.Facility_Map_Url_En': '/beach-park/map?locale=en',
  'CommonModule.Facility_Map_Url_Ar': '/beach-park/map?locale=ar',
};

export const actions = answers(model, {
  ACT_GetUserSorvelData({ url = '' }, session) {
    // The token is added to these two addresses and no others. Both already have a query, so it
    // can follow with an ampersand.
    if (![settings['CommonModule.Chalet_Map_Url_En'], settings['CommonModule.Chalet_Map_Url_Ar']].includes(url)) throw new HttpError(400);
    return `${url}&visitor=${tokenFor(session)}`;
  },
});

/**
 * Rows go in as HTML, since the days use bold type, so callers must escape text themselves.
 */
const list = (rows: string[]) => `<ul>${rows.map(row => `<li>${row}</li>`).join('')}</ul>`;

const chalets: NonNullable<Feature['pages']>[string] = ({ query }) => {
  const say = sayIn(query.get('locale'));
  const own = chaletsBookedBy(bearerOf(query.get('visitor'))?.id).map(
    ({ place, day }) => `${escaped(say(place.name))}: ${say(dayInWords(day))}`,
  );
  const days = Array.from({ length: 14 }, (_, ahead) => inDays(ahead)).map(day => {
    // Zero counts as false below, which is what turns the number into "full".
    const free = freeChalets(day).length;
    return `${say(dayInWords(day))}: <b>${free ? say([`${free} free`, `متاح: ${free}`]) : say(['full', 'محجوز'])}</b>`;
  });
  const title = ['Chalets by the sea', 'شاليهات على البحر'] as const;
  return page(
    say,
    title,
    `<h1>${say(title)}</h1>${own.length ? `<h2>${say(['Your bookings', 'حجوزاتك'])}</h2>${list(own)}` : ''}
    <h2>${say(['The next two weeks', 'الأسبوعان القادمان'])}</h2>${list(days)}
    <p>${say(['Go back to choose a day and book it.', 'للحجز يرجى العودة واختيار يوم الزيارة.'])}</p>`,
  );
};

const map: NonNullable<Feature['pages']>[string] = ({ query }) => {
  const say = sayIn(query.get('locale'));
  // Chalets have their own page, and a place without a fare, such as a beach, can't be booked.
  const bookable = places.filter(({ kind, details }) => kind !== 'chalet' && details.fare);
  return pageOfPlaces(
    say(['What you can book', 'ما يمكنك حجزه']),
    bookable.map(({ name, details, position }) => ({ name: say(name), line: say(aed(Number(details.fare))), position })),
    say(['en', 'ar']),
  );
};

/**
 * The paths must match those in the settings above, or the app opens addresses that nothing here
 * answers.
 */
export const pages: Feature['pages'] = { '/beach-park/chalets': chalets, '/beach-park/map': map };
