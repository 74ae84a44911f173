import type { ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

/** What the phone's edges take: its status bar, its rounded corners. */
export { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
export const SafeAreaRoot = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>
);
