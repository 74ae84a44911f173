import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { column } from '../theme/column';

const around = { flex: 1, alignItems: 'center', backgroundColor: '#efdfe3' } as const;
const inside = { flex: 1, width: '100%', maxWidth: column.width, backgroundColor: '#fff', overflow: 'hidden' } as const;

/** In a wide window the app stands in a phone-wide column. */
export const Frame = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider>
    <View style={around}>
      <View style={inside}>{children}</View>
    </View>
  </SafeAreaProvider>
);
