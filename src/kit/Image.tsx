/*
 * Shows either a picture of the app by its name or a picture from an address, styled by the theme
 * and the caller. Image splits the styles into a fit and a box and hands both on. Drawing waits
 * for svg text and fits it into the box; Photo follows an ImageFile from loading to shown or
 * failed. Where the look has a container, the result is wrapped in it.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import type { Pair } from '../runtime/language';
import { look } from '../theme/look';
import { pictures, type PictureName } from '../theme/pictures';
import { useDrawings } from './ImageDrawings';
import { ImageFile } from './ImageFile';
import { isDrawing, type Fit } from './ImageFit';
import { imageLabel } from './ImageLabel';
import { Box } from './plain';
import { Svg } from './Svg';

interface Props {
  /** A picture of the app. */
  name?: PictureName;
  /** Or the address of a picture from the server or the device. */
  source?: string;
  look?: string;
  style?: StyleProp<ImageStyle>;
  label?: Pair | string;
  /** Hears of an address that gives no picture. */
  onError?(reason: unknown): void;
}

export const Image = observer(function Image({ name, source, look: classes = '', style, label, onError }: Props) {
  const { container, image, settings } = look(`Image ${classes}`);
  // The caller's style comes last and so wins over the look. resizeMode says how to fill the box
  // and isn't passed on as part of it.
  const { resizeMode, ...box } = StyleSheet.flatten([image, style]) as ImageStyle;
  const fit = (resizeMode ?? settings.resizeMode) as Fit;
  const picture = name ? (
    <Drawing name={name} fit={fit} box={box as ViewStyle} label={label} />
  ) : (
    <Photo key={source} address={source} fit={fit} box={box as ViewStyle} label={label} onError={onError} />
  );
  return container ? <Box style={container}>{picture}</Box> : picture;
});

interface Boxed {
  fit: Fit;
  box: ViewStyle;
  label: Props['label'];
}

// A drawing is never pulled out of shape.
const shapes = { cover: 'xMidYMid slice', stretch: 'xMidYMid slice', contain: 'xMidYMid meet', center: 'xMidYMid meet' };

/** Without a given size it takes the one that it was drawn in; with one side given, the other follows. */
function ownSize(box: ViewStyle, width: number, height: number): ViewStyle {
  if (box.width === undefined && box.height === undefined) return { width, height, maxWidth: '100%' };
  // A drawing of 200 by 100 in a box 50 wide becomes 50 * 100 / 200 = 25 high.
  if (typeof box.width === 'number') return { height: (box.width * height) / width };
  if (typeof box.height === 'number') return { width: (box.height * width) / height };
  // A side such as '50%' can't be reckoned with here, so the layout works out the other from the
  // ratio.
  return { aspectRatio: width / height };
}

function Drawing({ name, fit, box, label }: Boxed & { name: PictureName }) {
  const drawing = useDrawings(pictures[name])?.[name];
  if (!drawing) return <Box style={box} />;
  // The viewBox must begin with 0 0 and go on with two whole numbers: without a match exec gives
  // null, and this line throws.
  const [width, height] = /viewBox="0 0 (\d+) (\d+)"/.exec(drawing)!.slice(1).map(Number) as [number, number];
  // A drawing with its own preserveAspectRatio keeps it; the same attribute twice would be invalid
  // XML.
  const shape = drawing.includes('preserveAspectRatio') ? '' : `preserveAspectRatio="${shapes[fit]}"`;
  return (
    <Box style={[styles.clipped, ownSize(box, width, height), box]} {...imageLabel(label)}>
      <Svg drawing={drawing.replace('<svg', `<svg width="100%" height="100%" ${shape}`)} />
    </Box>
  );
}

function Photo({ address, fit, box, label, onError }: Boxed & { address?: string; onError: Props['onError'] }) {
  // Image keys a Photo by its source, so a new address starts at loading again, even after a
  // failure.
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  // An svg from an address isn't stretched either: it covers the box instead. Other pictures do
  // stretch.
  const shownAs = fit === 'stretch' && address && isDrawing(address) ? 'cover' : fit;
  function fail(reason: unknown) {
    // This takes the ImageFile away, but the box stays with its waiting colour.
    setState('failed');
    onError?.(reason);
  }
  return (
    <Box style={[styles.clipped, state !== 'shown' && styles.waiting, box]} {...imageLabel(label)}>
      {address && state !== 'failed' && <ImageFile address={address} fit={shownAs} onLoad={() => setState('shown')} onError={fail} />}
    </Box>
  );
}

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  waiting: { backgroundColor: '#f5efec' },
});
