import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '../../kit';
import type { Pair } from '../../runtime';

/** What is said where there is nothing to put on a map. */
export const NoMap = ({ text, children }: { text: Pair | string; children?: ReactNode }) => (
  <View style={{ padding: 24, gap: 16 }}>
    <Text look="textCenter" text={text} />
    {children}
  </View>
);
