import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform } from 'react-native';

const filling = { flex: 1 } as const;

/** On iPhones nothing but what scrolls makes room for the keyboard by itself. */
export const AboveKeyboard = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView behavior={Platform.OS === 'ios' ? 'padding' : undefined} style={filling}>
    {children}
  </KeyboardAvoidingView>
);
