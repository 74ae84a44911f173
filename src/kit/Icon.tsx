import { observer } from 'mobx-react-lite';
import { language, type Pair } from '../runtime/language';
import { icons, moreIcons, type IconName } from '../theme/icons';
import { Glyph, type Drawn } from './Glyph';
import { useDrawings } from './ImageDrawings';

interface Props {
  name: IconName;
  size?: number;
  color?: string;
  /** Filled with its own colour, such as a star that was given. */
  filled?: boolean;
  /** Points along the line of reading, such as the back arrow: the other way in Arabic. */
  directional?: boolean;
  label?: Pair | string;
}
type AtHand = keyof typeof icons;

export const Icon = observer(({ name, size = 24, color = '#333333', directional, ...more }: Props) => {
  const drawn = { ...more, size, color, mirrored: directional && language.code === 'ar' };
  return name in icons ? (
    <Glyph inside={icons[name as AtHand]} {...drawn} />
  ) : (
    <LaterGlyph name={name as Exclude<IconName, AtHand>} {...drawn} />
  );
});

/** Keeps its place until its drawing has come. */
function LaterGlyph({ name, ...drawn }: Omit<Drawn, 'inside'> & { name: Exclude<IconName, AtHand> }) {
  return <Glyph inside={useDrawings(moreIcons)?.[name] ?? ''} {...drawn} />;
}
