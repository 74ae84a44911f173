import { Container, Icon, Row, Text } from '../kit';

interface Props {
  of: readonly string[];
  /** Dots where nothing is promised or fulfilled. */
  mark?: 'check' | 'dot';
}

/** Short remarks, one below the other. */
export const BulletList = ({ of: points, mark = 'check' }: Props) => (
  <Container role="list">
    {points.map(point => (
      <Row key={point} role="listitem" look="point">
        <Container look="pointMark">
          {mark === 'dot' ? <Container look="pointDot" /> : <Icon name="check" size={18} color="#2e7d32" />}
        </Container>
        <Text look="body textFills" text={point} />
      </Row>
    ))}
  </Container>
);
