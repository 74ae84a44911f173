import { View } from 'react-native';
import { part, Text } from '../../kit';
import { column } from '../../theme';
import { CityMap, type MapType } from '../map/CityMap';
import { useDestination } from '../map/destination';
import { outlinesIn, pointsIn } from '../map/outlines';
import { TraceBox, useTrace } from '../trace';
import { useStyles, type Action, type Attribute, type Picture, type Style } from '../widget';
import { useMarkup } from './markup';

interface Properties {
  /** Outlines as a text of coordinates. */
  polygon: Attribute;
  /** Points, each with a marker; the first one is the map's centre. */
  initialMarker: Attribute;
  /** The titles of the markers, in their order. */
  markerTitle?: Attribute;
  /** Whether the longitude comes first. */
  reverseMode: boolean;
  destinationLatitude?: Attribute;
  destinationLongitude?: Attribute;
  onClick?: Action;
  /** The markers' background, on which the title is written. */
  imageURL?: Picture;
  /** "#" and eight digits: red, green, blue and opacity. */
  strokeColor: string;
  provider: string;
  mapType: MapType;
  serviceEmptyRecord: string;
  /** Stands in place of the map when there is no outline or no marker. */
  locationData: string;
  debugMode?: boolean;
  style?: Style;
}
const defaults = { container: { width: column.width - 30, height: column.height - 30, alignSelf: 'center' }, map: { flex: 1 }, trace: {} } as const;

/** Plots and titled markers on a map; a tap chooses a point. */
export const QzMapPlotting = part(function QzMapPlotting(properties: Properties) {
  const { polygon, initialMarker, markerTitle, reverseMode, imageURL, strokeColor, mapType, locationData } = properties;
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('QzMapPlotting', properties);
  const choose = useDestination(properties, trace);
  const picture = useMarkup(imageURL);

  const outlines = outlinesIn(polygon.value ?? '', reverseMode);
  const titles = markerTitle?.value?.split(';') ?? [];
  const markers = pointsIn(initialMarker.value ?? '', reverseMode)
    .flatMap((point, index) => (point ? [{ ...point, key: String(index), title: titles[index], drawing: { picture, width: 177, height: 76 } }] : []));
  const centre = markers[0] ?? outlines[0]?.[0];
  const isThere = polygon.status === 'available' && initialMarker.status === 'available';
  if (!isThere || !centre) return <Text text={locationData} />;
  return (
    <View style={styles.container}>
      <CityMap
        region={{ latitude: centre.latitude, longitude: centre.longitude, latitudeDelta: 0.0001, longitudeDelta: 0.0012 }}
        mapType={mapType}
        lines={outlines.map(points => ({ points, colour: strokeColor }))}
        places={markers}
        tapped={choose}
        placeTapped={key => choose(markers.find(marker => marker.key === key)!)}
        style={styles.map}
      />
      <TraceBox of={trace} style={styles.trace} />
    </View>
  );
});
