import { useEffect, useRef, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { part } from '../../kit';
import { language, log, say, setting } from '../../runtime';
import { currentPosition } from '../../runtime/device/position';
import { fullAddress } from '../../runtime/server/connection';
import type { Line, Wish } from './Leaflet';
import type { Place } from './marker';
import type { Coordinate, Region } from './region';

interface Properties {
  /** What the map shows at first, and moves to whenever it becomes another one. */
  region: Region;
  mapType?: MapType;
  places?: Place[];
  /** The key of the place that the map is about: its pin is never cut off, however low the map. */
  chosen?: string;
  lines?: Line[];
  zoom?: [least: number, greatest: number];
  /** Shows where the person is, if the phone may tell. */
  showsPosition?: boolean;
  showsTitles?: boolean;
  /** Pins that would hide each other are one, which a tap takes apart. */
  gathers?: boolean;
  tapped?(at: Coordinate): void;
  placeTapped?(key: string): void;
  /** Hears where the map has come to rest. */
  moved?(region: Region): void;
  style?: ViewStyle;
}
export type MapType = 'standard' | 'satellite';

const tiles = { standard: 'CommonModule.MAP_TILES_URL', satellite: 'CommonModule.MAP_SATELLITE_TILES_URL' } as const;

/** The city's map, on which all map widgets draw. Its drawer is fetched when the first map opens. */
export const CityMap = part(function CityMap(properties: Properties) {
  const {
    region,
    mapType = 'standard',
    places = [],
    chosen = '',
    lines = [],
    zoom = [9, 20],
    showsPosition = false,
    showsTitles = false,
    gathers = false,
    style,
  } = properties;
  const drawer = useDrawer();
  const position = usePosition(showsPosition);
  const { wish, moved } = useWish(region);
  return (
    <View style={[{ overflow: 'hidden', backgroundColor: '#f5eddc' }, style]}>
      {drawer && (
        <drawer.default
          tiles={fullAddress(setting(tiles[mapType])).replace('{language}', language.code)}
          wish={wish}
          zoom={zoom}
          places={places}
          chosen={chosen}
          lines={lines}
          position={position}
          showsTitles={showsTitles}
          gathers={gathers}
          names={{
            map: say(['Map', 'خريطة']),
            closer: say(['Zoom in', 'تكبير']),
            further: say(['Zoom out', 'تصغير']),
            position: say(['Your position', 'موقعك']),
            together: say(['Places', 'عدد الأماكن']),
          }}
          tapped={async at => properties.tapped?.(at)}
          placeTapped={async key => properties.placeTapped?.(key)}
          moved={async (shown, following) => {
            if (moved(shown, following)) properties.moved?.(shown);
          }}
          dom={{ scrollEnabled: false, nestedScrollEnabled: true, style: { flex: 1 } }}
        />
      )}
    </View>
  );
});

/**
 * Where the app wants the map. A wish has a number, because a place can be wanted again after a person has left it; what
 * the map itself has told isn't one when it comes back as the region.
 */
function useWish(region: Region) {
  const wish = useRef<Wish>({ ...region, number: 0 });
  const [before, told] = [useRef(region), useRef<Region>(undefined)];
  const isKept = isSameSpan(region, before.current);
  const isTold = !!told.current && isSameSpot(region, told.current) && (isKept || isSameSpan(region, told.current));
  if (!isTold && !(isKept && isSameSpot(region, before.current))) {
    wish.current = { ...region, number: wish.current.number + 1 };
    told.current = undefined;
  }
  before.current = region;
  return {
    wish: wish.current,
    /** Whether it counts: the map can have been on its way when another place was wanted. */
    moved(shown: Region, following: number) {
      if (following !== wish.current.number) return false;
      told.current = shown;
      return true;
    },
  };
}
const isSameSpot = (one: Region, other: Region) => one.latitude === other.latitude && one.longitude === other.longitude;
const isSameSpan = (one: Region, other: Region) => one.latitudeDelta === other.latitudeDelta && one.longitudeDelta === other.longitudeDelta;

function useDrawer() {
  const [drawer, setDrawer] = useState<typeof import('./Leaflet')>();
  useEffect(() => void import('./Leaflet').then(setDrawer, error => log.error('The map could not be loaded', error)), []);
  return drawer;
}

function usePosition(isWanted: boolean) {
  const [position, setPosition] = useState<Coordinate | null>(null);
  useEffect(() => {
    let isShown = isWanted;
    if (isWanted) {
      currentPosition(10_000).then(
        ({ latitude, longitude }) => isShown && setPosition({ latitude, longitude }),
        () => {}, // a map without the person's position serves as well
      );
    }
    return () => void (isShown = false);
  }, [isWanted]);
  return position;
}
