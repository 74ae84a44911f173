import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, Text, View } from 'react-native';
import { Button, part, WebFrame } from '../../kit';
import { clock, type Pair } from '../../runtime';
import { openAddress } from '../../runtime/device/addresses';
import { phoneOS } from '../../runtime/device/platform';
import { look, percentOfHeight } from '../../theme';
import { space } from '../../theme/scale';
import { TraceBox, useTrace } from '../trace';
import { useStyles, type Attribute, type Style } from '../widget';
import { voteAddress } from './voteAddress';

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
  container: { flex: 1, width: '100%', minHeight: percentOfHeight(65) },
  outside: { paddingHorizontal: space.l, paddingTop: space.s },
  errorText: { fontWeight: 'bold', color: '#000000', textAlign: 'center' },
  debugBox: {},
} as const;

const name: Pair = ['Happiness Meter', 'مؤشر السعادة'];
const filling = { flex: 1, height: '100%' } as const;

/** The government's vote page, for an anonymous person. */
export const HappinessMeterPluggableWidget = part(function HappinessMeterPluggableWidget(properties: Properties) {
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('HappinessMeterPluggableWidget', properties);
  const [address, setAddress] = useState<string>();
  const [hasFailed, setFailed] = useState(false);
  const fail = (reason: unknown) => {
    trace.note(reason);
    setFailed(true);
  };

  const { status, value: base } = properties.happinessMeterUrl;
  function sign() {
    const applicationURL = phoneOS === 'ios' ? properties.applicationURLIOS : properties.applicationURL;
    const vote = { ...properties, applicationURL, happinessMeterUrl: base ?? '', secretKey: properties.secretKey.value ?? '' };
    return voteAddress({ ...vote, platform: phoneOS === 'ios' ? 'IOS' : 'ANDROID' }, clock.now());
  }
  const begin = () => sign().then(setAddress, fail);
  // Signed once for each opening and language: another address would load the page anew and lose what the person has chosen.
  useEffect(() => {
    if (base) void begin();
  }, [base, properties.appLanguage]);

  return (
    <KeyboardAvoidingView style={styles.container} behavior={phoneOS === 'ios' ? 'height' : undefined}>
      {/* The page may refuse to be shown inside the app. An address is good for one time, so this one is new. */}
      {base && (
        <View style={styles.outside}>
          <Button
            look="btnSecondary"
            icon="external-link"
            text={['Open outside the app', 'فتح خارج التطبيق']}
            run={async () => openAddress(await sign())}
          />
        </View>
      )}
      {trace.isOn && address && <Text>URI: {decodeURI(address)} </Text>}
      {hasFailed || status !== 'available' ? (
        <Text role="alert" style={[look('Text').text, styles.errorText]}>
          {properties.errorMessage}
        </Text>
      ) : (
        <WebFrame address={address} isOnce label={name} style={filling} onError={reason => trace.note(reason)} onRetry={begin} />
      )}
      <TraceBox of={trace} style={styles.debugBox} />
    </KeyboardAvoidingView>
  );
});
