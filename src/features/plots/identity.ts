import { ACT_GetCurrentPortalUser } from '../../common/user';
import { log, message } from '../../runtime';
import { MF_getUserDetails } from './model';

/** The signed-in user; nobody for a guest. */
export function DSS_CurrentPortalUser() {
  const user = ACT_GetCurrentPortalUser();
  if (user) log.info(`User=  ${user.Name}`);
  return user?.IsAnonymous ? undefined : user;
}

/** What the land register knows of a person whom the digital identity has verified; anybody else is told that this isn't for them. */
export async function verifiedDetails() {
  const user = DSS_CurrentPortalUser();
  const details = await MF_getUserDetails();
  if (user?.loginChannel === 'UAEPASS' && details?.idn) return details;
  void message([
    'You need to be loggedIn as verified UAE Pass user to access this.',
    'يرجى تسجيل الدخول بالهوية الرقمية لاستخدام هذه الخدمة.',
  ]);
  return undefined;
}
