import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

export interface BeneathProps {
  isCovered: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What lies beneath something else: a screen reader doesn't reach it while it is covered. */
export const Beneath = ({ isCovered, style, children }: BeneathProps) => (
  <View aria-hidden={isCovered} style={style}>
    {children}
  </View>
);
