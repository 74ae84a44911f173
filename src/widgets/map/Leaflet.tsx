'use dom';
import type { DOMProps } from 'expo/dom';
import { circleMarker, control, latLngBounds, layerGroup, map as makeMap, polyline, tileLayer, type Map } from 'leaflet';
import { useEffect, useRef, useState } from 'react';
import { loadFonts } from '../../theme/fonts';
import { look } from './look';
import { gathered, putUp, showWhole, together, tuple, type Place } from './marker';
import type { Coordinate, Region } from './region';

export type Line = { points: Coordinate[]; colour: string };
/** What the map shall show, each time under another number. */
export type Wish = Region & { number: number };

interface Properties {
  /** The tiles' address, with {z}, {x} and {y} in it. */
  tiles: string;
  wish: Wish;
  /** How far a person may go out and in. */
  zoom: [least: number, greatest: number];
  places: Place[];
  /** The key of the place whose pin is never cut off. */
  chosen: string;
  lines: Line[];
  /** Where the person is. */
  position: Coordinate | null;
  names: { map: string; closer: string; further: string; position: string; together: string };
  /** Titles stay open instead of waiting for a finger or the focus. */
  showsTitles: boolean;
  /** Pins that would hide each other are one. */
  gathers: boolean;
  tapped(at: Coordinate): Promise<void>;
  placeTapped(key: string): Promise<void>;
  /** Hears where the map has come to rest, and which wish it had followed before. */
  moved(region: Region, following: number): Promise<void>;
  dom?: DOMProps;
}

/** The map itself, one for the browser and for both phones. What it shows comes as plain data. */
export default function Leaflet(properties: Properties) {
  const { tiles, wish, zoom, places, chosen, lines, position, names, showsTitles, gathers } = properties;
  const box = useRef<HTMLDivElement>(null);
  const newest = useRef(properties);
  newest.current = properties;
  const [map, setMap] = useState<Map>();
  /** The map rests on whole pixels; this is the point that it means. */
  const centre = useRef<Coordinate>(wish);
  const following = useRef(wish.number);
  const isResizing = useRef(false);

  useEffect(() => {
    if (!document.fonts.size) void loadFonts(); // a phone shows the map on a page of its own
  }, []);
  useEffect(() => {
    // It stays where the finger leaves it: who takes a place while the map still glides would get the one before.
    const made = makeMap(box.current!, {
      inertia: false,
      zoomControl: false,
      attributionControl: false,
      maxBoundsViscosity: 1,
      maxBounds: [
        [-85, -180],
        [85, 180],
      ],
    });
    made.on('click', ({ latlng }) => void newest.current.tapped({ latitude: latlng.lat, longitude: latlng.lng }));
    const size = new ResizeObserver(() => {
      if (!box.current!.clientWidth) return; // not laid out yet
      // Another size moves nothing, not even a map that is on its way.
      isResizing.current = true;
      made.invalidateSize({ pan: false });
      if (hasView(made)) made.setView(tuple(centre.current), made.getZoom(), { animate: false });
      isResizing.current = false;
      if (hasView(made)) showChosen(made);
      setMap(made);
    });
    size.observe(box.current!);
    return () => {
      size.disconnect();
      Object.assign(made, { _animatingZoom: false }); // else a zoom that isn't over looks for the map once more
      made.remove();
    };
  }, []);

  useEffect(() => {
    const element = box.current!;
    element.setAttribute('role', 'application');
    element.setAttribute('aria-label', names.map);
  }, [names.map]);

  useEffect(() => {
    if (!map) return;
    map.setMinZoom(zoom[0]).setMaxZoom(zoom[1]);
    const isFirst = !hasView(map);
    if (isFirst) map.on('zoomend', () => box.current?.classList.toggle('cityMapFar', map.getZoom() < 11));
    else map.stop(); // what it tells of that is still the old wish
    centre.current = wish;
    following.current = wish.number;
    map.setView(tuple(wish), fitting(map, wish), { animate: false });
    if (isFirst) map.on('moveend', () => tell(map));
  }, [map, wish.number]);

  function showChosen(map: Map) {
    const place = newest.current.places.find(({ key }) => key === newest.current.chosen);
    if (place) showWhole(place, map);
  }
  useEffect(() => map && showChosen(map), [map, wish.number, chosen]);

  function tell(shown: Map) {
    if (isResizing.current || !box.current?.clientWidth) return;
    const { lat, lng } = shown.getCenter();
    const way = shown.latLngToContainerPoint(tuple(centre.current)).distanceTo(shown.latLngToContainerPoint([lat, lng]));
    if (way > 1.5) centre.current = { latitude: lat, longitude: lng };
    const { latitude, longitude } = centre.current;
    const bounds = shown.getBounds();
    const shownNow = {
      latitude,
      longitude,
      latitudeDelta: bounds.getNorth() - bounds.getSouth(),
      longitudeDelta: bounds.getEast() - bounds.getWest(),
    };
    void newest.current.moved(shownNow, following.current);
  }

  useEffect(() => {
    if (!map) return;
    const ground = tileLayer(tiles, { maxNativeZoom: 20, maxZoom: 20, keepBuffer: 3 }).addTo(map);
    return () => void ground.remove();
  }, [map, tiles]);

  useEffect(() => {
    if (!map) return;
    const buttons = control.zoom({ position: 'bottomleft', zoomInTitle: names.closer, zoomOutTitle: names.further }).addTo(map);
    // It keeps the beginning of a touch to itself; whoever hears of the end alone is puzzled.
    buttons.getContainer()!.addEventListener('touchend', event => event.stopPropagation());
    return () => void buttons.remove();
  }, [map, names.closer, names.further]);

  useEffect(() => {
    const drawn = map
      ? lines.map(({ points, colour }) => polyline(points.map(tuple), { color: colour, weight: 4, interactive: false }).addTo(map))
      : [];
    return () => drawn.forEach(line => line.remove());
  }, [map, JSON.stringify(lines)]);

  useEffect(() => {
    if (!map) return;
    const pins = layerGroup().addTo(map);
    const tapped = (key: string) => void newest.current.placeTapped(key);
    function draw() {
      pins.clearLayers();
      for (const group of gathers ? gathered(places, map!) : places.map(place => [place]))
        pins.addLayer(group.length > 1 ? together(group, map!, names.together) : putUp(group[0]!, showsTitles, tapped));
    }
    draw();
    if (gathers) map.on('zoomend', draw);
    return () => {
      map.off('zoomend', draw);
      pins.remove();
    };
  }, [map, JSON.stringify(places), showsTitles, gathers, names.together]);

  useEffect(() => {
    if (!map || !position) return;
    const dot = circleMarker(tuple(position), {
      radius: 8,
      color: '#fff',
      weight: 3,
      fillColor: '#1a6fd1',
      fillOpacity: 1,
      interactive: false,
    }).addTo(map);
    dot.getElement()?.setAttribute('role', 'img');
    dot.getElement()?.setAttribute('aria-label', names.position);
    return () => void dot.remove();
  }, [map, position?.latitude, position?.longitude, names.position]);

  return (
    <div dir="ltr" style={{ position: 'absolute', inset: 0, isolation: 'isolate' }}>
      <style>{look}</style>
      <div ref={box} className="cityMap" style={{ position: 'absolute', inset: 0 }} />
    </div>
  );
}

const hasView = (map: Map) => '_loaded' in map && map._loaded === true;

/** The whole zoom that comes nearest to showing the region from edge to edge, rather a little too close than too far. */
function fitting(map: Map, { latitude, longitude, latitudeDelta, longitudeDelta }: Region) {
  const [up, right] = [latitudeDelta / 2, longitudeDelta / 2];
  const bounds = latLngBounds([latitude - up, longitude - right], [latitude + up, longitude + right]);
  const [northWest, southEast] = [map.project(bounds.getNorthWest(), 0), map.project(bounds.getSouthEast(), 0)];
  const { x: width, y: height } = map.getSize();
  const closest = Math.log2(Math.min(width / (southEast.x - northWest.x), height / (southEast.y - northWest.y)));
  return Math.min(Math.max(Math.round(closest + 0.15), map.getMinZoom()), map.getMaxZoom());
}
