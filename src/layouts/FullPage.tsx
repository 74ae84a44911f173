import type { ReactNode } from 'react';
import { SafeArea } from '../kit';
import { Content } from './Content';

/** Nothing but the screen's content. */
export const FullPage = ({ children }: { children: ReactNode }) => (
  <SafeArea look="page">
    <Content>{children}</Content>
  </SafeArea>
);
