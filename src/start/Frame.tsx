import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, View } from 'react-native';
import { SafeAreaRoot } from '../runtime/device/safeArea';
import { column } from '../theme/column';

const around = { flex: 1, alignItems: 'center', backgroundColor: '#efdfe3' } as const;
const inside = { flex: 1, width: '100%', maxWidth: column.width, backgroundColor: '#fff', overflow: 'hidden' } as const;

// On Android the keyboard would lie over the fields; elsewhere what scrolls makes room for it.
const keyboard = Platform.OS === 'android' ? 'padding' : undefined;

/** In a wide window the app stands in a phone-wide column. */
export const Frame = ({ children }: { children: ReactNode }) => (
  <SafeAreaRoot>
    <View style={around}>
      <KeyboardAvoidingView behavior={keyboard} style={inside}>
        {children}
      </KeyboardAvoidingView>
    </View>
  </SafeAreaRoot>
);
