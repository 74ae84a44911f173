/*
 * Draws outlines, parsed from a text property, on a city map whose region is computed from them.
 * There are no markers and nothing to tap; without any outline, a text takes the map's place.
 */
import { View } from 'react-native';
import { part } from '../../kit';
import { CityMap } from '../map/CityMap';
import { NoMap } from '../map/NoMap';
import { defaults, regionShowing, type Outlined } from '../map/outlined';
import { outlinesIn } from '../map/outlines';
import { TraceBox, useTrace } from '../trace';
import { useStyles } from '../widget';

/** Outlines on a map. */
export const QzMapPolygon = part(function QzMapPolygon(properties: Outlined) {
  const { polygon, reverseMode, strokeColor, mapType, locationData } = properties;
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('QzMapPolygon', properties);
  // A missing value is read as empty text, so it needs no case of its own.
  const outlines = outlinesIn(polygon.value ?? '', reverseMode);
  // Comes after all the hooks, which must run in every render, and before regionShowing, which is
  // thus never given an empty list here.
  if (!outlines.length) return <NoMap text={locationData} />;
  return (
    <View style={styles.container}>
      <CityMap
        region={regionShowing(outlines)}
        mapType={mapType}
        lines={outlines.map(points => ({ points, colour: strokeColor }))}
        style={styles.map}
      />
      <TraceBox of={trace} style={styles.trace} />
    </View>
  );
});
