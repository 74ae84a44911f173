/*
 * Answers map links with HTML pages: a route with its steps, one place, or several numbered
 * places. directions, spot and guide each reduce their form of link to a start and an end for
 * answer, which locates both and chooses between a place, a walk, a drive and a notice. A page
 * with a map hands mapOf a drawing callback; mapOf settles zoom and offset first and passes back a
 * pixel function, so marks and tiles share one origin. Texts come in pairs, English at index 0 and
 * Arabic at 1.
 */
import { arabicPlurals } from '../../../src/common/texts';
import { counted } from '../../../src/runtime/language';
import { typefaces } from '../../page';
import { escaped, type Page, type Request } from '../../serve';
import { cityName, type Name } from '../ground/districts';
import { metresBetween, pointAt, type Position } from '../ground/sheet';
import { addressAt, locate } from '../addresses';
import { gate } from '../../beachpark/facts';
import { places as parkPlaces } from '../../beachpark/places';
import { places } from '../places';
import { isInLumericPark, isWalk, wayOnFoot } from './onFoot';
import { LUMERINC_PARK_MAP } from '../../../src/widgets/QzLumericParkNavigator/areas';
import { routeBetween, type Route, type Step, type Turn } from './route';

const size = { width: 720, height: 400 };
/** What the smallest phone shows of it, without the room for half a mark at each edge. */
const seen = { width: 290, height: 210 };
/** So much more room a pin takes above its place. */
const head = 26;

/** The part of the map that holds all positions, as tiles with a drawing over them. */
function mapOf(positions: Position[], language: 'en' | 'ar', draw: (pixel: (position: Position) => string) => string, above = head) {
  const points = positions.map(pointAt);
  const [rights, downs] = [points.map(point => point[0]), points.map(point => point[1])];
  const [least, greatest] = [[Math.min(...rights), Math.min(...downs)] as const, [Math.max(...rights), Math.max(...downs)] as const];
  // The greater share of the visible frame decides the zoom, rounded down so that the span still
  // fits. A width of 0.001 gives 0.001 / 290, about 3.4e-6, and log2 of 1133 is 10.1, so zoom 10,
  // where it takes 262 of 290 pixels. A single place falls to 1e-9 and is capped at 17; a span
  // that would need less than 9 is cropped.
  const reach = Math.max((greatest[0] - least[0]) / seen.width, (greatest[1] - least[1]) / (seen.height - above), 1e-9);
  const zoom = Math.min(17, Math.max(9, Math.floor(Math.log2(1 / (256 * reach)))));
  const scale = 256 * 2 ** zoom;
  // Half of the extra room shifts the content down: with 26 above, its centre sits at 213 instead
  // of 200, which leaves space for a pin's head.
  const [left, top] = [
    ((least[0] + greatest[0]) / 2) * scale - size.width / 2,
    ((least[1] + greatest[1]) / 2) * scale - (size.height + above) / 2,
  ];
  const tiles: string[] = [];
  for (let x = Math.floor(left / 256); x * 256 < left + size.width; x++) {
    for (let y = Math.floor(top / 256); y * 256 < top + size.height; y++) {
      tiles.push(
        `<img alt="" src="/map/tiles/street/${language}/${zoom}/${x}/${y}.svg" style="left:${Math.round(x * 256 - left)}px;top:${Math.round(y * 256 - top)}px">`,
      );
    }
  }
  // Gives "x y" as text, which fits both translate() and path data; apart splits it at the space
  // again, so the form must stay.
  const pixel = (position: Position) =>
    pointAt(position)
      .map((side, index) => (side * scale - [left, top][index]!).toFixed(1))
      .join(' ');
  return `<div class="map"><div>${tiles.join('')}<svg width="${size.width}" height="${size.height}">${draw(pixel)}</svg></div></div>`;
}

const pin = (at: string) =>
  `<g transform="translate(${at})"><path fill="#9c0b29" stroke="#fff" stroke-width="2" d="M0 0C-8-11-14-17-14-26a14 14 0 0 1 28 0c0 9-6 15-14 26z"/><circle cy="-26" r="5.5" fill="#fff"/></g>`;
const dot = (at: string) => `<circle transform="translate(${at})" r="8" fill="#1a6fd1" stroke="#fff" stroke-width="3"/>`;

const turns: Record<Turn, Name> = {
  start: ['Start on', 'انطلق من'],
  on: ['Continue on', 'واصل السير في'],
  left: ['Turn left onto', 'انعطف يسارًا إلى'],
  right: ['Turn right onto', 'انعطف يمينًا إلى'],
};
const arrows: Record<Turn, string> = {
  start: 'M12 20V5M6 11l6-6 6 6',
  on: 'M12 20V5M6 11l6-6 6 6',
  left: 'M18 20v-8a3 3 0 0 0-3-3H5M10 4 5 9l5 5',
  right: 'M6 20v-8a3 3 0 0 1 3-3h10M14 4l5 5-5 5',
};

const words = {
  title: ['Directions', 'الاتجاهات'],
  onFoot: ['on foot, ', 'مشيًا، '],
  start: ['Start', 'ابدأ'],
  arrive: ['Arrive at', 'الوصول إلى'],
  from: ['From', 'من'],
  to: ['To', 'إلى'],
  none: ['There is no way by car between these places.', 'لا يوجد طريق بالسيارة بين هذين المكانين.'],
  unknown: ['This place is not on the map.', 'هذا المكان غير موجود على الخريطة.'],
} satisfies Record<string, Name>;

/**
 * Puts inside into the page as markup, unlike the title, so callers escape names and streets
 * themselves.
 */
function page(language: 'en' | 'ar', title: string, inside: string) {
  return `<!doctype html><html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${escaped(title)}</title><style>
  ${typefaces}
  body { margin: 0; font: 1rem/1.45 Cairo, system-ui, sans-serif; color: #333; background: #fff }
  .map { position: relative; height: 46vh; min-height: 240px; max-height: ${size.height}px; overflow: hidden; background: #f5eddc; direction: ltr }
  .map > div { position: absolute; left: 50%; top: 50%; width: ${size.width}px; height: ${size.height}px; margin: -${size.height / 2}px 0 0 -${size.width / 2}px }
  .map img, .map svg { position: absolute } .map img { width: 256px; height: 256px }
  main { padding: 14px 18px 28px; max-width: 680px; margin: auto }
  header { display: flex; align-items: center; gap: 12px; justify-content: space-between }
  h1 { font-size: 1.375rem; margin: 0 } main > h1 { margin-bottom: 10px } h1 small { font-size: 1rem; font-weight: 400; color: #5c5c5c }
  header a { min-width: 76px; padding: 11px 16px; border-radius: 24px; background: #b71e3d; color: #fff; text-align: center; text-decoration: none; font-weight: 600 }
  dl { display: grid; grid-template-columns: auto 1fr; gap: 2px 12px; margin: 12px 0; font-size: .94rem } dt { color: #5c5c5c } dd { margin: 0 }
  ol { list-style: none; margin: 0; padding: 0 } li { display: flex; gap: 14px; align-items: center; padding: 11px 0; border-top: 1px solid #eadfe1 }
  li svg { flex: none } li span { flex: 1 } li small { color: #5c5c5c; white-space: nowrap; font-size: .875rem }
</style>${inside}</html>`;
}

/**
 * Returns markup with a non-breaking space entity, so it must not be escaped again. 4 m reads as
 * 10 m, 947 m as 950 m and 1240 m as 1.2 km.
 */
const distance = (metres: number, arabic: 0 | 1) =>
  metres < 950
    ? `${Math.max(10, Math.round(metres / 10) * 10)}&nbsp;${['m', 'م'][arabic]}`
    : `${(metres / 1000).toFixed(1)}&nbsp;${['km', 'كم'][arabic]}`;

const line = (
  step: Step,
  arabic: 0 | 1,
) => `<li><svg width="24" height="24" fill="none" stroke="#9c0b29" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true"><path d="${arrows[step.turn]}"/></svg>
  <span>${turns[step.turn][arabic]} <b>${escaped(step.street[arabic])}</b></span><small>${distance(step.metres, arabic)}</small></li>`;

/** Whoever walks through a park looks for a place by its name. */
const parkGate: Name = ['Gate of the beach park', 'بوابة حديقة الشاطئ'];
/**
 * The gate wins over all else. Outside the Lumeric park a miss gives undefined, so the caller
 * falls back to an address; inside it the nearest named area answers instead, with "Near:" from 5
 * m on.
 */
function nameInPark(position: Position): Name | undefined {
  if (metresBetween(position, gate) < 5) return parkGate;
  const isAt = (place: { position: Position }) => metresBetween(position, place.position) < 5;
  if (!isInLumericPark(position)) return parkPlaces.find(isAt)?.name;
  const park = places.find(isAt);
  if (park) return park.name;
  // Areas without an Arabic name are left out, as either language may be asked for. At least one
  // must remain, since the reduce below has no starting value and would throw.
  const away = LUMERINC_PARK_MAP.filter(({ name }) => name[1]).map(({ name, latitude: lat, longitude: lng }) => ({
    name,
    metres: metresBetween(position, { lat, lng }),
  }));
  const { name, metres } = away.reduce((best, each) => (each.metres < best.metres ? each : best));
  return metres < 5 ? name : [`Near: ${name[0]}`, `بالقرب من: ${name[1]}`];
}

function routePage(found: Route, origin: Position, destination: Position, language: 'en' | 'ar', onFootTo?: string) {
  const arabic = language === 'ar' ? 1 : 0;
  // Three steps of 14 m read 10 m each, so the total becomes 30 m and not 42; the minutes stay as
  // the search found them.
  const steps = found.steps.map(step => ({ ...step, metres: Math.max(10, 10 * Math.round(step.metres / 10)) }));
  const route = { ...found, steps, metres: steps.reduce((sum, { metres }) => sum + metres, 0) }; // as they are read, they add up
  const where = (position: Position) => escaped((nameInPark(position) ?? addressAt(position) ?? cityName)[arabic]);
  const drawn = (pixel: (position: Position) => string) => {
    const path = `M${[origin, ...route.line, destination].map(pixel).join('L')}`;
    const stroke = (colour: string, width: number) =>
      `<path fill="none" stroke="${colour}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round" d="${path}"/>`;
    return stroke('#fff', 9) + stroke('#1a6fd1', 5.5) + dot(pixel(origin)) + pin(pixel(destination));
  };
  // Leads back to guide with the located coordinates; hl and onFootTo go along so that answer
  // makes the same choices again.
  const link = `/maps?saddr=${origin.lat},${origin.lng}&amp;daddr=${destination.lat},${destination.lng}&amp;hl=${language}${onFootTo ? `&amp;onFootTo=${encodeURIComponent(onFootTo)}` : ''}`;
  return page(
    language,
    words.title[arabic],
    `${mapOf([origin, ...route.line, destination], language, drawn)}<main>
  <header><h1>${arabic ? counted(route.minutes, arabicPlurals.minute) : `${route.minutes} min`} <small>${route.isOnFoot ? words.onFoot[arabic] : ''}${distance(route.metres, arabic)}</small></h1><a href="${link}">${words.start[arabic]}</a></header>
  <dl><dt>${words.from[arabic]}</dt><dd>${where(origin)}</dd><dt>${words.to[arabic]}</dt><dd>${onFootTo ? escaped(onFootTo) : where(destination)}</dd></dl>
  <ol>${route.steps.map(step => line(step, arabic)).join('')}</ol></main>`,
  );
}

/** A place by itself, as the phone's map app would show it. */
function placePage(place: Position, name: string, language: 'en' | 'ar') {
  return page(language, name, `${mapOf([place], language, pixel => pin(pixel(place)))}<main><h1>${escaped(name)}</h1></main>`);
}

interface Shown {
  name: string;
  /** What else there is to say of it. */
  line: string;
  position: Position;
}
/**
 * A mark's circle of radius 13 plus half its stroke of 2 makes 14, so two marks just touch at 28.
 */
const markSize = 28;
/** Marks that would hide each other stand side by side. */
function apart(points: readonly string[]) {
  const marks = points.map(point => point.split(' ').map(Number) as [number, number]);
  // Parting one pair can push a mark onto a third, hence the repeated rounds; after 20 a crowded
  // group may still overlap.
  for (let round = 0; round < 20; round++) {
    for (const [index, one] of marks.entries()) {
      for (const other of marks.slice(0, index)) {
        // Marks at the same x get 0.1 sideways, so that two on one spot have a direction to part
        // in and away is not zero.
        const [right, down] = [one[0] - other[0] || 0.1, one[1] - other[1]];
        const away = Math.hypot(right, down);
        // Each of the two makes up half of what is short: at 14 pixels apart push is (28 / 14 - 1)
        // / 2 = 0.5, so each moves 7 and they end 28 apart. From 28 on it is 0.
        const push = Math.max(0, markSize / away - 1) / 2;
        one[0] += right * push;
        one[1] += down * push;
        other[0] -= right * push;
        other[1] -= down * push;
      }
    }
  }
  return marks.map(mark => mark.map(side => side.toFixed(1)).join(' '));
}
/** Several places with their numbers, and below what they are. */
export function pageOfPlaces(title: string, places: readonly Shown[], language: 'en' | 'ar') {
  // apart keeps the order, so a mark's number matches its row in the list. The marks are centred
  // on their places and need no room above, hence the 0 given to mapOf.
  const numbered = (pixel: (position: Position) => string) =>
    apart(places.map(({ position }) => pixel(position)))
      .map(
        (at, index) =>
          `<g transform="translate(${at})"><circle r="13" fill="#9c0b29" stroke="#fff" stroke-width="2"/><text fill="#fff" font-size="14" font-weight="700" text-anchor="middle" dy="5">${index + 1}</text></g>`,
      )
      .join('');
  const rows = places.map(
    ({ name, line }, index) => `<li><b>${index + 1}</b><span>${escaped(name)}</span><small>${escaped(line)}</small></li>`,
  );
  return page(
    language,
    title,
    `${mapOf(
      places.map(({ position }) => position),
      language,
      numbered,
      0,
    )}<main><h1>${escaped(title)}</h1><ol>${rows.join('')}</ol></main>`,
  );
}

/** In minutes: nobody walks for longer where a car can go. */
const longestWalk = 30;

function answer(from: string | undefined, to: string, request: Request) {
  // hl decides when it is there, so hl=fr gives English even in an Arabic browser; a missing
  // header turns into the text "undefined" and gives English as well.
  const language = languageOf(request);
  const onFootTo = request.query.get('onFootTo')?.slice(0, 60);
  const arabic = language === 'ar' ? 1 : 0;
  const [origin, destination] = [from ? locate(from) : undefined, locate(to)];
  // A start that was named but not found is an error, while an empty one means that only a place
  // was asked for.
  if (!destination || (from && !origin))
    return { status: 404, body: page(language, words.title[arabic], `<main><h1>${words.unknown[arabic]}</h1></main>`) };
  if (!origin) return placePage(destination, addressAt(destination)?.[arabic] ?? to, language);
  const isInPark = isWalk(origin, destination);
  const walk = isInPark || onFootTo ? wayOnFoot(origin, destination) : undefined;
  // Where isWalk holds, the car is not tried, even if no walk was found. Elsewhere onFootTo asks
  // for a walk, taken only below the limit: 29 minutes are walked, 30 go by car.
  const route = isInPark || (walk && walk.minutes < longestWalk) ? walk : routeBetween(origin, destination);
  return route
    ? routePage(route, origin, destination, language, onFootTo)
    : page(language, words.title[arabic], `<main><h1>${words.none[arabic]}</h1></main>`);
}

/** Navigation links name no language: then it is the browser's. */
const languageOf = ({ query, headers }: Request) =>
  (query.get('hl') ?? String(headers['accept-language'])).startsWith('ar') ? 'ar' : 'en';

/** /maps/dir/25.2,55.3/25.3,55.4?hl=en */
export const directions: Page = request => {
  // The split path begins with an empty text, "maps" and "dir", so the places start at index 3.
  const [from = '', to = ''] = request.path.split('/').slice(3);
  return answer(from, to, request);
};

/** /maps/@25.2,55.3,15z */
export const spot: Page = request => {
  // A third part such as 15z is dropped; mapOf picks its own zoom.
  const [lat, lng] = request.path.slice('/maps/@'.length).split(',');
  return answer(undefined, `${lat},${lng}`, request);
};

/** /maps?saddr=...&daddr=... leads the way; with ?q=... it shows a place. */
export const guide: Page = request => {
  const { query } = request;
  // daddr goes before q, and even an empty daddr does, as ?? does not pass over empty text.
  return answer(query.get('saddr') ?? undefined, query.get('daddr') ?? query.get('q') ?? '', request);
};
