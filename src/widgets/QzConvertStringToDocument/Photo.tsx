/*
 * Draws a base64 PNG through the magnifier, which counts as ready once there is data. The enlarged
 * picture sits in two nested scroll views, the outer for sideways and the inner for vertical
 * movement, because it outgrows its box both ways.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';
import { Image } from '../../kit';
import { Magnifier } from './Magnifier';

/** A picture that fits its box, until somebody looks closer. */
export const Photo = ({ data, style }: { data?: string; style: ViewStyle }) => (
  <Magnifier isReady={!!data} style={style}>
    {zoom => data && <Enlarged address={`data:image/png;base64,${data}`} zoom={zoom} />}
  </Magnifier>
);

function Enlarged({ address, zoom }: { address: string; zoom: number }) {
  // Zero until the first layout reports the real box, so the picture has no size before that.
  const [box, measure] = useState({ width: 0, height: 0 });
  const [across, down] = [useRef<ScrollView>(null), useRef<ScrollView>(null)];
  const size = { width: box.width * zoom, height: box.height * zoom };
  // Each zoom brings the middle back into view: a box of 300 by 400 at zoom 2 holds 600 by 800 and
  // scrolls to 150 and 200. It must follow the render, when the content has its new size.
  useEffect(() => {
    across.current?.scrollTo({ x: (size.width - box.width) / 2, animated: false });
    down.current?.scrollTo({ y: (size.height - box.height) / 2, animated: false });
  }, [zoom]);
  return (
    <ScrollView ref={across} horizontal style={{ flex: 1 }} onLayout={({ nativeEvent }) => measure(nativeEvent.layout)}>
      <ScrollView ref={down} nestedScrollEnabled style={{ width: size.width, height: box.height }}>
        <Image source={address} style={{ ...size, resizeMode: 'contain' }} />
      </ScrollView>
    </ScrollView>
  );
}
