import { View } from 'react-native';
import { Text } from '../../kit';
import type { Pair } from '../../runtime';

/** What is said where there is nothing to put on a map. */
export const NoMap = ({ text }: { text: Pair | string }) => (
  <View style={{ padding: 24 }}>
    <Text look="textCenter" text={text} />
  </View>
);
