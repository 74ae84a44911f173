import { Pressable } from 'react-native';
import { down, type TouchableProps } from './TouchableProps';

/** What a person presses. */
export const Touchable = ({ press, style, ...told }: TouchableProps) => (
  <Pressable {...told} onPress={press} style={({ pressed }) => [style, pressed && down]} />
);
