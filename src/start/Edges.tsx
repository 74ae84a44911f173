import type { ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

/** Tells the screens what the phone's edges take: its status bar, its rounded corners. */
export const Edges = ({ children }: { children: ReactNode }) => <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>;
