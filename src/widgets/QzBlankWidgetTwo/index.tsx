/*
 * Lets a person pick a location by moving the map under a fixed pin. The starting centre comes
 * from the two attributes; when they give no coordinate, a notice stands in place of the map. Each
 * move reports the new centre to `moved`, which checks it and hands it to `store` together with
 * the current properties. The confirm button stands below in both cases.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { part } from '../../kit';
import { say, type Pair } from '../../runtime';
import { column, percentOfHeight } from '../../theme';
import { CityMap, type MapType } from '../map/CityMap';
import { NoMap } from '../map/NoMap';
import { CentrePin, ConfirmButton, noLocation, store } from '../map/picking';
import { coordinate, isOnEarth, regionAround, type Coordinate } from '../map/region';
import { tell, useStyles, type Action, type Attribute, type Picture, type Style } from '../widget';

interface Properties {
  /** The picked location, in decimal degrees. */
  latitude: Attribute;
  longitude: Attribute;
  /** The pin in the middle of the map. */
  imageURL?: Picture;
  /** The confirm button's caption; there is none without it or without an action. */
  btnText?: string;
  onClick?: Action;
  provider: string;
  mapType: MapType;
  /** Marks the centre that was stored last. */
  debugMode?: boolean;
  style?: Style;
}
const defaults = {
  container: { width: '100%', flexShrink: 1 },
  mapArea: {
    width: column.width - 50,
    maxWidth: '100%',
    height: percentOfHeight(50),
    flexShrink: 1,
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: 15,
  },
  map: { flex: 1 },
} as const;
/**
 * Told both for a centre that is not on Earth and while the latitude attribute is not available.
 */
const invalid: Pair = ['Invalid Location, Try Again', 'موقع غير صالح، حاول مرة أخرى'];

/** Drag the map until the pin stands on the wanted place. */
export const QzBlankWidgetTwo = part(function QzBlankWidgetTwo(properties: Properties) {
  const { latitude, longitude, imageURL, btnText, onClick, mapType, debugMode } = properties;
  const styles = useStyles(defaults, properties.style);
  const centre = coordinate(latitude.value, longitude.value);
  // Takes the centre of the first render only; later changes of the attributes don't reach it. It
  // feeds nothing but the debug marker.
  const [stored, keep] = useState(centre);
  // Renewed on every render, so a `moved` that the map kept from an earlier render still checks
  // and writes the current attributes.
  const newest = useRef(properties);
  newest.current = properties;

  function moved(shown: Coordinate) {
    // Nothing is stored here, so the last accepted location remains while the map stays where it
    // was dragged.
    if (newest.current.latitude.status !== 'available' || !isOnEarth(shown)) return tell(say(invalid));
    store(shown, newest.current);
    // Copies just the two fields, so nothing else the map reports ends up in the marker's place.
    if (debugMode) keep({ latitude: shown.latitude, longitude: shown.longitude });
  }
  return (
    <View style={styles.container}>
      {centre ? (
        <View style={styles.mapArea}>
          <CityMap
            region={regionAround(centre, 0.025)}
            mapType={mapType}
            places={debugMode && stored ? [{ ...stored, key: 'stored' }] : []}
            moved={moved}
            style={styles.map}
          />
          <CentrePin picture={imageURL} />
        </View>
      ) : (
        <NoMap text={noLocation} />
      )}
      <ConfirmButton text={btnText} action={onClick} />
    </View>
  );
});
