import './look.more';
import type { ReactNode } from 'react';
import { Container, LongList, part, Scroll } from '../kit';
import type { Domain, Pair } from '../runtime';
import { internals } from '../runtime/objects/types';
import { Card } from './Card';
import { Entries } from './Entry';
import { HeaderLayout } from './HeaderLayout';

interface Props<Item extends Domain> {
  title: Pair | string;
  /** Stays in sight while the list scrolls: a search, tabs. */
  above: ReactNode;
  /** The things; nothing while they are on their way. */
  of: readonly Item[] | undefined;
  empty: ReactNode;
  children: (item: Item) => ReactNode;
}

/** So many are a card like any other, which ends with them; of more only those round the window are drawn. */
const few = 20;

/** A page whose list takes all the room that is left, however long it is. */
export const ListPage = part(<Item extends Domain>({ title, above, of, empty, children }: Props<Item>) => (
  <HeaderLayout scroll="none" title={title}>
    <Container look="listGround">
      {above}
      {of && of.length > few ? (
        <Container look="listCard">
          <LongList key={of[0]![internals].id} of={of} look="listInside">
            {children}
          </LongList>
        </Container>
      ) : (
        <Container look="listShort">
          <Scroll>
            <Container look="pageInside">
              <Card>
                <Entries of={of} empty={empty}>
                  {children}
                </Entries>
              </Card>
            </Container>
          </Scroll>
        </Container>
      )}
    </Container>
  </HeaderLayout>
)) as <Item extends Domain>(props: Props<Item>) => ReactNode;
