import { useRef } from 'react';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';
import { openAddress } from '../runtime/device/addresses';
import { receiveLink, scheme } from '../runtime/device/links';
import { say } from '../runtime/language';
import { fullAddress } from '../runtime/server/connection';
import { look } from '../theme';
import type { WebFrameProps } from './WebFrameProps';

/** A page inside the app. A link to the app goes back to the app, one to another app leaves it. */
export function WebFrame({
  address = '',
  html,
  label,
  look: classes = '',
  style,
  mayOpen,
  loaded,
  toOtherApp = openAddress,
  failed,
}: WebFrameProps) {
  const isLoaded = useRef(false);

  function shouldOpen({ url, isTopFrame = true }: { url: string; isTopFrame?: boolean }) {
    if (!url || url.startsWith('about:') || !isTopFrame) return true;
    if (/^https?:/i.test(url)) return !isLoaded.current || !mayOpen || mayOpen(url);
    void (url.startsWith(`${scheme}:`) ? receiveLink(url) : toOtherApp(url));
    return false;
  }

  return (
    <View style={[look(`WebView ${classes}`).container, style]}>
      <WebView
        aria-label={say(label)}
        source={html === undefined ? { uri: fullAddress(address) } : { html }}
        javaScriptEnabled={html === undefined}
        originWhitelist={['*']}
        startInLoadingState
        scalesPageToFit={false}
        onShouldStartLoadWithRequest={shouldOpen}
        onLoad={loaded}
        onLoadEnd={() => void (isLoaded.current = true)}
        onError={({ nativeEvent: { description } }) => failed?.({ message: description })}
        onHttpError={({ nativeEvent: { statusCode } }) => failed?.({ status: statusCode })}
      />
    </View>
  );
}
