import type { ReactNode } from 'react';
import { Container, part, SafeArea, Scroll, Text } from '../kit';
import type { Pair } from '../runtime';
import { Content } from './Content';
import { Header, TitleLine } from './Header';

interface Props {
  title: Pair | string;
  /** What this page is for, where its title names the service alone. */
  headline?: Pair;
  /** The page's one main button, `<NextStep>`: it stays in sight below what scrolls. */
  next?: ReactNode;
  /** The title scrolls away with the rest. */
  scroll?: 'all';
  children: ReactNode;
}

/** A page with its margins, and the same room between all that stands on it. */
export const Page = part(({ title, headline, next, scroll, children }: Props) => (
  <SafeArea look="page">
    <Scroll look="pageGround" stays={scroll ? undefined : 1}>
      <Header title={title} />
      <TitleLine title={title} />
      <Container look="pageInside" role="main">
        {headline && <Text role="heading" look="headline" text={headline} />}
        <Content look="pageCard">{children}</Content>
      </Container>
    </Scroll>
    {next}
  </SafeArea>
));
