import type { ReactNode } from 'react';
import { Container, part, SafeArea, Scroll } from '../kit/home';
import type { Pair } from '../runtime';
import { Content } from './Content';
import { Header, TitleLine } from './Header';

interface Props {
  title?: Pair | string;
  /** The content fills the screen and scrolls in itself, or not at all. */
  scroll?: 'none';
  children?: ReactNode;
}

/** The frame of a screen that isn't a `Page`: what stands below the header has its margins and looks from the screen. */
export const HeaderLayout = part(({ title, scroll, children }: Props) => {
  const header = <Header title={title} />;
  const line = <TitleLine title={title} />;
  const content = <Content>{children}</Content>;
  return (
    <SafeArea look="page">
      {scroll ? (
        <>
          {header}
          {line}
          <Container look="pageContent">{content}</Container>
        </>
      ) : (
        <Scroll stays={1}>
          {header}
          {line}
          {content}
        </Scroll>
      )}
    </SafeArea>
  );
});
