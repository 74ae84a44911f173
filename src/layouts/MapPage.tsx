import './look.more';
import type { ReactNode } from 'react';
import { Container, part, Row, Scroll } from '../kit';
import type { Pair } from '../runtime';
import { HeaderLayout } from './HeaderLayout';

interface Props {
  title: Pair | string;
  /** A search, or a field that chooses what the map shows. */
  above?: ReactNode;
  /** A control at its end. */
  beside?: ReactNode;
  /** What was tapped on the map: a sheet below it, for as long as there is something to say. */
  about?: ReactNode;
  /** The page's one main button, `<NextStep>`. */
  next?: ReactNode;
  /** The map, or a web page that shows one. A widget that leaves a margin round its map takes `style={[look('wholeMap')]}`. */
  children: ReactNode;
}

/** A page whose map takes all the room that is left. */
export const MapPage = part(({ title, above, beside, about, next, children }: Props) => (
  <HeaderLayout scroll="none" title={title}>
    {above && (
      <Row look="mapAbove">
        <Container look="fillsLine">{above}</Container>
        {beside && <Container look="mapBeside">{beside}</Container>}
      </Row>
    )}
    <Container look="mapFills">{children}</Container>
    {about && (
      <Scroll look="mapSheet">
        <Container look="mapSheetInside">{about}</Container>
      </Scroll>
    )}
    {next}
  </HeaderLayout>
));
