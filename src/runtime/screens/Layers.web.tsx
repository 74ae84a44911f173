import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { focusOn, placeNow, type Place } from './focus';
import type { LayersProps } from './Layers';
import { guardLastPress } from './press';

export const Layers = ({ screens, top, draw }: LayersProps) => (
  <View style={styles.fill}>
    {screens.map(screen => (
      <Layer key={screen.no} isTop={screen === top}>
        {draw(screen)}
      </Layer>
    ))}
  </View>
);

/** The page that the browser has just opened is read from its beginning without the app's help. */
let isFirst = true;

function Layer({ isTop, children }: { isTop: boolean; children: ReactNode }) {
  const layer = useRef<View>(null);
  const left = useRef<Place>(undefined);
  useLayoutEffect(() => {
    const element = layer.current as unknown as HTMLElement;
    element.inert = !isTop;
    if (!isTop) return;
    if (!isFirst) focusOn(element, left.current);
    guardLastPress();
    isFirst = false;
    return () => {
      const place = placeNow();
      if (place.includes(element)) left.current = place;
    };
  }, [isTop]);
  return (
    <View ref={layer} tabIndex={-1} style={[StyleSheet.absoluteFill, styles.layer, !isTop && styles.beneath]}>
      {children}
    </View>
  );
}

// The browser keeps what it has worked out for a screen beneath, where it can.
const hidden = 'contentVisibility' in document.body.style ? { contentVisibility: 'hidden' } : { visibility: 'hidden' };
const styles = StyleSheet.create({
  fill: { flex: 1 },
  layer: { outlineStyle: 'none' } as object,
  beneath: hidden as object,
});
