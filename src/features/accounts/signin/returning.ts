import { log, message, refresh, setting, signIn, withProgress } from '../../../runtime';
import { NF_ClearStorage_BeforeSignIn } from '../../../common/synchronisation';
import { attemptOf, beginAttempt, endAttempt, originOf } from './attempt';
import { continueInWeb } from './identity';
import { MF_SignInByCode } from './model';

/** The authorisation code in the query of a link: '?code=...&...'. */
export const GetCode_Query = (Query: string) => new URLSearchParams(Query).get('code') ?? '';
/** The success address in the query of a link: '?url=...'. */
export const GET_SuccessURL = (Query: string) => Query.slice('?url='.length);

let underWay: Promise<void> | undefined;
/** Finishes a sign-in with the link that its page has sent back; a link that comes twice counts once. */
export const FinishSignIn = (Query: string) => (underWay ??= finish(Query).finally(() => (underWay = undefined)));

async function finish(Query: string) {
  const Code = GetCode_Query(Query);
  if (!Code || !(await attemptOf(Query))) return;
  await endAttempt();
  if (await withProgress(() => enter(Code))) return;
  refresh(beginAttempt); // the page begins anew
  await message(['The sign-in could not be finished. Please try again.', 'تعذر إكمال تسجيل الدخول. يرجى المحاولة مرة أخرى.'], 'warning');
}

/** Answers whether the code has let the person in. */
async function enter(Code: string) {
  try {
    const name = await MF_SignInByCode({ Code });
    if (!name) return false;
    await NF_ClearStorage_BeforeSignIn();
    return (await signIn(name, setting('NativeMobile.RE_SIGN_IN_PASSWORD'))) === 200;
  } catch (error) {
    log.error(error);
    return false;
  }
}

/** The identity's app has let the person in, and names the page that goes on from there. */
export async function ContinueSignIn(Query: string) {
  const address = decodeURIComponent(GET_SuccessURL(Query));
  const attempt = await attemptOf(address.split('?')[1]);
  if (attempt?.service && attempt.service === originOf(address)) continueInWeb(address);
}
