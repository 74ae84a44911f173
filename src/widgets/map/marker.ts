import { divIcon, latLngBounds, marker as makeMarker, type LatLngTuple, type Map, type Marker } from 'leaflet';
import type { Coordinate } from './region';

/** A place on the map. Without a drawing it is a pin, and a tap finds it in either case. */
export type Place = Coordinate & {
  key: string;
  title?: string;
  /** What a pin bears in its head, and its colour. */
  letter?: string;
  colour?: string;
  /** Its title is written on it. */
  drawing?: { picture: string; width: number; height: number };
  draggable?: boolean;
};

export const tuple = ({ latitude, longitude }: Coordinate): LatLngTuple => [latitude, longitude];

/** The places, with those in one group whose pins would hide each other. */
export function gathered(places: Place[], map: Map) {
  if (map.getZoom() === map.getMaxZoom()) return places.map(place => [place]);
  const groups: Place[][] = [];
  for (const place of places) {
    const at = map.latLngToLayerPoint(tuple(place));
    const group = groups.find(([first]) => {
      const { x, y } = map.latLngToLayerPoint(tuple(first!)).subtract(at);
      return Math.abs(x) < 30 && Math.abs(y) < 24;
    });
    if (group) group.push(place);
    else groups.push([place]);
  }
  return groups;
}

const pin = (colour = '#9c0b29', letter = '') =>
  `<svg viewBox="0 0 36 44" width="36" height="44"><path fill="${colour}" stroke="#fff" stroke-width="2" d="M18 42C10 31 4 25 4 16a14 14 0 0 1 28 0c0 9-6 15-14 26z"/>${
    letter
      ? `<circle cx="18" cy="16" r="10.5" fill="#fff"/><text x="18" y="21.5" fill="${colour}" text-anchor="middle"></text>`
      : '<circle cx="18" cy="16" r="5.5" fill="#fff"/>'
  }</svg>`;

const pinSize = { width: 44, height: 48 };
/** Where the buttons stand. */
const buttonsWidth = 56;

/** Moves the map as little as it takes to see the whole pin of a place, which stands above it. */
export function showWhole({ drawing, ...at }: Place, map: Map) {
  const { width, height } = drawing ?? pinSize;
  map.panInside(tuple(at), { animate: false, paddingTopLeft: [buttonsWidth + width / 2, height], paddingBottomRight: [width / 2, 4] });
}

export function putUp(
  { key, title, letter, colour, drawing, draggable, ...at }: Place,
  showsTitles: boolean,
  tapped: (key: string) => void,
): Marker {
  const face = document.createElement('div');
  face.className = drawing ? 'cityMapPlate' : 'cityMapPin';
  face.innerHTML = drawing ? drawing.picture : pin(colour, letter);
  if (letter) face.querySelector('text')!.textContent = letter;
  if (drawing?.picture && title) {
    const words = document.createElement('b');
    words.textContent = title;
    face.append(words);
  }
  const { width, height } = drawing ?? pinSize;
  const icon = divIcon({ html: face, className: '', iconSize: [width, height], iconAnchor: [width / 2, height] });
  const marker = makeMarker(tuple(at), { icon, draggable, riseOnHover: true });
  marker.on('add', () => {
    const element = marker.getElement()!;
    if (title) element.setAttribute('aria-label', title);
    element.addEventListener('keydown', event => {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault();
      tapped(key);
    });
  });
  if (title && !drawing)
    marker.bindTooltip(plainText(title), { direction: 'top', offset: [0, -46], permanent: showsTitles, className: 'cityMapTitle' });
  marker.on('click', ({ originalEvent }) => {
    const meant = drawing || !originalEvent.isTrusted ? face : meantBy(originalEvent, face);
    if (meant === face) return tapped(key);
    if (!showsTitles) marker.closeTooltip();
    meant.click();
  });
  return marker;
}

/** Pins can stand closer together than a finger is wide: a tap means the one whose head it comes nearest to. */
function meantBy({ clientX, clientY }: MouseEvent, touched: HTMLElement) {
  let [meant, least] = [touched, 30]; // a screen reader may not say where it taps
  for (const pin of touched.closest('.leaflet-marker-pane')!.querySelectorAll<HTMLElement>('.cityMapPin')) {
    const { x, y, width } = pin.firstElementChild!.getBoundingClientRect();
    const way = Math.hypot(x + width / 2 - clientX, y + width / 2 - clientY);
    if (way < least) [meant, least] = [pin, way];
  }
  return meant;
}

/** One pin for several places, with their number; a tap comes near enough to see each. */
export function together(places: Place[], map: Map, name: string) {
  const all = latLngBounds(places.map(tuple));
  const { lat: latitude, lng: longitude } = all.getCenter();
  const count = String(places.length);
  return putUp({ key: '', title: `${name}: ${count}`, letter: count, latitude, longitude }, false, () =>
    map.fitBounds(all, { padding: [60, 60], animate: false }),
  );
}

/** A title from a server is a text, never HTML. */
function plainText(text: string) {
  const element = document.createElement('span');
  element.dir = 'auto';
  element.textContent = text;
  return element;
}
