/*
 * Shows a web page with a spinner over it until it has loaded. An address that begins with a slash
 * is completed with the server's own, and others are used as they stand. A page that can't be
 * loaded and one answered with an HTTP error both end in failed, which receives the native event.
 */
import { ActivityIndicator, KeyboardAvoidingView, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { serverAddress } from '../../runtime/server/connection';
import { phone } from '../../runtime/device/platform';
import { maroon } from '../../theme';

interface Props {
  address: string;
  failed(reason: unknown): void;
}

/** The vote page in a view of its own, which shrinks while an iPhone's keyboard is up. */
export const VotePage = ({ address, failed }: Props) => (
  <KeyboardAvoidingView style={styles.page} behavior={phone === 'ios' ? 'height' : undefined}>
    <WebView
      source={{ uri: address.startsWith('/') ? serverAddress + address : address }}
      startInLoadingState
      renderLoading={() => <ActivityIndicator style={styles.loading} size="large" color={maroon} />}
      scalesPageToFit={false}
      onError={({ nativeEvent }) => failed(nativeEvent)}
      onHttpError={({ nativeEvent }) => failed(nativeEvent)}
    />
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ page: { flex: 1, width: '100%' }, loading: { ...StyleSheet.absoluteFill } });
