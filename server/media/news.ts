/*
 * Writes the city's news posts from facts that other modules hold, and shows them in two places:
 * as records for the app, and as small pages that stand for a social network. Both read `posts`,
 * and a post's `id` leads from the link in its record to its page. `network` is the start of those
 * links, of the routes and of a setting, so they change together.
 */
import { dayInWords, formatDate, inDays, momentDaysAgo, timeRange } from '../../src/common/days';
import { arabicPlurals } from '../../src/common/texts';
import * as model from '../../src/features/media/model';
import { NewsEvents_NP } from '../../src/features/media/model';
import { counted, type Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { parkName } from '../beachpark/facts';
import { events } from '../beachpark/guide/events';
import { serviceNumbered } from '../catalogue/services';
import { drawingUrl } from '../drawings';
import { page, sayIn, site } from '../page';
import { parks } from '../parks/parks';
import { centreNumbered } from '../queue/centres';
import { answers, type Feature, type Page } from '../serve';

/** The social network in which the city posts its news. */
const network = '/sites/twitter';

interface Post {
  id: string;
  /**
   * Counted back from the present when the app asks, so the dates move along and the news stays
   * recent.
   */
  daysAgo: number;
  /**
   * A function, so that the facts are looked up when the post is read. It also lets posts use
   * `lowered`, which is defined after the list and could not be called while the list is being
   * built.
   */
  text: () => Pair;
  picture?: string;
}
/** The newest first. What a post says of a place is what its own page says. */
const posts: readonly Post[] = [
  {
    id: '1731',
    daysAgo: 1,
    picture: drawingUrl('boats'),
    text() {
      // The park is found by its picture, the same one that the post shows. Some park must have
      // it, or reading the post throws.
      const { name, open } = parks.find(({ picture }) => picture === drawingUrl('boats'))!;
      return [
        `${name[0]} has new boats. Row across the pond: ${lowered(open[0])}.`,
        `قوارب جديدة في ${name[1]}. جولات بالقارب في البحيرة ${open[1]}.`,
      ];
    },
  },
  {
    id: '1730',
    daysAgo: 2,
    picture: drawingUrl('stage'),
    text() {
      // Found by its English name, so renaming the event means changing it here too. `in` is a
      // reserved word and needs another name as a variable.
      const { name, about, in: days, from, to } = events.find(({ name }) => name[0] === 'Poetry Night')!;
      const day = dayInWords(inDays(days));
      const hours = timeRange(from, to);
      return [
        `${name[0]} at ${parkName[0]}: ${day[0]}, ${hours[0]}. ${about[0]}`,
        `${name[1]} في ${parkName[1]}: ${day[1]}، ${hours[1]}. ${about[1]}`,
      ];
    },
  },
  {
    id: '1728',
    daysAgo: 4,
    picture: drawingUrl('office'),
    text() {
      const { name, closes } = centreNumbered('1103')!;
      return [`${name[0]} is now open until ${closes}, every day.`, `${name[1]} مفتوح الآن يوميًا حتى الساعة ${closes}.`];
    },
  },
  {
    id: '1724',
    daysAgo: 9,
    text() {
      // `time` must hold a bare number; other words in it would put NaN into the text.
      const days = Number(serviceNumbered('198')!.time);
      return [
        `Are you renovating or moving? We bring you a waste container within ${days} working days. Order it in the app.`,
        `هل ترمم منزلك أو تنتقل منه؟ نوصل إليك حاوية نفايات خلال ${counted(days, arabicPlurals.workingDay, true)}. اطلبها في التطبيق.`,
      ];
    },
  },
];
/**
 * For text that goes on after a colon: “Daily” becomes “daily”. The text must have at least one
 * letter.
 */
const lowered = (text: string) => text[0]!.toLowerCase() + text.slice(1);

/**
 * Any `Lang` but 'en' gets Arabic, whereas the pages below fall back to English.
 */
export const actions = answers(model, {
  GetTwitter_NewsEvents: ({ Lang }) =>
    posts.map(({ id, daysAgo, text, picture }) =>
      create(NewsEvents_NP, {
        NewsEventID: id,
        twitterUrl: `${network}/status/${id}`,
        NewEvents_URL: picture,
        NewsEvent_Brief: text()[Lang === 'en' ? 0 : 1],
        NewsEventsDateString: formatDate(momentDaysAgo(daysAgo)),
      }),
    ),
});

// Pages that stand for the city's own in the social networks.

const city: Pair = ['Varno Municipality', 'بلدية فارنو'];
const channel = (name: string) =>
  site([`${city[0]} on ${name}`, `${city[1]} على ${name}`], ['Here the city tells what is new.', 'هنا تنشر البلدية آخر أخبارها.']);

/** A post, with what somebody wants to do with it. */
const post =
  (title: Pair): Page =>
  request => {
    // The two intent pages get the id as `tweet_id` in the query; a status page has it at the end
    // of its path, as in `/sites/twitter/status/1730`.
    const id = request.query.get('tweet_id') ?? request.path.split('/').at(-1);
    const told = posts.find(other => other.id === id);
    // The first two letters decide: `ar-AE` gives Arabic, and a missing header gives English.
    const say = sayIn(String(request.headers['accept-language'] ?? '').slice(0, 2));
    // This also catches an intent page without `tweet_id`: its last path segment, such as
    // `favorite`, is no post's id.
    if (!told) return page(say, title, `<h1>${say(['There is no such post', 'هذا المنشور غير موجود'])}</h1>`, 404);
    return page(say, title, `<h1>${say(title)}</h1><p>${say(told.text())}</p>`);
  };

export const pages: Feature['pages'] = {
  '/sites/facebook': channel('Facebook'),
  [network]: channel('Twitter'),
  [`${network}/status/*`]: post(city),
  [`${network}/intent/favorite`]: post(['Do you like this post?', 'هل أعجبك هذا المنشور؟']),
  [`${network}/intent/retweet`]: post(['Do you want to repost this?', 'هل تريد إعادة نشر هذا المنشور؟']),
  '/sites/instagram': channel('Instagram'),
  '/sites/linkedin': channel('LinkedIn'),
  '/sites/youtube': channel('YouTube'),
};
/**
 * These addresses must match the keys of `pages` above, or the app's links lead nowhere.
 */
export const settings = {
  'SmartCommunity.NETWORK_URL': network,
  'CommonModule.QZ_Facebook': '/sites/facebook',
  'CommonModule.QZ_Twitter': network,
  'CommonModule.QZ_Instagram': '/sites/instagram',
  'CommonModule.QZ_LinkedIn': '/sites/linkedin',
  'CommonModule.QZ_Youtube': '/sites/youtube',
};
