import { Pressable } from 'react-native';
import { down, type TouchableProps } from './TouchableProps';

/** What a person presses. */
export const Touchable = ({ onPress, style, ...rest }: TouchableProps) => (
  <Pressable {...rest} onPress={onPress} style={({ pressed }) => [style, pressed && down]} />
);
