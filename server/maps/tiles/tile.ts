/*
 * Draws one map tile as a complete SVG text, from ground to labels, in the chosen look and
 * language.
 */
import { drawGround } from './ground';
import { drawLabels } from './labels';
import { looks } from './looks';
import { tileSize, viewOf, type Tile, type View } from './view';

/**
 * SVG paints in order, so what `drawMore` returns covers the labels.
 */
export function drawTile(tile: Tile, look: keyof typeof looks, language: 'en' | 'ar', drawMore = (_view: View) => '') {
  const view = viewOf(tile);
  const inside = drawGround(view, looks[look]) + drawLabels(view, looks[look], language) + drawMore(view);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${tileSize} ${tileSize}">${inside}</svg>`;
}
