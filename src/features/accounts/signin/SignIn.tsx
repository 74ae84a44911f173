/*
 * Switches between two ways to sign in by one flag, isQZLogin, on the context it is given. The
 * tabs write the flag, and the screen shows either the sign-on page with its help or the identity
 * card. RemoteURL, Locale and language must be filled in before this opens, because signInAddress
 * builds the page's address from them.
 */
import '../look';
import { Button, Container, GroupBox, Scroll, screen, Tabs } from '../../../kit';
import { Buttons } from '../../../layouts';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import { isTight } from '../../../theme';
import { NF_ForgotPassword } from '../recovery/password';
import { NF_ForgotUsername } from '../recovery/userName';
import { ACT_CreatePublicUser } from '../registration/registration';
import { ACT_QZLOoginShift, ACT_ShiftUAEPASS, signInAddress } from './entry';
import { IdentityCard } from './IdentityCard';
import type { GluuConfiguration } from './model';
import { SignInPage } from './SignInPage';

/**
 * Stands apart because the help appears either inside a titled group or bare, depending on the
 * room there is, with the same buttons in both.
 */
const Help = () => (
  <>
    <Button look="btnSecondary" text={['Register', 'إنشاء حساب']} run={ACT_CreatePublicUser} />
    <Buttons>
      <Button look="btnText" text={['Forgot password?', 'نسيت كلمة المرور؟']} run={NF_ForgotPassword} />
      <Button look="btnText" text={['Forgot user name?', 'نسيت اسم المستخدم؟']} run={NF_ForgotUsername} />
    </Buttons>
  </>
);

/** Two ways to sign in: the city's own sign-on, and the digital identity. */
export default screen(function SignIn(context: GluuConfiguration) {
  // Reading one flag both ways keeps exactly one tab shown. NF_LoginUAEPASS looks at it again
  // after the server has answered, so a change of tab also decides whether the identity's page
  // still opens. The layout itself doesn't scroll, which is why the card brings its own Scroll.
  return (
    <HeaderLayout title={['Login', 'تسجيل الدخول']} scroll="none">
      <Tabs
        label={['Ways to sign in', 'طرق تسجيل الدخول']}
        of={[
          { text: ['City account', 'حساب البلدية'], isShown: context.isQZLogin, run: () => ACT_QZLOoginShift(context) },
          { text: ['UAE PASS', 'الهوية الرقمية'], isShown: !context.isQZLogin, run: () => ACT_ShiftUAEPASS(context) },
        ]}
      />
      {context.isQZLogin ? (
        <>
          <SignInPage label={['Sign in', 'تسجيل الدخول']} address={signInAddress(context)} />
          <Container look="signInHelp">
            {isTight ? ( // nothing of the form would be in sight above all of this
              <GroupBox title={['New here, or forgot your details?', 'جديد هنا أو نسيت بياناتك؟']}>
                <Help />
              </GroupBox>
            ) : (
              <Help />
            )}
          </Container>
        </>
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
