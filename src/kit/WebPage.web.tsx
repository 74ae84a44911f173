import { useEffect, useRef, type CSSProperties } from 'react';
import { say } from '../runtime/language';
import { receiveLink, scheme } from '../runtime/device/links';
import { fullAddress } from '../runtime/server/connection';
import type { WebPageProps } from './WebPageProps';

/** Pages of other sites may do everything but lead the app itself away. */
const guest = 'allow-scripts allow-same-origin allow-forms allow-popups allow-downloads allow-modals';
const filling: CSSProperties = { border: 0, width: '100%', height: '100%', display: 'block' };

/** The page hands a link to the app back as a message: `parent.postMessage('cityservices://...', '*')`. */
export function WebPage({ address, html, label, isOnce, mayOpen, onLoad, toOtherApp, onError }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const source = address && fullAddress(address);
  const isOwn = !!source && new URL(source, location.href).origin === location.origin;

  useEffect(() => {
    const listen = ({ data, source: sender, origin }: MessageEvent) => {
      const isOurs =
        sender === frame.current?.contentWindow && [location.origin, source && new URL(source, location.href).origin].includes(origin);
      if (!isOurs || typeof data !== 'string') return;
      if (data.startsWith(`${scheme}:`)) void receiveLink(data);
      else toOtherApp?.(data);
    };
    addEventListener('message', listen);
    return () => removeEventListener('message', listen);
  }, [source]);

  // A frame tells nothing of a failure, so the page is asked for beside it; of another site only whether it is there.
  useEffect(() => {
    if (!source) return;
    const stop = new AbortController();
    const asked = isOwn && !isOnce ? source : new URL('/', new URL(source, location.href)).href;
    fetch(asked, { signal: stop.signal, mode: isOwn ? 'same-origin' : 'no-cors' }).then(
      ({ status, type }) => type !== 'opaque' && status >= 400 && onError({ status }),
      (error: Error) => stop.signal.aborted || onError({ message: error.message }),
    );
    return () => stop.abort();
  }, [source]);

  /** Pages of other sites follow their own links: a browser lets nobody look inside. */
  function arrived() {
    onLoad();
    frame.current?.contentDocument?.addEventListener('click', event => {
      const link = (event.target as Element).closest('a');
      if (link?.href && mayOpen && !mayOpen(link.href)) event.preventDefault();
    });
  }

  const common = { ref: frame, title: say(label), style: filling };
  return html === undefined ? (
    <iframe {...common} src={source} onLoad={arrived} sandbox={isOwn ? undefined : guest} allow="geolocation; payment" />
  ) : (
    <iframe {...common} srcDoc={html} onLoad={onLoad} sandbox="allow-popups" />
  );
}
