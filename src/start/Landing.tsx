import { Container, screen, Text } from '../kit';

export default screen(function Landing() {
  return (
    <Container>
      <Text role="heading" text={['Home', 'الرئيسية']} />
    </Container>
  );
});
