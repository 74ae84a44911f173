import type { ReactNode } from 'react';
import { SafeArea, Scroll } from '../kit/home';

/** Home draws its own top. */
export const LandingLayout = ({ children }: { children: ReactNode }) => (
  <SafeArea look="page">
    <Scroll look="whiteBgrd">{children}</Scroll>
  </SafeArea>
);
