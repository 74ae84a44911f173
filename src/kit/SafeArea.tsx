import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { look } from '../theme';

interface Props {
  look?: string;
  /** The screen's lower edge too, where nothing stands below. */
  bottom?: boolean;
  children?: ReactNode;
}

/** Keeps its content clear of the status bar and of what is cut out of the screen. */
export function SafeArea({ look: classes = '', bottom, children }: Props) {
  const inset = useSafeAreaInsets();
  return (
    <View style={[look(`SafeAreaView ${classes}`).container, { paddingTop: inset.top, paddingBottom: bottom ? inset.bottom : 0 }]}>
      {children}
    </View>
  );
}
