import { log } from '../runtime';
import { deviceInformation } from '../runtime/device/information';
import { scheme } from '../runtime/device/links';
import { whenModalsClosed } from '../runtime/screens/stack';

const signIn = () => import('../features/accounts/signin/returning');

/** Where a link leads, by the first part of its path, and the value in its query that it can't do without. */
const roads: Record<string, [value: string, road: (value: string, query: URLSearchParams) => unknown]> = {
  signin: ['code', async (_, query) => (await signIn()).FinishSignIn(`?${query}`)],
  identity: ['url', async (_, query) => (await signIn()).ContinueSignIn(`?${query}`)],
  payment: ['voucher', returnFromGateway],
  housing: ['applicant', async applicant => (await import('../features/housing/housing')).Nav_BlockedScreen(applicant)],
  permit: ['ref', async number => (await import('../features/parks/playground/booking')).NF_DownloadPlayground_Permit(number)],
};

async function returnFromGateway(vouchers: string, query: URLSearchParams) {
  const { Get_AdvanceEnquiryDetails } = await import('../features/payments/pay/return');
  await Get_AdvanceEnquiryDetails(vouchers, await deviceInformation().catch(() => undefined), query.get('result') === 'cancelled');
}

/** The app's one handler of links from outside: the one that opened it and every later one. One of unknown shape does nothing. */
export async function ShowFromDeepLink(URL: string) {
  const { name, query } = takenApart(URL);
  const [key = '', road] = Object.hasOwn(roads, name) ? roads[name]! : [];
  const value = query.get(key);
  if (!road || !value) return log.info('A link leads nowhere');
  await whenModalsClosed();
  await road(value, query);
}

/** cityservices://payment?... on a phone, https://.../payment?... in the browser. */
function takenApart(link: string) {
  if (!URL.canParse(link)) return { name: '', query: new URLSearchParams() };
  const { protocol, host, pathname, searchParams } = new URL(link);
  const name = protocol === `${scheme}:` && host ? host : pathname.split('/').find(Boolean);
  return { name: name ?? '', query: searchParams };
}
