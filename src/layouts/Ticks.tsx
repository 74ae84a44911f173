import './look.more';
import { Container, Icon, part, Row, Text } from '../kit';
import { Across } from '../kit/Across';
import { Box } from '../kit/plain';
import { say, type Pair } from '../runtime';
import { green, look, quiet } from '../theme';

interface Ticked {
  name?: string;
  /** In the order of the items; where one is missing, its place stays empty. */
  ticks: readonly (boolean | undefined)[];
}
interface Props {
  /** What is ticked, a column for each. */
  items: readonly (Pair | string)[];
  /** The floors, or whatever has the items or lacks them. */
  of: readonly Ticked[];
}

const Name = ({ of: name }: { of?: string }) => <Container look="ticksName">{name && <Text text={name} />}</Container>;

const Tick = ({ of: item, is }: { of: Pair | string; is: boolean }) => {
  const spoken = `${typeof item === 'string' ? item : say(item)}: ${say(is ? ['yes', 'نعم'] : ['no', 'لا'])}`;
  return <Icon name={is ? 'check' : 'x'} color={is ? green : quiet} label={spoken} />;
};

/** What each floor has. Its name ends the line and stays in sight: the ticks scroll sideways beneath a second layer of names. */
export const Ticks = part(({ items, of: lines }: Props) => (
  <Container>
    <Across>
      <Container look="ticks">
        <Row>
          {items.map((item, at) => (
            <Container key={at} look="ticksCell">
              <Text look="note ticksCell" text={item} />
            </Container>
          ))}
          <Name />
        </Row>
        {lines.map(({ name, ticks }, line) => (
          <Row key={line} look="ticksLine">
            {items.map((item, at) => (
              <Container key={at} look="ticksCell">
                {ticks[at] !== undefined && <Tick of={item} is={ticks[at]} />}
              </Container>
            ))}
            <Name of={name} />
          </Row>
        ))}
      </Container>
    </Across>
    <Box aria-hidden style={look('ticksNames').container}>
      <Container look={say(['ticksEdge', 'ticksEdgeAr'])} />
      <Row look="ticksHead ticksEnd">
        <Name />
      </Row>
      {lines.map(({ name }, line) => (
        <Row key={line} look="ticksLine ticksEnd">
          <Name of={name} />
        </Row>
      ))}
    </Box>
  </Container>
));
