import { log, session } from '../runtime';
import { SUB_SetScreenName_Firebase } from './analytics';
import { memoizePerUser } from './memoizePerUser';
import { Check_AnynmousRole, PortalUser } from './model';

/** The person behind the session, guests included. */
export const ACT_GetCurrentPortalUser = () => (session.user instanceof PortalUser ? session.user : undefined);

export const isGuestHere = memoizePerUser(Check_AnynmousRole);

/** The signed-in user; nobody for a guest, nor while the server can't tell: a missing name is worth no message. */
export async function ACT_ShowUserDetails() {
  SUB_SetScreenName_Firebase('LoggedInUserDetail', 'Dashboard', 'Dashboard');
  const user = ACT_GetCurrentPortalUser();
  const isGuest = user && (await isGuestHere().catch(error => log.warning('Who this is remains open', error)));
  if (!user || isGuest !== false) return undefined;
  log.info(`Name : ${user.Name}\n\n\n\n\n`);
  return user;
}

/** What people read as the person's name. */
export const nameOf = ({ FullName, PotalUserName, Name }: PortalUser) => FullName?.replaceAll(',', ' ') || PotalUserName || Name || '';

/** What the city already knows of a signed-in person, who needn't type it again. */
export function personalDetails() {
  const user = ACT_GetCurrentPortalUser();
  return user && !user.IsAnonymous ? { name: nameOf(user), email: user.EmailID, mobile: user.MobileNo } : {};
}
