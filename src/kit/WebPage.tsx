import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import { openAddress } from '../runtime/device/addresses';
import { receiveLink, scheme } from '../runtime/device/links';
import { say } from '../runtime/language';
import { fullAddress } from '../runtime/server/connection';
import type { WebPageProps } from './WebPageProps';

/** A link to the app goes back to the app, one to another app leaves it. */
export function WebPage({ address = '', html, label, mayOpen, onLoad, toOtherApp = openAddress, onError }: WebPageProps) {
  const isLoaded = useRef(false);

  function shouldOpen({ url, isTopFrame = true }: { url: string; isTopFrame?: boolean }) {
    if (!url || url.startsWith('about:') || !isTopFrame) return true;
    if (/^https?:/i.test(url)) return !isLoaded.current || !mayOpen || mayOpen(url);
    void (url.startsWith(`${scheme}:`) ? receiveLink(url) : toOtherApp(url));
    return false;
  }

  /** Whoever does something on a page, such as signing in with a wrong password, is refused by the page itself. */
  function refused(status: number) {
    if (!isLoaded.current || status >= 500) onError({ status });
  }

  return (
    <WebView
      aria-label={say(label)}
      source={html === undefined ? { uri: fullAddress(address) } : { html }}
      javaScriptEnabled={html === undefined}
      originWhitelist={['*']}
      scalesPageToFit={false}
      onShouldStartLoadWithRequest={shouldOpen}
      onLoad={onLoad}
      onLoadEnd={() => void (isLoaded.current = true)}
      onError={({ nativeEvent: { description } }) => onError({ message: description })}
      onHttpError={({ nativeEvent: { statusCode } }) => refused(statusCode)}
    />
  );
}
