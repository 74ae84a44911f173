import type { ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

/** What the phone's edges take: its status bar, its rounded corners. */
export { SafeAreaInsetsContext as EdgesTaken, useSafeAreaInsets as useEdges } from 'react-native-safe-area-context';
export const Edges = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>
);
