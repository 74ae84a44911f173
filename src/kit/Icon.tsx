import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { language, type Pair } from '../runtime/language';
import { icons, moreIcons, type IconName } from '../theme/icons';
import { useDrawings } from './ImageDrawings';
import { imageLabel } from './ImageLabel';
import { Svg } from './Svg';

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

export const Icon = observer(function Icon({ name, size = 24, color = '#333333', filled, directional, label }: Props) {
  const mirrored = directional && language.code === 'ar';
  return (
    <View style={[{ width: size, height: size }, mirrored && { transform: [{ scaleX: -1 }] }]} {...imageLabel(label)}>
      {name in icons
        ? <Glyph inside={icons[name as keyof typeof icons]} color={color} filled={filled} />
        : <LaterGlyph name={name as LaterName} color={color} filled={filled} />}
    </View>
  );
});

type LaterName = Exclude<IconName, keyof typeof icons>;
type Paint = { color: string; filled?: boolean };

function LaterGlyph({ name, ...paint }: Paint & { name: LaterName }) {
  const inside = useDrawings(moreIcons)?.[name];
  return inside && <Glyph inside={inside} {...paint} />;
}

const frame = 'xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="100%" height="100%"';
const line = 'stroke="currentColor" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"';

const Glyph = ({ inside, color, filled }: Paint & { inside: string }) => (
  <Svg color={color} drawing={`<svg ${frame} ${line} fill="${filled ? 'currentColor' : 'none'}">${inside}</svg>`} />
);
