import { Container, screen, useHere, WebFrame } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import { start } from '../../../runtime';
import type { LogoutHelper } from './model';
import { finishLogout, NF_OnError_Logout } from './signOut';

/** The page on which a sign-on server or the digital identity signs the person out. */
export default screen(function SignOut(helper: LogoutHelper) {
  const here = useHere();
  const isIdentity = !helper.ClientId;
  return (
    <HeaderLayout title={['Log out', 'تسجيل خروج']} scroll="none">
      <Container look="flexMain spacingInnerVerticalLarge">
        <WebFrame
          look="flexMain"
          label={['Log out', 'تسجيل خروج']}
          address={helper.LogoutUrl}
          loaded={() => isIdentity && void start(() => finishLogout(here))}
          failed={({ status, message }) => void start(() => NF_OnError_Logout(here, message ?? `Status ${status}`))}
        />
      </Container>
    </HeaderLayout>
  );
});
