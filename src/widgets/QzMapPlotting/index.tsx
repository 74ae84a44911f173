import { View } from 'react-native';
import { part } from '../../kit';
import { CityMap } from '../map/CityMap';
import { useDestination, type Destination } from '../map/destination';
import { NoMap } from '../map/NoMap';
import { defaults, regionShowing, type Outlined } from '../map/outlined';
import { outlinesIn, pointsIn } from '../map/outlines';
import { TraceBox, useTrace } from '../trace';
import { useStyles, type Attribute, type Picture } from '../widget';
import { useMarkup } from './markup';

interface Properties extends Outlined, Destination {
  /** Points, each with a marker; the first one is the map's centre. */
  initialMarker: Attribute;
  /** The titles of the markers, in their order. */
  markerTitle?: Attribute;
  /** The markers' background, on which the title is written. Without a title there is a pin. */
  imageURL?: Picture;
}
const plate = { width: 177, height: 76 };

/** Plots and titled markers on a map; a tap chooses a point. */
export const QzMapPlotting = part(function QzMapPlotting(properties: Properties) {
  const { polygon, initialMarker, markerTitle, reverseMode, imageURL, strokeColor, mapType, locationData } = properties;
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('QzMapPlotting', properties);
  const choose = useDestination(properties, trace);
  const picture = useMarkup(imageURL);

  const outlines = outlinesIn(polygon.value ?? '', reverseMode);
  const titles = markerTitle?.value?.split(';') ?? [];
  const markers = pointsIn(initialMarker.value ?? '', reverseMode).flatMap((point, index) =>
    point ? [{ ...point, key: String(index), title: titles[index], drawing: titles[index] ? { picture, ...plate } : undefined }] : [],
  );
  const centre = markers[0] ?? outlines[0]?.[0];
  const isThere = polygon.status === 'available' && initialMarker.status === 'available';
  if (!isThere || !centre) return <NoMap text={locationData} />;
  return (
    <View style={styles.container}>
      <CityMap
        region={regionShowing(outlines, centre)}
        mapType={mapType}
        lines={outlines.map(points => ({ points, colour: strokeColor }))}
        places={markers}
        chosen={markers[0]?.key}
        tapped={choose}
        placeTapped={key => choose(markers.find(marker => marker.key === key)!)}
        style={styles.map}
      />
      <TraceBox of={trace} style={styles.trace} />
    </View>
  );
});
