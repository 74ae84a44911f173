/*
 * Shows a logout page and, where needed, ends the session in the app once that page has loaded or
 * failed.
 */
import { Container, screen, useScreen, WebFrame } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import { startFlow } from '../../../runtime';
import type { LogoutHelper } from './model';
import { finishLogout, NF_OnError_Logout } from './signOut';

/** The page on which a sign-on server or the digital identity signs the person out. */
export default screen(function SignOut(helper: LogoutHelper) {
  const here = useScreen();
  // ShowLogout passes a ClientId and its caller signs out by itself, so loading does nothing then.
  // ACT_Logout_UAEPASS passes none and leaves the signing out to onLoad.
  const isIdentity = !helper.ClientId;
  return (
    <HeaderLayout title={['Log out', 'تسجيل خروج']} scroll="none">
      <Container look="flexMain spacingInnerVerticalLarge">
        <WebFrame
          look="flexMain"
          label={['Log out', 'تسجيل خروج']}
          address={helper.LogoutUrl}
          onLoad={() => isIdentity && void startFlow(() => finishLogout(here))}
          onError={({ status, message }) => void startFlow(() => NF_OnError_Logout(here, message ?? `Status ${status}`))}
        />
      </Container>
    </HeaderLayout>
  );
});
