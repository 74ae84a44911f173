import type { ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

const none = { top: 0, right: 0, bottom: 0, left: 0 };

/** A browser keeps its page clear of the edges itself. */
export const Edges = ({ children }: { children: ReactNode }) => <SafeAreaInsetsContext value={none}>{children}</SafeAreaInsetsContext>;
