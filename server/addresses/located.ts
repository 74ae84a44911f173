import { districtAt, districts, type District, type Name } from '../maps/ground/districts';
import { geoAddressAt, geoAddressNumbered, type GeoAddress } from '../maps/geoAddresses';
import { housesOn, lineRound } from '../maps/ground/houses';
import { centreOf, corners, plotAt, plotNumbered, type Plot } from '../maps/ground/plots';
import { lineThrough, positionOf, spotAt, type Area, type Position } from '../maps/ground/sheet';
import { houseNameOf, places, type Place, type PlaceKind } from '../maps/places';

/** Whatever has an address. The search, the history and the favourites know it by its class and its id. */
export interface Located {
  featureClass: string;
  id: string;
  name: Name;
  category: Name;
  /** Its door, or its middle. */
  position: Position;
  /** The number beside the door. */
  geoAddress?: string;
  outline: () => Position[];
}

const roundArea = (area: Area) => lineThrough([...corners(area), area.from]);
const roundHouse = (plot: Plot) => (housesOn(plot).length ? lineThrough(lineRound(housesOn(plot))) : roundArea(plot));
/** Everything here is in the city: its name says nothing more. */
const withoutCity = ([english, arabic]: Name): Name => [english.replace(/ - [^-]+$/, ''), arabic.replace(/ - [^-]+$/, '')];

const building = ({ number, position, address }: GeoAddress, plot: Plot): Located => ({
  featureClass: '1',
  id: number,
  name: withoutCity(address),
  category: houseNameOf(plot),
  position,
  geoAddress: number,
  outline: () => roundHouse(plot),
});

const categories: Record<PlaceKind, Name> = {
  serviceCentre: ['Service centre', 'مركز خدمة'],
  clinic: ['Vet clinic', 'عيادة بيطرية'],
  petShop: ['Pet shop', 'متجر حيوانات أليفة'],
  hospital: ['Hospital', 'مستشفى'],
  mall: ['Shopping centre', 'مركز تسوق'],
  museum: ['Museum', 'متحف'],
  library: ['Library', 'مكتبة'],
  hotel: ['Hotel', 'فندق'],
  station: ['Station', 'محطة'],
  park: ['Park', 'حديقة'],
  landmark: ['Sight', 'معلم بارز'],
};
/** What stands on no plot, such as a tower in a park, is shown as so many metres on either side of its middle. */
const reach = 25;

export const place = ({ id, kind, name, position }: Place): Located => ({
  featureClass: kind === 'park' ? '3' : '2',
  id,
  name,
  category: categories[kind],
  position,
  geoAddress: geoAddressAt(position)?.number,
  outline() {
    const plot = plotAt(position);
    if (plot) return roundHouse(plot);
    const [along, inland] = spotAt(position);
    const park = kind === 'park' && districtAt([along, inland]);
    return roundArea(park || { from: [along - reach, inland - reach], to: [along + reach, inland + reach] });
  },
});

export const plot = (of: Plot): Located => ({
  featureClass: '5',
  id: String(of.number),
  name: [`Plot ${of.number} - ${of.block.district.name[0]}`, `قطعة الأرض ${of.number} - ${of.block.district.name[1]}`],
  category: ['Plot', 'قطعة أرض'],
  position: positionOf(centreOf(of)),
  outline: () => roundArea(of),
});

export const community = (district: District): Located => ({
  featureClass: '6',
  id: String(district.number),
  name: district.name,
  category: ['Community', 'منطقة'],
  position: positionOf(centreOf(district)),
  outline: () => roundArea(district),
});

/** What has this number beside its door; where nothing has been built yet, the plot. */
export function withGeoAddress(found: GeoAddress | undefined): Located | undefined {
  if (!found) return;
  const [address] = found.address;
  const known = places.find(({ name, address: [own] }) => own === address || `${name[0]} - ${own}` === address);
  if (known) return place(known);
  const ground = plotAt(found.position)!;
  return housesOn(ground).length ? building(found, ground) : plot(ground);
}

const found = <Item>(item: Item | undefined, show: (item: Item) => Located) => item && show(item);
const byPlace = (id: string) =>
  found(
    places.find(each => each.id === id),
    place,
  );
const classes: Record<string, (id: string) => Located | undefined> = {
  '1': id => withGeoAddress(geoAddressNumbered(id)),
  '2': byPlace,
  '3': byPlace,
  '5': id => found(plotNumbered(Number(id)), plot),
  '6': id =>
    found(
      districts.find(({ number }) => String(number) === id),
      community,
    ),
};
export const located = (featureClass = '', id = '') => (Object.hasOwn(classes, featureClass) ? classes[featureClass]!(id) : undefined);
