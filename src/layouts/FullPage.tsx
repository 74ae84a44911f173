import type { ReactNode } from 'react';
import { Container } from '../kit';

/** Nothing but the screen's content. */
export const FullPage = ({ children }: { children: ReactNode }) => <Container look="page">{children}</Container>;
