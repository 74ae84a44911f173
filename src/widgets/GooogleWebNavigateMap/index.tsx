import { useState } from 'react';
import { View } from 'react-native';
import { part, Text, WebFrame } from '../../kit';
import { openAddress } from '../../runtime/device/addresses';
import { phone } from '../../runtime/device/platform';
import { fullAddress } from '../../runtime/server/connection';
import { room } from '../map/room';
import { TraceBox, useTrace } from '../trace';
import { useStyles, type Style } from '../widget';

interface Properties {
  /** The page that is shown. */
  url: string;
  /** What an Android phone opens outside the app when the page leads on. */
  urlNavigate: string;
  errorMessage: string;
  debugMode?: boolean;
  style?: Style;
}
const defaults = {
  container: room,
  trace: {},
} as const;

/** A page with a map, normally the directions to a place. */
export const GooogleWebNavigateMap = part(function GooogleWebNavigateMap(properties: Properties) {
  const { url, urlNavigate, errorMessage } = properties;
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('GooogleWebNavigateMap', properties);
  const [hasFailed, fail] = useState(false);

  function mayOpen(address: string) {
    if (!address || phone !== 'android') return true;
    void openAddress(fullAddress(urlNavigate));
    return false;
  }
  function failed(reason: object) {
    trace.note(reason);
    fail(true);
  }
  return (
    <View style={styles.container}>
      {hasFailed ? (
        <Text role="alert" look="strong textCenter" text={errorMessage} />
      ) : (
        <WebFrame address={url} label={['Directions', 'الاتجاهات']} style={{ flex: 1 }} mayOpen={mayOpen} failed={failed} />
      )}
      <TraceBox of={trace} style={styles.trace} />
    </View>
  );
});
