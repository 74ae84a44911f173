import { Container, Icon, part, Row, Tap, Text } from '../../kit';
import type { Pair } from '../../runtime';
import { look } from '../../theme';
import type { IconName } from '../../theme/icons';

interface Props {
  icon: IconName;
  text: Pair;
  note?: Pair;
  /** Without a flow it only tells how things are. */
  run?: () => unknown;
}

/** One of the places and services that a person can go on to. */
export const Entry = part(({ icon, text, note, run }: Props) => {
  const line = (
    <Row look="entryLine">
      <EntryIcon name={icon} />
      <Text look="entryText" text={text} />
      {note && <Text look="entryNote" text={note} />}
      {run && <Icon name="chevron-right" size={18} color="#bcbcbc" directional />}
    </Row>
  );
  return run ? <Tap look="entry" run={run}>{line}</Tap> : <Container look="entry">{line}</Container>;
});

export const EntryIcon = ({ name }: { name: IconName }) => (
  <Container look="entryIcon">
    <Icon name={name} size={20} color={look('entryIcon').icon?.color as string} />
  </Container>
);
