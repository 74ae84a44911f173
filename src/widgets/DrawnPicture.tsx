import { Icon, Image } from '../kit';
import type { IconName } from '../theme/icons';
import { pictures, type PictureName } from '../theme/pictures';
import type { Picture } from './widget';

interface Properties {
  of: Picture | undefined;
  size: number;
  /** Of an icon; a picture has colours of its own. */
  color?: string;
}

/** What an image or icon property holds, in a square. */
export function DrawnPicture({ of, size, color }: Properties) {
  const picture = of?.value;
  if (!picture) return null;
  const box = { width: size, height: size, resizeMode: 'contain' } as const;
  if (typeof picture === 'object') return <Image source={picture.uri} style={box} />;
  return picture in pictures ? <Image name={picture as PictureName} style={box} /> : <Icon name={picture as IconName} size={size} color={color} />;
}
