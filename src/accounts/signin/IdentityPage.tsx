/*
 * Shows redirect.URL in a web frame that asks isPageOf which addresses it may open. An address for
 * another app is written to the same redirect object and, for a session with a guest role, goes on
 * to IVK_TriggerURL.
 */
import { SafeArea, screen, useHere, WebFrame } from '../../kit';
import { FullPage } from '../../layouts/FullPage';
import { session, start } from '../../runtime';
import { guests, isPageOf, IVK_TriggerURL, serviceOf } from './identity';
import type { RedirectAppURL } from './model';

/** The identity service's page: it tells what opens its own app, or signs the person in by itself. */
export default screen(function IdentityPage(redirect: RedirectAppURL) {
  const here = useHere();
  const toApp = (address: string) => {
    // IVK_TriggerURL is handed redirect and not the address, so this has to come first.
    redirect.RedirectURL = address;
    if (guests.some(role => session.roles.includes(role))) void start(() => IVK_TriggerURL(redirect, here));
  };
  return (
    <FullPage>
      <SafeArea look="flexMain">
        <WebFrame
          look="flexMain"
          label={['UAE PASS', 'الهوية الرقمية']}
          address={redirect.URL}
          mayOpen={address => isPageOf(serviceOf(redirect), address)}
          toOtherApp={toApp}
        />
      </SafeArea>
    </FullPage>
  );
});
