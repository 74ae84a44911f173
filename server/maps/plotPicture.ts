/*
 * Serves a street map centred on one plot, with that plot outlined in red. The page handler reads
 * language and plot number from the path, finds the plot and draws a single tile around it.
 */
import type { Feature } from '../serve';
import { centreOf, corners, plotCalled, type Plot } from './ground/plots';
import { toPoint } from './ground/sheet';
import { drawTile } from './tiles/tile';
import type { View } from './tiles/view';

/** Where the picture of a plot among its neighbours lies. */
export const pictureOf = (plot: number, isArabic: boolean) => `/map/plots/${isArabic ? 'ar' : 'en'}/${plot}.svg`;

const near = 18;
function draw(plot: Plot, language: 'en' | 'ar') {
  // Taking off half a tile puts the plot's centre in the middle, so x and y are usually fractions
  // here.
  const [x, y] = toPoint(centreOf(plot)).map(share => share * 2 ** near - 0.5) as [number, number];
  const outline = (view: View) =>
    `<path d="${view.path(corners(plot))}" fill="#b71e3d" fill-opacity=".15" stroke="#b71e3d" stroke-width="3" stroke-linejoin="round"/>`;
  return drawTile({ zoom: near, x, y }, 'street', language, outline);
}

export const pages: Feature['pages'] = {
  '/map/plots/*': ({ path }) => {
    // An unmatched path leaves `number` undefined.
    const [, language, number] = /^\/map\/plots\/(en|ar)\/(\d+)\.svg$/.exec(path) ?? [];
    const plot = plotCalled(number);
    if (!plot) return { status: 404, body: '' };
    return { type: 'image/svg+xml', headers: { 'cache-control': 'public, max-age=86400' }, body: draw(plot, language as 'en' | 'ar') };
  },
};
