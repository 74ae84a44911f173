import type { ReactNode } from 'react';
import { Container, Scroll } from '../kit';

/** Home draws its own top. */
export const LandingLayout = ({ children }: { children: ReactNode }) => (
  <Container look="page">
    <Scroll look="whiteBgrd">{children}</Scroll>
  </Container>
);
