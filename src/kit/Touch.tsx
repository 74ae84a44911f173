import { Pressable } from 'react-native';
import { down, type TouchProps } from './TouchProps';

/** What a person presses. */
export const Touch = ({ press, style, ...told }: TouchProps) => <Pressable {...told} onPress={press} style={({ pressed }) => [style, pressed && down]} />;
