import { ActivityIndicator, View } from 'react-native';
import type { Pair } from '../runtime/language';
import { look } from '../theme';
import { Text } from './Text';

/** What turns while a person waits. */
export const ProgressBox = ({ text }: { text?: Pair }) => (
  <View role="status" style={look('progressBox').container}>
    <View aria-hidden>
      <ActivityIndicator size="large" color={look('progressBox').icon?.color} />
    </View>
    <Text look="progressBox" text={text} />
  </View>
);
