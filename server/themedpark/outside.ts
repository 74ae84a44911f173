/*
 * Serves small pages in place of the sites that the park's links lead to, and gives the app the
 * settings that point there. Each page is a title and one sentence, written when it is asked for
 * in the reader's language.
 */
import type { Pair } from '../../src/runtime/language';
import { page, sayIn } from '../page';
import type { Feature, Page } from '../serve';

// Where the park's pages lead outside the app.

const site =
  (title: Pair, text: Pair): Page =>
  ({ headers }) => {
    // The first two letters of the header decide: 'ar-AE,en;q=0.8' gives 'ar', and a missing
    // header gives an empty string.
    const say = sayIn(String(headers['accept-language'] ?? '').slice(0, 2));
    return page(say, title, `<h1>${say(title)}</h1><p>${say(text)}</p>`);
  };
const network = (name: string) =>
  site(
    [`Lumeric Park on ${name}`, `حديقة لوميريك على ${name}`],
    ['The park’s own page, with pictures of this week.', 'صفحة الحديقة، وفيها صور هذا الأسبوع.'],
  );

/**
 * These paths are repeated in the settings below: change both together, or a link leads nowhere.
 */
export const pages: Feature['pages'] = {
  '/sites/lumeric/facebook': network('Facebook'),
  '/sites/lumeric/instagram': network('Instagram'),
  '/sites/lumeric/youtube': network('YouTube'),
  '/sites/lumeric/twitter': network('Twitter'),
  '/sites/lumeric/tripadvisor': network('TripAdvisor'),
  '/sites/transit-card': site(
    ['The city’s transit card', 'بطاقة المواصلات'],
    ['One card for buses, boats and parking. Buy it at any station.', 'بطاقة واحدة للحافلات والقوارب والمواقف، من أي محطة.'],
  ),
  '/store/apps/details': site(
    ['Geo-address finder', 'تطبيق العنوان الجغرافي'],
    ['This page stands for the app’s page in the store.', 'هذه الصفحة بديلة عن صفحة التطبيق في المتجر.'],
  ),
};
/**
 * The store link adds a query to its page's path; the mail link alone opens no page here.
 */
export const settings = {
  'LumericPark.Mail_URL': 'mailto:lumeric.park@city.example',
  'LumericPark.FACEBOOK_URL': '/sites/lumeric/facebook',
  'LumericPark.INSTA_URL': '/sites/lumeric/instagram',
  'LumericPark.YouTube_URL': '/sites/lumeric/youtube',
  'LumericPark.TWITTER_URL': '/sites/lumeric/twitter',
  'LumericPark.TRIPADVISER_URL': '/sites/lumeric/tripadvisor',
  'LumericPark.STORE_URL': '/store/apps/details?id=city.geoaddress&hl=en',
  'CommonModule.TRANSIT_CARD_URL': '/sites/transit-card',
};
