import type { ReactNode } from 'react';
import { SafeArea } from '../kit';

/** Nothing but the screen's content. */
export const FullPage = ({ children }: { children: ReactNode }) => <SafeArea look="page">{children}</SafeArea>;
