import type { ReactNode } from 'react';
import { Container, part, SafeArea, Scroll } from '../kit';
import type { Pair } from '../runtime';
import { Content } from './Content';
import { Header } from './Header';

interface Props {
  title: Pair | string;
  /** The page's one main button, `<NextStep>`: it stays in sight below what scrolls. */
  next?: ReactNode;
  /** The header scrolls away with the rest. */
  scroll?: 'all';
  /** It is only read: nothing on it can be pressed. */
  isText?: boolean;
  children: ReactNode;
}

/** A page with its margins, and the same room between all that stands on it. */
export const Page = part(({ title, next, scroll, isText, children }: Props) => {
  const header = <Header title={title} />;
  return (
    <SafeArea look="page">
      {!scroll && header}
      <Scroll look="pageGround" isText={isText}>
        {scroll && header}
        <Container look="pageInside" role="main">
          <Content look="pageCard">{children}</Content>
        </Container>
      </Scroll>
      {next}
    </SafeArea>
  );
});
