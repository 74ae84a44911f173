import { Container, screen } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import { IdentityCard } from './IdentityCard';

/** For services that only holders of the digital identity may use. */
export default screen(function IdentitySignIn() {
  return (
    <HeaderLayout title={['Login', 'تسجيل الدخول']}>
      <Container look="spacingInnerVerticalMedium">
        <IdentityCard />
      </Container>
    </HeaderLayout>
  );
});
