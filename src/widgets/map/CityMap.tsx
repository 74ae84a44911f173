import { useEffect, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { part } from '../../kit';
import { language, log, say, setting } from '../../runtime';
import { currentPosition } from '../../runtime/device/position';
import { fullAddress } from '../../runtime/server/connection';
import type { Line } from './Leaflet';
import type { Place } from './marker';
import type { Coordinate, Region } from './region';

interface Properties {
  /** What the map shows at first, and moves to whenever it becomes another one. */
  region: Region;
  mapType?: MapType;
  places?: Place[];
  lines?: Line[];
  zoom?: [least: number, greatest: number];
  /** Shows where the person is, if the phone may tell. */
  showsPosition?: boolean;
  showsTitles?: boolean;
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
  const { region, mapType = 'standard', places = [], lines = [], zoom = [9, 20], showsPosition = false, showsTitles = false, style } = properties;
  const drawer = useDrawer();
  const position = usePosition(showsPosition);
  return (
    <View style={[{ overflow: 'hidden', backgroundColor: '#f5eddc' }, style]}>
      {drawer && (
        <drawer.default
          tiles={fullAddress(setting(tiles[mapType])).replace('{language}', language.code)}
          region={region}
          zoom={zoom}
          places={places}
          lines={lines}
          position={position}
          showsTitles={showsTitles}
          names={{
            map: say(['Map', 'خريطة']),
            closer: say(['Zoom in', 'تكبير']),
            further: say(['Zoom out', 'تصغير']),
            position: say(['Your position', 'موقعك']),
          }}
          tapped={async at => properties.tapped?.(at)}
          placeTapped={async key => properties.placeTapped?.(key)}
          moved={async shown => properties.moved?.(shown)}
          dom={{ scrollEnabled: false, nestedScrollEnabled: true, style: { flex: 1 } }}
        />
      )}
    </View>
  );
});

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
        () => {},          // a map without the person's position serves as well
      );
    }
    return () => void (isShown = false);
  }, [isWanted]);
  return position;
}
