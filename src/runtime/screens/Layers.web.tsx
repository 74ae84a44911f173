import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { focusOn } from './focus';
import type { Screen } from './stack';

interface Props {
  screens: Screen[];
  top?: Screen;
  draw: (screen: Screen) => ReactNode;
}

export const Layers = ({ screens, top, draw }: Props) => (
  <View style={styles.fill}>
    {screens.map(screen => (
      <Layer key={screen.no} isTop={screen === top}>
        {draw(screen)}
      </Layer>
    ))}
  </View>
);

function Layer({ isTop, children }: { isTop: boolean; children: ReactNode }) {
  const layer = useRef<View>(null);
  const left = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const element = layer.current as unknown as HTMLElement;
    element.inert = !isTop;
    if (!isTop) return;
    const isFirst = document.activeElement === document.body && !element.previousElementSibling;
    if (!isFirst) focusOn(left.current?.isConnected ? left.current : element);
    return () => {
      const active = document.activeElement as HTMLElement | null;
      if (active && element.contains(active)) left.current = active;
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
