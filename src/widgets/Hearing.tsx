import { Text, type TextStyle } from 'react-native';
import { look } from '../theme';

interface Properties {
  text?: string;
  isOn: boolean;
  style: TextStyle;
}

/** Says that the microphone hears; the finger that holds the button hides the button itself. */
export const Hearing = ({ text, isOn, style }: Properties) =>
  text ? (
    <Text role="status" style={[look('Text').text, style, !isOn && { opacity: 0 }]}>
      {isOn && text}
    </Text>
  ) : null;
