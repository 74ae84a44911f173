import { log } from '../runtime';
import { scheme } from '../runtime/device/links';
import { free } from '../runtime/screens/stack';
import { ContinueSignIn, FinishSignIn } from '../accounts/signin/returning';
import { Nav_BlockedScreen } from '../housing/housing';
import { NF_DownloadPlayground_Permit } from '../parks/parks';
import { Get_AdvanceEnquiryDetails } from '../payments/confirmation';

/** Where a link leads, by the first part of its path; a link of unknown shape does nothing. */
const roads: Record<string, (query: URLSearchParams) => unknown> = {
  signin: query => FinishSignIn(`?${query}`),
  identity: query => ContinueSignIn(`?${query}`),
  payment: query => Get_AdvanceEnquiryDetails(query.get('voucher') ?? ''),
  housing: query => Nav_BlockedScreen(query.get('applicant') ?? ''),
  permit: query => NF_DownloadPlayground_Permit(query.get('ref') ?? ''),
};

/** The app's one handler of links from outside: the one that opened it and every later one. */
export async function ShowFromDeepLink(URL: string) {
  const { road, query } = takenApart(URL);
  if (!Object.hasOwn(roads, road)) return log.info('A link leads nowhere');
  await free();
  await roads[road]!(query);
}

/** cityservices://payment?... on a phone, https://.../payment?... in the browser. */
function takenApart(link: string) {
  if (!URL.canParse(link)) return { road: '', query: new URLSearchParams() };
  const { protocol, host, pathname, searchParams } = new URL(link);
  const road = protocol === `${scheme}:` && host ? host : pathname.split('/').find(Boolean);
  return { road: road ?? '', query: searchParams };
}
