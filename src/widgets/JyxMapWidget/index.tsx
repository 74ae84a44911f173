import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { hereInCity } from '../../common/location';
import { part } from '../../kit';
import { CityMap, type MapType } from '../map/CityMap';
import { NoMap } from '../map/NoMap';
import { CentrePin, ConfirmButton, noLocation, store } from '../map/picking';
import { coordinate, regionAround, type Coordinate, type Region } from '../map/region';
import { room } from '../map/room';
import { useStyles, type Action, type Attribute, type Picture, type Style } from '../widget';
import { MapTypeToggle } from './MapTypeToggle';
import { PlaceSearch } from './PlaceSearch';

interface Properties {
  /** The picked location, in decimal degrees. */
  latitude: Attribute;
  longitude: Attribute;
  /** Of the places service. */
  ApiKey: Attribute;
  /** "en" for English captions and search results. */
  mapLanguage: string;
  /** The pin in the middle of the map. */
  imageURL?: Picture;
  /** The confirm button's caption; there is none without it or without an action. */
  btnText?: string;
  onClick?: Action;
  provider?: string;
  mapType?: MapType;
  /** The location was picked before: the map stays there. */
  isPicked?: boolean;
  /** Marks the centre. */
  debugMode?: boolean;
  style?: Style;
}
const defaults = {
  container: room,
  mapArea: { flex: 1 },
  map: { flex: 1 },
} as const;
const patience = 10_000;

/** A person's location, picked by moving the map beneath a pin, by searching, or from the phone. */
export const JyxMapWidget = part(function JyxMapWidget(properties: Properties) {
  const { latitude, longitude, ApiKey, imageURL, btnText, onClick, debugMode } = properties;
  const styles = useStyles(defaults, properties.style);
  const [language] = useState<'en' | 'ar'>(properties.mapLanguage === 'en' ? 'en' : 'ar');
  const [mapType, choose] = useState<MapType>('standard');
  const held = coordinate(latitude.value, longitude.value);
  const [current, move] = useState<Region | undefined>(
    held && (properties.isPicked ? regionAround(held, 0.0052) : { ...held, latitudeDelta: 0.09, longitudeDelta: 0.02 }),
  );
  const newest = useRef(properties);
  newest.current = properties;

  const isPicked = useRef(properties.isPicked);
  useEffect(() => {
    let isShown = true;
    hereInCity(patience).then(
      ({ here: { Latitude, Longitude } }) =>
        isShown && !isPicked.current && goTo({ latitude: Latitude!.toNumber(), longitude: Longitude!.toNumber() }, 0.00522),
      () => {}, // the map stays where the attributes say
    );
    return () => void (isShown = false);
  }, []);

  function moved(region: Region) {
    isPicked.current = true;
    store(region, newest.current);
    move(region);
  }
  const goTo = (at: Coordinate, span: number) => moved(regionAround(at, span));
  const shown = current ?? (held && regionAround(held, 0.0052));
  return (
    <View style={styles.container}>
      {held && shown ? (
        <View style={styles.mapArea}>
          <CityMap
            region={shown}
            mapType={mapType}
            zoom={[10, 18]}
            showsPosition
            places={debugMode ? [{ ...shown, key: 'centre', draggable: true }] : []}
            moved={moved}
            style={styles.map}
          />
          <CentrePin picture={imageURL} />
          <MapTypeToggle language={language} chosen={mapType} choose={choose} />
          <PlaceSearch service={{ key: ApiKey.value ?? '', language }} found={at => goTo(at, 0.0052)} />
        </View>
      ) : (
        <NoMap text={noLocation} />
      )}
      <ConfirmButton text={btnText} action={onClick} />
    </View>
  );
});
