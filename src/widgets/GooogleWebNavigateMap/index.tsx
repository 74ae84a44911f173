import { View } from 'react-native';
import { part, WebFrame } from '../../kit';
import { openAddress } from '../../runtime/device/addresses';
import { phoneOS } from '../../runtime/device/platform';
import { fullAddress } from '../../runtime/server/connection';
import { room } from '../map/room';
import { TraceBox, useTrace } from '../trace';
import { useStyles, type Style } from '../widget';

interface Properties {
  /** The page that is shown. */
  url: string;
  /** What an Android phone opens outside the app when the page leads on. */
  urlNavigate: string;
  debugMode?: boolean;
  style?: Style;
}
const defaults = {
  container: room,
  trace: {},
} as const;

/** A page with a map, normally the directions to a place. */
export const GooogleWebNavigateMap = part(function GooogleWebNavigateMap(properties: Properties) {
  const { url, urlNavigate } = properties;
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('GooogleWebNavigateMap', properties);

  function mayOpen(address: string) {
    if (!address || phoneOS !== 'android') return true;
    void openAddress(fullAddress(urlNavigate));
    return false;
  }
  return (
    <View style={styles.container}>
      <WebFrame
        address={url}
        label={['Directions', 'الاتجاهات']}
        style={{ flex: 1 }}
        mayOpen={mayOpen}
        onError={reason => trace.note(reason)}
      />
      <TraceBox of={trace} style={styles.trace} />
    </View>
  );
});
