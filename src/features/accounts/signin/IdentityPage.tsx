/*
 * Shows the page at redirect.URL and sorts the addresses it leads to. Those of the same origin may
 * open within it; leavePage takes an address for another app, and tells the identity's own scheme
 * from the rest.
 */
import { SafeArea, screen, useScreen } from '../../../kit';
import { FullPage } from '../../../layouts/FullPage';
import { session, startFlow } from '../../../runtime';
import { CloseMark } from '../CloseMark';
import { originOf } from './attempt';
import { guests, leavePage } from './identity';
import type { RedirectAppURL } from './model';
import { SignInPage } from './SignInPage';

/** The identity service's page: it tells what opens its own app, or signs the person in by itself. */
export default screen(function IdentityPage(redirect: RedirectAppURL) {
  const here = useScreen();
  // Without one of the guest roles, an address for another app is dropped before any flow starts.
  const mayLeave = guests.some(role => session.roles.includes(role));
  return (
    <FullPage>
      <SafeArea look="flexMain">
        <CloseMark run={() => here.close()} />
        <SignInPage
          label={['UAE PASS', 'الهوية الرقمية']}
          address={redirect.URL}
          mayOpen={address => originOf(address) === originOf(redirect.URL)}
          toOtherApp={address => mayLeave && void startFlow(() => leavePage(redirect, address, here))}
        />
      </SafeArea>
    </FullPage>
  );
});
