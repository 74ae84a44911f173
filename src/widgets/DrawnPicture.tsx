import { Icon, Image } from '../kit/home';
import type { IconName } from '../theme/icons';
import { pictures, type PictureName } from '../theme/pictures';
import type { Picture } from './widget';

interface Properties {
  of: Picture | undefined;
  /** Of a square, or width and height. */
  size: number | { width: number; height: number };
  /** Of an icon; a picture has colours of its own. */
  color?: string;
}

/** What an image or icon property holds, scaled to fit. */
export function DrawnPicture({ of, size, color }: Properties) {
  const picture = of?.value;
  if (!picture) return null;
  const { width, height } = typeof size === 'number' ? { width: size, height: size } : size;
  const box = { width, height, resizeMode: 'contain' } as const;
  if (typeof picture === 'object') return <Image source={picture.uri} style={box} />;
  return picture in pictures ? (
    <Image name={picture as PictureName} style={box} />
  ) : (
    <Icon name={picture as IconName} size={Math.min(width, height)} color={color} />
  );
}
