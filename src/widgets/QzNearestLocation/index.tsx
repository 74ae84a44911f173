/*
 * Searches for places through the given address and shows them on a map around the centre, where a
 * tap on one hands it to the chosen destination. An effect runs the search when the widget appears
 * and again whenever the count of tries goes up. A run ends with places or with a fault, and the
 * view follows from that: a loader while there is neither, the map once there are places, a text
 * with a button after a fault. Without a centre the text for a missing location is shown, whatever
 * the search brings.
 */
import { useEffect, useReducer, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { Button, part } from '../../kit';
import { jsonAt } from '../../runtime/server/outside';
import { maroon } from '../../theme';
import { CityMap, type MapType } from '../map/CityMap';
import { useDestination, type Destination } from '../map/destination';
import type { Place } from '../map/marker';
import { NoMap } from '../map/NoMap';
import { coordinate, regionAround } from '../map/region';
import { room } from '../map/room';
import { TraceBox, useTrace } from '../trace';
import { tell, useStyles, type Attribute, type Style } from '../widget';

interface Properties extends Destination {
  /** The whole address of a search for places nearby. */
  googleApiURL: string;
  /** The centre of the map. */
  latitude: Attribute;
  longitude: Attribute;
  provider: string;
  mapType: MapType;
  serviceError: string;
  /** Stands in place of the map when the centre is missing. */
  locationData: string;
  debugMode?: boolean;
  style?: Style;
}
const defaults = {
  container: room,
  map: { flex: 1 },
  loader: { flex: 1, justifyContent: 'center' },
  trace: {},
} as const;
/**
 * In milliseconds, and only before the first search; a repeated one starts without waiting.
 */
const delay = 2000;

interface Result {
  formatted_address?: string;
  geometry: { location: { lat: number; lng: number } };
}
/**
 * The index serves as key, so keys are unique within one answer, and a tapped key leads back to
 * its place. A result without a geometry throws here, which the search turns into a service error.
 */
const placeOf = ({ formatted_address, geometry: { location } }: Result, index: number): Place => ({
  key: String(index),
  title: formatted_address,
  latitude: location.lat,
  longitude: location.lng,
});

/** The places around a person, of which one is chosen. */
export const QzNearestLocation = part(function QzNearestLocation(properties: Properties) {
  const { googleApiURL, latitude, longitude, mapType, locationData } = properties;
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('QzNearestLocation', properties);
  const choose = useDestination(properties, trace);
  // The new count is what makes the effect below run again; its value matters only in being zero
  // or not.
  const [tries, tryAgain] = useReducer((count: number) => count + 1, 0);
  const [places, show] = useState<Place[]>([]);
  /** Why there are none. */
  const [fault, setFault] = useState<'serviceError' | 'serviceEmptyRecord'>();

  useEffect(() => {
    // Belongs to this one run. The cleanup sets it to false, so an answer that arrives after the
    // widget has gone or another try has begun changes nothing.
    let isShown = true;
    // The fault is also the name of the property that holds its text, so one value picks both the
    // short message and the text that stays.
    const fail = (fault: 'serviceError' | 'serviceEmptyRecord') => {
      setFault(fault);
      tell(properties[fault]);
    };
    // Brings the loader back in place of the fault while another try runs.
    setFault(undefined);
    async function search() {
      try {
        const answer = await jsonAt(googleApiURL);
        // The cast checks nothing. An answer without a list throws and ends as `serviceError`,
        // while an empty list is a valid answer and ends as `serviceEmptyRecord`.
        const found = (answer.results as Result[]).map(placeOf);
        if (!isShown) return;
        trace.note(answer);
        if (found.length) show(found);
        else fail('serviceEmptyRecord');
      } catch (error) {
        if (!isShown) return;
        trace.note(error);
        fail('serviceError');
      }
    }
    // With `tries` at 0 the search begins after 2000 ms, with 1 or more at once. Leaving earlier
    // clears the timer, and nothing is asked.
    const timer = setTimeout(search, tries ? 0 : delay);
    return () => {
      isShown = false;
      clearTimeout(timer);
    };
  }, [tries]);

  const centre = coordinate(latitude.value, longitude.value);
  return (
    <View style={styles.container}>
      {!centre && <NoMap text={locationData} />}
      {centre && places.length > 0 && (
        <CityMap
          region={regionAround(centre, 0.0922)}
          mapType={mapType}
          places={places}
          showsPosition
          showsTitles
          placeTapped={key => choose(places.find(place => place.key === key)!)}
          style={styles.map}
        />
      )}
      {centre && places.length === 0 && !fault && <ActivityIndicator size="large" color={maroon} style={styles.loader} />}
      {centre && fault && (
        <NoMap text={properties[fault] ?? ''}>
          <Button look="btnSecondary" text={['Try again', 'حاول مرة أخرى']} run={tryAgain} />
        </NoMap>
      )}
      <TraceBox of={trace} style={styles.trace} />
    </View>
  );
});
