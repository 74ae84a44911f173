import type { ReactNode } from 'react';
import { SafeArea } from '../kit';
import { Content } from './Content';

/** Nothing but the screen's content, and perhaps the way out above it. */
export const FullPage = ({ top, children }: { top?: ReactNode; children: ReactNode }) => (
  <SafeArea look="page">
    {top}
    <Content>{children}</Content>
  </SafeArea>
);
