/*
 * Builds the address of the booking site for the current user and opens it in a screen of the app;
 * a permit is opened through openAddress instead. Both ask for the leading part of the address
 * first.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { getlanguagEenORar } from '../../../common/language';
import { ACT_GetCurrentPortalUser } from '../../../common/user';
import { create, message, open, say, withProgress } from '../../../runtime';
import { isWebPage, openAddress } from '../../../runtime/device/addresses';
import { isSentToSignIn } from '../../accounts/signin/entry';
import { getdoRouteUrl, setDownloadPermitURL, setURL, WebView } from './model';

/** The playground booking, on its own site; a guest signs in first and comes back by themselves. */
export async function CreateWebView() {
  // Comes before the sign-in check, so guests who are sent to sign in are counted too.
  SUB_SetScreenName_Firebase('Book_Playground_4208', 'Services', 'Services');
  if (await isSentToSignIn('PlayGround')) return;
  await withProgress(async () => {
    const user = ACT_GetCurrentPortalUser();
    // The way of signing in decides which field names the user.
    const name = user?.loginChannel === 'UAEPASS' ? user.UAEPassUserID : user?.Name;
    const base = await getdoRouteUrl();
    // Without a base there is nothing to open, so the flow stops here; a missing target merely
    // becomes an empty text.
    if (base === undefined) throw new Error('The booking site is not known');
    const target = (await setURL()) ?? '';
    const URL = `${base}/doRoute.html?url=${target}username=${encodeURIComponent(name ?? '')}&service=4208&lang=${getlanguagEenORar()}`;
    open(say(['Reserve_Public_Park.WebView_EN', 'Reserve_Public_Park.WebView_AR']), create(WebView, { URL }));
  });
}

/** Opens a playground permit by its number. */
export async function NF_DownloadPlayground_Permit(refNum: string) {
  // The number is appended directly, so the prefix must end where the number belongs: "?ref=" and
  // "A 1" would give "?ref=A%201". An empty prefix leads to a message for the person, while one
  // that is no web page or does not open throws.
  const prefix = await withProgress(() => setDownloadPermitURL({ refNum }));
  if (!prefix) return message(['There is no permit with this number. Please check it.', 'لا يوجد ترخيص بهذا الرقم. يرجى التحقق منه.']);
  if (!isWebPage(prefix)) throw new Error('The permit is on no page');
  if (!(await openAddress(prefix + encodeURIComponent(refNum)))) throw new Error('The permit did not open');
}
