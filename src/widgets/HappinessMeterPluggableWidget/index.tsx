import { useEffect, useState } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';
import { clock } from '../../runtime';
import { phone } from '../../runtime/device/platform';
import { look, maroon } from '../../theme';
import { TraceBox, useStyles, useTrace, widget, type Attribute, type Style } from '../widget';
import { voteAddress } from './voteAddress';
import { VotePage } from './VotePage';

interface Properties {
  /** The vote page's address, which ends where the query begins. */
  happinessMeterUrl: Attribute;
  secretKey: Attribute;
  serviceProvider: string;
  clientID: string;
  applicationID: string;
  /** The app's pages in the two stores. */
  applicationURL: string;
  applicationURLIOS: string;
  appLanguage: string;
  themeColor: string;
  /** Stands in place of a page that can't be shown. */
  errorMessage: string;
  debugMode?: boolean;
  style?: Style;
}
const defaults = {
  container: { flex: 1, width: '100%', minHeight: 420 },
  errorText: { fontWeight: 'bold', color: '#000000', textAlign: 'center' },
  debugBox: {},
} as const;

/** The government's vote page, for an anonymous person. */
export const HappinessMeterPluggableWidget = widget(function HappinessMeterPluggableWidget(properties: Properties) {
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('HappinessMeterPluggableWidget', properties);
  const [address, setAddress] = useState<string>();
  const [hasFailed, setFailed] = useState(false);
  const fail = (reason: unknown) => {
    trace.note(reason);
    setFailed(true);
  };

  // Signed once for each opening: another address would load the page anew and lose what the person has chosen.
  const { status, value: base } = properties.happinessMeterUrl;
  useEffect(() => {
    if (!base) return;
    const applicationURL = phone === 'ios' ? properties.applicationURLIOS : properties.applicationURL;
    const vote = { ...properties, applicationURL, happinessMeterUrl: base, secretKey: properties.secretKey.value ?? '' };
    voteAddress({ ...vote, platform: phone === 'ios' ? 'IOS' : 'ANDROID' }, clock.now()).then(setAddress, fail);
  }, [base]);

  return (
    <View style={styles.container}>
      {trace.isOn && address && <Text>URI: {decodeURI(address)} </Text>}
      {hasFailed || status !== 'available' ? (
        <Text role="alert" style={[look('Text').text, styles.errorText]}>
          {properties.errorMessage}
        </Text>
      ) : address ? (
        <VotePage address={address} failed={fail} />
      ) : (
        <ActivityIndicator size="large" color={maroon} />
      )}
      <TraceBox of={trace} style={styles.debugBox} />
    </View>
  );
});
