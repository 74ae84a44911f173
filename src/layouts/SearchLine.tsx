import './look.more';
import type { ReactNode } from 'react';
import { Container, IconButton, part, Row, TextBox } from '../kit';
import type { Bound } from '../kit/bound';
import type { Domain, Pair, Screen } from '../runtime';

interface Props<Of extends Domain> extends Bound<Of, string | undefined> {
  /** What the field asks, spoken only. */
  label: Pair;
  placeholder: Pair;
  wrong?: Pair | false;
  /** Whoever opens the screen begins to type at once. */
  autoFocus?: boolean;
  /** It names a product or a word: its digits stay as they are typed. */
  isName?: boolean;
  /** What follows each short pause in typing. */
  onPause?: () => unknown;
  find: (here: Screen) => unknown;
  /** Other ways to search, such as with the camera. */
  children?: ReactNode;
}

/** Above what a search finds. */
export const SearchLine = part(<Of extends Domain>({ find, children, ...field }: Props<Of>) => (
  <Row look="searchLine">
    <Container look="fillsLine">
      <TextBox {...field} keyboard="search" max={100} labelHidden submit={find} look="searchBox" />
    </Container>
    <Row look="searchControls">
      <IconButton icon="search" label={['Search', 'بحث']} run={find} />
      {children}
    </Row>
  </Row>
)) as <Of extends Domain>(props: Props<Of>) => ReactNode;
