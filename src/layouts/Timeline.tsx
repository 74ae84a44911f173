/*
 * Draws moments from top to bottom in the order given, each with a round mark at its side and a
 * thread down to the next one; the last has no thread.
 */
import { Container, Icon, Row, Text } from '../kit';
import type { Pair } from '../runtime';
import type { IconName } from '../theme/icons';

interface Moment {
  title: Pair | string;
  /** When it was, or will be. */
  line?: Pair | string;
  /**
   * Completes the name of a look, as `Done` makes `momentDone`, so a new value needs its class in
   * look.ts too.
   */
  is: 'Done' | 'Wrong' | 'Now' | 'Later';
}

/**
 * `Now` and `Later` have no icon: their marks stay empty circles.
 */
const icons: { readonly [is in Moment['is']]?: IconName } = { Done: 'check', Wrong: 'x' };

/** What has happened, what happens now, and what comes. */
export const Timeline = ({ of: moments }: { of: readonly Moment[] }) => (
  <Container role="list" look="timeline">
    {moments.map(({ title, line, is }, place) => (
      <Row key={place} role="listitem" look="moment">
        <Container look="momentSide">
          <Container look={`momentMark moment${is}`}>{icons[is] && <Icon name={icons[is]} size={16} color="#ffffff" />}</Container>
          {place < moments.length - 1 && <Container look="momentThread" />}
        </Container>
        <Container look="momentWords">
          <Text look={is === 'Later' ? 'strong momentLater' : 'strong'} text={title} />
          {line && <Text look="note" text={line} />}
        </Container>
      </Row>
    ))}
  </Container>
);
