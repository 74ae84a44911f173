import type { ReactNode } from 'react';
import { Container, part, SafeArea, Scroll } from '../kit';
import type { Pair } from '../runtime';
import { Content } from './Content';
import { Header } from './Header';

interface Props {
  title?: Pair | string;
  /** The content scrolls beneath the header; or with it; or it fills the screen and scrolls in itself, or not at all. */
  scroll?: 'beneath' | 'all' | 'none';
  children?: ReactNode;
}

/** The frame of a screen that isn't a `Page`: what stands below the header has its margins and looks from the screen. */
export const HeaderLayout = part(({ title, scroll = 'beneath', children }: Props) => {
  const header = <Header title={title} />;
  const content = <Content>{children}</Content>;
  return (
    <SafeArea look="page">
      {scroll !== 'all' && header}
      {scroll === 'none' ? <Container look="pageContent">{content}</Container> : (
        <Scroll>
          {scroll === 'all' && header}
          {content}
        </Scroll>
      )}
    </SafeArea>
  );
});
