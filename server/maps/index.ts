/*
 * Maps the paths of the map site to the pages that answer them, and gives the settings that point
 * a client to those paths. Only map tiles are handled here: tile checks the path and passes its
 * parts to drawTile. The tile addresses in settings have to keep the form that tile parses.
 */
import type { Feature, Page } from '../serve';
import { directions, guide, spot } from './directions/page';
import * as plotPicture from './plotPicture';
import { autocomplete, details, geocode, nearby } from './services';
import { looks } from './tiles/looks';
import { drawTile } from './tiles/tile';
import * as webMap from './webMap';

/** /map/tiles/street/en/14/10709/7005.svg */
const tile: Page = ({ path }) => {
  const [, look, language, zoom, x, y] = /^\/map\/tiles\/(\w+)\/(en|ar)\/(\d+)\/(\d+)\/(\d+)\.svg$/.exec(path) ?? [];
  // At zoom 14 there are 2 ** 14 = 16 384 tiles a side, so x and y end at 16 383. If the path
  // didn't match, all three are NaN and the comparison fails.
  const isOnMap = Number(zoom) <= 20 && Math.max(Number(x), Number(y)) < 2 ** Number(zoom);
  // hasOwn keeps out words such as "constructor", which a plain lookup would find on any object.
  if (!look || !Object.hasOwn(looks, look) || !isOnMap) return { status: 404, body: '' };
  return {
    type: 'image/svg+xml',
    headers: { 'cache-control': 'public, max-age=86400' },
    body: drawTile({ zoom: Number(zoom), x: Number(x), y: Number(y) }, look as keyof typeof looks, language as 'en' | 'ar'),
  };
};

/**
 * The spread pages come last, so they would replace an entry above with the same path.
 */
export const pages: Feature['pages'] = {
  '/map/tiles/*': tile,
  '/maps/dir/*': directions,
  '/maps/@*': spot,
  '/maps': guide,
  '/maps/api/place/autocomplete/json': autocomplete,
  '/maps/api/place/details/json': details,
  '/maps/api/place/nearbysearch/json': nearby,
  '/maps/api/geocode/json': geocode,
  ...plotPicture.pages,
  ...webMap.pages,
};

export const settings = {
  'CommonModule.CITY_LATITUDE': '25.26460123919563',
  'CommonModule.CITY_LONGITUDE': '55.311585824358204',
  'CommonModule.GoogleMapURL': '/maps',
  'CommonModule.MAP_TILES_URL': '/map/tiles/street/{language}/{z}/{x}/{y}.svg',
  'CommonModule.MAP_SATELLITE_TILES_URL': '/map/tiles/above/{language}/{z}/{x}/{y}.svg',
  'CommonModule.PLACES_URL': '/maps/api/place',
  'CommonModule.GEOCODING_URL': '/maps/api/geocode/json',
};
