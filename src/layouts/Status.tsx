import { Container, Row, Text } from '../kit';
import type { Pair } from '../runtime';

interface Props {
  /** It is done; the city works on it; it waits for the person; it has ended, or is closed; it went wrong. */
  is: 'Done' | 'Runs' | 'Waits' | 'Ended' | 'Wrong';
  text: Pair | string;
}

/** How something stands, in a word. */
export const Status = ({ is, text }: Props) => (
  <Row look="fitsLine">
    <Container look={`status status${is}`}>
      <Text look={`status status${is}`} text={text} />
    </Container>
  </Row>
);
