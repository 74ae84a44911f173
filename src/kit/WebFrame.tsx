import { useEffect, useReducer, useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { isWebPage } from '../runtime/device/addresses';
import { look } from '../theme';
import { Button } from './Button';
import { Container } from './Container';
import { Failed } from './EmptyState';
import { ProgressBox } from './ProgressBox';
import { Scroll } from './Scroll';
import { WebPage } from './WebPage';
import type { WebPageProps } from './WebPageProps';

interface Props extends Omit<WebPageProps, 'onLoad' | 'onError'>, Partial<Pick<WebPageProps, 'onLoad' | 'onError'>> {
  look?: string;
  style?: StyleProp<ViewStyle>;
  /** What has to happen before the page is asked for again. */
  onRetry?(): unknown;
}

/** A page inside the app. It says that it is on its way, and when it doesn't come, it can be asked for again. */
export function WebFrame({ onRetry, ...page }: Props) {
  const [attempt, begin] = useReducer((count: number) => count + 1, 1);
  const retry = async () => {
    await onRetry?.();
    begin();
  };
  return <Attempt key={`${attempt} ${page.address}`} {...page} onRetry={retry} />;
}

function Attempt({ look: classes = '', style, onLoad, onError, onRetry, ...page }: Props & { onRetry(): unknown }) {
  const { address, html } = page;
  const isNone = address !== undefined && !isWebPage(address);
  const [state, setState] = useState<'coming' | 'there' | 'away'>(isNone ? 'away' : 'coming');
  const arrived = () => {
    setState(before => (before === 'coming' ? 'there' : before));
    onLoad?.();
  };
  const fail: WebPageProps['onError'] = reason => {
    setState('away');
    onError?.(reason);
  };
  return (
    <View style={[look(`WebView ${classes}`).container, style]}>
      {state !== 'away' && (address ?? html) !== undefined && <WebPage {...page} onLoad={arrived} onError={fail} />}
      {state === 'coming' && <Loading onRetry={onRetry} />}
      {state === 'away' && (
        <Scroll>
          <Container look="frameAway">
            <Failed onRetry={onRetry} />
          </Container>
        </Scroll>
      )}
    </View>
  );
}

/** When a person wonders, and when they would rather begin anew. */
const patience = [300, 10_000];

/** Lies over the page without holding it: it can be of use before all of it has arrived, so the button keeps to its foot. */
function Loading({ onRetry }: { onRetry(): unknown }) {
  const [moments, pass] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const timers = patience.map(time => setTimeout(pass, time));
    return () => timers.forEach(timer => clearTimeout(timer));
  }, []);
  if (!moments) return null;
  return (
    <View style={look('overlay overlayOpen').container}>
      <View style={{ pointerEvents: 'none' }}>
        <ProgressBox text={['Loading...', 'جار التحميل...']} />
      </View>
      {moments > 1 && <Button look="btnSecondary frameAgain" text={['Try again', 'حاول مرة أخرى']} run={onRetry} />}
    </View>
  );
}
