/** What the map's drawer needs to lay out its parts, and how pins, plates and controls look. It comes with the first map, not with the app. */
export const look = `
  .cityMap { overflow: hidden; background: #f5eddc; font: 13px/1.35 Cairo_400Regular, system-ui, sans-serif; outline-offset: -3px; user-select: none; -webkit-user-select: none; -webkit-tap-highlight-color: transparent; }
  .cityMap.leaflet-touch-drag { touch-action: none; }
  .cityMap .leaflet-pane, .cityMap .leaflet-tile, .cityMap .leaflet-marker-icon, .cityMap .leaflet-tile-container, .cityMap .leaflet-pane > svg,
  .cityMap .leaflet-zoom-box, .cityMap .leaflet-layer { position: absolute; left: 0; top: 0; }
  .cityMap .leaflet-tile, .cityMap .leaflet-marker-icon { display: block; }
  .cityMap .leaflet-tile { visibility: hidden; max-width: none; width: 256px; padding: 0; -webkit-user-drag: none; }
  .cityMap .leaflet-tile-loaded { visibility: inherit; }
  .cityMap .leaflet-pane { z-index: 400; }
  .cityMap .leaflet-tile-pane { z-index: 200; }
  .cityMap .leaflet-overlay-pane { z-index: 400; }
  .cityMap .leaflet-marker-pane { z-index: 600; }
  .cityMap .leaflet-tooltip-pane { z-index: 650; }
  .cityMap .leaflet-control, .cityMap .leaflet-top, .cityMap .leaflet-bottom { z-index: 1000; }
  .cityMap .leaflet-overlay-pane svg { max-width: none; max-height: none; }
  .cityMap .leaflet-pane > svg path { pointer-events: none; }
  .cityMap .leaflet-zoom-animated { transform-origin: 0 0; }
  .cityMap svg.leaflet-zoom-animated { will-change: transform; }
  .cityMap .leaflet-zoom-anim .leaflet-zoom-animated { transition: transform .25s cubic-bezier(0, 0, .25, 1); }
  .cityMap .leaflet-zoom-anim .leaflet-tile, .cityMap .leaflet-pan-anim .leaflet-tile { transition: none; }
  .cityMap .leaflet-zoom-anim .leaflet-zoom-hide { visibility: hidden; }
  .cityMap.leaflet-grab { cursor: grab; }
  .cityMap .leaflet-interactive { cursor: pointer; }
  .leaflet-dragging .leaflet-grab, .leaflet-dragging .leaflet-grab .leaflet-interactive { cursor: grabbing; }

  .cityMap .leaflet-top, .cityMap .leaflet-bottom { position: absolute; pointer-events: none; }
  .cityMap .leaflet-bottom { bottom: 12px; } .cityMap .leaflet-left { left: 12px; }
  .cityMap .leaflet-bar { position: relative; pointer-events: auto; overflow: hidden; border-radius: 12px; background: #fff; box-shadow: 0 1px 6px #0004; }
  .cityMap .leaflet-bar a { display: block; width: 44px; height: 44px; color: #333; font: 24px/44px system-ui, sans-serif; text-align: center; text-decoration: none; }
  .cityMap .leaflet-bar a + a { border-top: 1px solid #e5e0dd; }
  .cityMap .leaflet-bar a.leaflet-disabled { color: #aaa; cursor: default; }

  .cityMapPin { display: flex; align-items: end; justify-content: center; width: 44px; height: 48px; filter: drop-shadow(0 2px 2px #0005); }
  .cityMapPin text { font: 15px Cairo_700Bold, system-ui, sans-serif; }
  .cityMapFar .cityMapPin svg { transform: scale(.62); transform-origin: bottom; }
  .cityMapPlate { position: relative; width: 100%; height: 100%; }
  .cityMapPlate > svg, .cityMapPlate > img { display: block; width: 100%; height: 100%; }
  .cityMapPlate b { font-family: Cairo_700Bold, system-ui, sans-serif; position: absolute; left: 30px; right: 8px; bottom: 46px; font-size: 17px; text-align: center; line-height: 1; white-space: nowrap; color: #333; }
  .cityMapTitle { position: absolute; width: max-content; max-width: 170px; padding: 4px 9px; border-radius: 8px; background: #fff; color: #333; text-align: center; pointer-events: none; box-shadow: 0 1px 5px #0004; }
`;
