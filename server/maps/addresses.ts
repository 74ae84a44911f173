import { districtLayout } from './ground/blocks';
import { cityName, districtAt, districts, type Name } from './ground/districts';
import { centreOf, plotAt, plotsIn } from './ground/plots';
import { metresBetween, parsePosition, positionOf, spotAt, type Position } from './ground/sheet';
import { addressOf, places } from './places';
import { search } from './search';

/** The address of a point: that of a house, the name of a park, or what stands beside a highway; nothing on the open sea and in the desert. */
export function addressAt(position: Position): Name | undefined {
  const plot = plotAt(position);
  if (plot) return metresBetween(positionOf(centreOf(plot)), position) < 400 ? addressOf(plot) : undefined;
  const district = districtAt(spotAt(position));
  if (!district) return places.find(place => metresBetween(place.position, position) < 100)?.address;
  const near = places.find(place => ['park', 'landmark'].includes(place.kind) && districtAt(spotAt(place.position)) === district);
  const [name, area] = [near?.name ?? district.name, district.name];
  return [`${name[0]} - ${area[0]} - ${cityName[0]}`, `${name[1]} - ${area[1]} - ${cityName[1]}`];
}

/** The place that a written address, a name or a pair of coordinates stands for. */
export function locate(text: string): Position | undefined {
  const position = parsePosition(text);
  if (position) return position;
  const place = places.find(({ address }) => address.includes(text));
  if (place) return place.position;
  const parts = text.split(' - ');
  const district = districts.find(({ name }) => parts.some(part => name.includes(part)));
  const blocks = district && parts.length > 2 ? districtLayout(district).quarters.flatMap(quarter => quarter.blocks) : [];
  const plot = blocks.flatMap(plotsIn).find(each => addressOf(each).includes(text));
  return plot ? positionOf(centreOf(plot)) : search(parts[0]!)[0]?.position;
}
