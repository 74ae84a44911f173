import { View } from 'react-native';
import { part, Text } from '../../kit';
import { column } from '../../theme';
import { CityMap, type MapType } from '../map/CityMap';
import { outlinesIn } from '../map/outlines';
import { TraceBox, useTrace } from '../trace';
import { useStyles, type Attribute, type Style } from '../widget';

interface Properties {
  /** Outlines as a text of coordinates. */
  polygon: Attribute;
  /** Whether the longitude comes first. */
  reverseMode: boolean;
  /** "#" and eight digits: red, green, blue and opacity. */
  strokeColor: string;
  provider: string;
  mapType: MapType;
  /** Stands in place of the map when there is no outline. */
  locationData: string;
  debugMode?: boolean;
  style?: Style;
}
const defaults = { container: { width: column.width - 30, height: column.height - 30, alignSelf: 'center' }, map: { flex: 1 }, trace: {} } as const;

/** Outlines on a map. */
export const QzMapPolygon = part(function QzMapPolygon(properties: Properties) {
  const { polygon, reverseMode, strokeColor, mapType, locationData } = properties;
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('QzMapPolygon', properties);
  const outlines = outlinesIn(polygon.value ?? '', reverseMode);
  const centre = outlines[0]?.[0];
  if (!centre) return <Text text={locationData} />;
  return (
    <View style={styles.container}>
      <CityMap
        region={{ ...centre, latitudeDelta: 0.0001, longitudeDelta: 0.0012 }}
        mapType={mapType}
        lines={outlines.map(points => ({ points, colour: strokeColor }))}
        style={styles.map}
      />
      <TraceBox of={trace} style={styles.trace} />
    </View>
  );
});
