'use dom';
import type { DOMProps } from 'expo/dom';
import { circleMarker, control, divIcon, latLngBounds, map as makeMap, marker as makeMarker, polyline, tileLayer, type LatLngTuple, type Map, type Marker } from 'leaflet';
// @ts-expect-error A style sheet has no types.
import 'leaflet/dist/leaflet.css';
import { useEffect, useRef, useState } from 'react';
import type { Coordinate, Region } from './region';

/** A place on the map. Without a drawing it is a pin, and a tap finds it in either case. */
export type Place = Coordinate & { key: string; title?: string; drawing?: { picture: string; width: number; height: number } };
export type Line = { points: Coordinate[]; colour: string };

interface Properties {
  /** The tiles' address, with {z}, {x} and {y} in it. */
  tiles: string;
  region: Region;
  /** How far a person may go out and in. */
  zoom: [least: number, greatest: number];
  places: Place[];
  lines: Line[];
  /** Where the person is. */
  position: Coordinate | null;
  names: { map: string; closer: string; further: string; position: string };
  isArabic: boolean;
  /** Titles stay open instead of waiting for a finger or the focus. */
  showsTitles: boolean;
  tapped(at: Coordinate): Promise<void>;
  placeTapped(key: string): Promise<void>;
  moved(region: Region): Promise<void>;
  dom?: DOMProps;
}

/** The map itself, one for the browser and for both phones. What it shows comes as plain data. */
export default function Leaflet(properties: Properties) {
  const { tiles, region, zoom, places, lines, position, names, isArabic, showsTitles } = properties;
  const box = useRef<HTMLDivElement>(null);
  const newest = useRef(properties);
  newest.current = properties;
  const [map, setMap] = useState<Map>();
  /** Centres that the app was told of, and will hand back as its region. */
  const told = useRef<Coordinate[]>([]);

  useEffect(() => {
    const made = makeMap(box.current!, { zoomControl: false, attributionControl: false, maxBoundsViscosity: 1, maxBounds: [[-85, -180], [85, 180]] });
    made.on('click', ({ latlng }) => void newest.current.tapped({ latitude: latlng.lat, longitude: latlng.lng }));
    const size = new ResizeObserver(() => {
      made.invalidateSize({ animate: false });
      if (box.current!.clientWidth) setMap(made);          // without a size no region can be fitted in
    });
    size.observe(box.current!);
    return () => {
      size.disconnect();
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
    const known = told.current.findIndex(centre => isSame(centre, region));
    if (known >= 0) return void told.current.splice(0, known);
    const isFirst = !hasView(map);
    map.setView([region.latitude, region.longitude], fitting(map, region), { animate: !isFirst });
    if (isFirst) map.on('moveend', () => tell(map));
    if (isFirst) tell(map);
  }, [map, region.latitude, region.longitude, region.latitudeDelta, region.longitudeDelta, zoom[0], zoom[1]]);

  function tell(shown: Map) {
    const { lat: latitude, lng: longitude } = shown.getCenter();
    const bounds = shown.getBounds();
    told.current = [...told.current.slice(-5), { latitude, longitude }];
    void newest.current.moved({ latitude, longitude, latitudeDelta: bounds.getNorth() - bounds.getSouth(), longitudeDelta: bounds.getEast() - bounds.getWest() });
  }

  useEffect(() => {
    if (!map) return;
    const ground = tileLayer(tiles, { maxNativeZoom: 20, maxZoom: 20, keepBuffer: 3 }).addTo(map);
    return () => void ground.remove();
  }, [map, tiles]);

  useEffect(() => {
    if (!map) return;
    const buttons = control.zoom({ position: 'bottomleft', zoomInTitle: names.closer, zoomOutTitle: names.further }).addTo(map);
    return () => void buttons.remove();
  }, [map, names.closer, names.further]);

  useEffect(() => {
    const drawn = map ? lines.map(({ points, colour }) => polyline(points.map(tuple), { color: colour, weight: 4, interactive: false }).addTo(map)) : [];
    return () => drawn.forEach(line => line.remove());
  }, [map, JSON.stringify(lines)]);

  useEffect(() => {
    const drawn = map ? places.map(place => putUp(place, showsTitles, key => void newest.current.placeTapped(key)).addTo(map)) : [];
    return () => drawn.forEach(marker => marker.remove());
  }, [map, JSON.stringify(places), showsTitles]);

  useEffect(() => {
    if (!map || !position) return;
    const dot = circleMarker(tuple(position), { radius: 8, color: '#fff', weight: 3, fillColor: '#1a6fd1', fillOpacity: 1, interactive: false }).addTo(map);
    dot.getElement()?.setAttribute('aria-label', names.position);
    return () => void dot.remove();
  }, [map, position?.latitude, position?.longitude, names.position]);

  return (
    <div dir={isArabic ? 'rtl' : 'ltr'} style={{ position: 'relative', width: '100%', height: '100%', isolation: 'isolate' }}>
      <style>{look}</style>
      <div ref={box} className="cityMap" style={{ position: 'absolute', inset: 0 }} />
    </div>
  );
}

const tuple = ({ latitude, longitude }: Coordinate): LatLngTuple => [latitude, longitude];
const isSame = (one: Coordinate, other: Coordinate) => one.latitude === other.latitude && one.longitude === other.longitude;
const hasView = (map: Map) => '_loaded' in map && map._loaded === true;

/** The zoom that comes nearest to showing the region from edge to edge. */
function fitting(map: Map, { latitude, longitude, latitudeDelta, longitudeDelta }: Region) {
  const [up, right] = [latitudeDelta / 2, longitudeDelta / 2];
  const bounds = latLngBounds([latitude - up, longitude - right], [latitude + up, longitude + right]);
  const [northWest, southEast] = [map.project(bounds.getNorthWest(), 0), map.project(bounds.getSouthEast(), 0)];
  const { x: width, y: height } = map.getSize();
  const closest = Math.log2(Math.min(width / (southEast.x - northWest.x), height / (southEast.y - northWest.y)));
  return Math.min(Math.max(Math.round(closest), map.getMinZoom()), map.getMaxZoom());
}

const pin = '<svg viewBox="0 0 36 44" width="36" height="44"><path fill="#9c0b29" stroke="#fff" stroke-width="2" d="M18 42C10 31 4 25 4 16a14 14 0 0 1 28 0c0 9-6 15-14 26z"/><circle cx="18" cy="16" r="5.500" fill="#fff"/></svg>';

function putUp({ key, title, drawing, ...at }: Place, showsTitles: boolean, tapped: (key: string) => void): Marker {
  const face = document.createElement('div');
  face.className = drawing ? 'cityMapPlate' : 'cityMapPin';
  face.innerHTML = drawing ? drawing.picture : pin;
  if (drawing && title) {
    const words = document.createElement('b');
    words.textContent = title;
    face.append(words);
  }
  const [width, height] = drawing ? [drawing.width, drawing.height] : [44, 48];
  const marker = makeMarker(tuple(at), { icon: divIcon({ html: face, className: '', iconSize: [width, height], iconAnchor: [width / 2, height] }), riseOnHover: true });
  marker.on('click', () => tapped(key));
  marker.on('add', () => {
    const element = marker.getElement()!;
    if (title) element.setAttribute('aria-label', title);
    element.addEventListener('keydown', event => {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault();
      tapped(key);
    });
  });
  if (title && !drawing) marker.bindTooltip(plainText(title), { direction: 'top', offset: [0, -46], permanent: showsTitles, className: 'cityMapTitle' });
  return marker;
}

/** A title from a server is a text, never HTML. */
function plainText(text: string) {
  const element = document.createElement('span');
  element.textContent = text;
  return element;
}

const look = `
  .cityMap { background: #f5eddc; font-family: Cairo, system-ui, sans-serif; outline-offset: -3px; }
  .cityMap .leaflet-bar { border: 0; border-radius: 12px; overflow: hidden; box-shadow: 0 1px 6px #0004; }
  .cityMap .leaflet-bar a { width: 44px; height: 44px; line-height: 44px; font-size: 22px; color: #333; }
  .cityMapPin { display: flex; align-items: end; justify-content: center; width: 44px; height: 48px; filter: drop-shadow(0 2px 2px #0005); }
  .cityMapPlate { position: relative; width: 100%; height: 100%; }
  .cityMapPlate > svg, .cityMapPlate > img { display: block; width: 100%; height: 100%; }
  .cityMapPlate b { position: absolute; left: 30px; bottom: 46px; font-size: 17px; line-height: 1; white-space: nowrap; }
  .cityMap .cityMapTitle { max-width: 190px; width: max-content; white-space: normal; text-align: center; font-size: 13px; line-height: 1.35; color: #333; border: 0; border-radius: 8px; box-shadow: 0 1px 5px #0004; }
`;
