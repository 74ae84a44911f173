import { Container, Scroll, screen, Tabs } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import { ACT_QZLOoginShift, ACT_ShiftUAEPASS, signInAddress } from './entry';
import { IdentityCard } from './IdentityCard';
import type { GluuConfiguration } from './model';
import { SignInPage } from './SignInPage';

/** Two ways to sign in: the city's own sign-on, and the digital identity. */
export default screen(function SignIn(context: GluuConfiguration) {
  return (
    <HeaderLayout title={['Login', 'تسجيل الدخول']} scroll="none">
      <Tabs
        label={['Ways to sign in', 'طرق تسجيل الدخول']}
        of={[
          { text: ['City account', 'حساب المدينة'], isShown: context.isQZLogin, run: () => ACT_QZLOoginShift(context) },
          { text: ['UAE PASS', 'الهوية الرقمية'], isShown: !context.isQZLogin, run: () => ACT_ShiftUAEPASS(context) },
        ]}
      />
      {context.isQZLogin ? (
        <SignInPage label={['Sign in', 'تسجيل الدخول']} address={signInAddress(context)} />
      ) : (
        <Scroll>
          <Container look="spacingInnerVerticalMedium">
            <IdentityCard />
          </Container>
        </Scroll>
      )}
    </HeaderLayout>
  );
});
