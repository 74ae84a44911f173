import { Container, Icon, Row, Text } from '../kit';

/** Short remarks, one below the other. */
export const Points = ({ of: points }: { of: readonly string[] }) => (
  <Container role="list">
    {points.map(point => (
      <Row key={point} role="listitem" look="point">
        <Container look="pointMark"><Icon name="check" size={18} color="#2e7d32" /></Container>
        <Text look="body textFills" text={point} />
      </Row>
    ))}
  </Container>
);
