import { action, message, setting, signIn, withProgress } from '../../runtime';
import { NF_ClearStorage_BeforeSignIn } from '../../common/synchronisation';
import { attemptUnderWay, endAttempt } from './attempt';
import { continueInWeb, isPageOf } from './identity';

/** Answers the name of the user whom the code stands for. */
const MF_SignInByCode = action<{ Code: string }, string>('GluuAuth.MF_SignInByCode');

/** The authorisation code in the query of a link: '?code=...&...'. */
export const GetCode_Query = (Query: string) => new URLSearchParams(Query).get('code') ?? '';
/** The success address in the query of a link: '?url=...'. */
export const GET_SuccessURL = (Query: string) => Query.slice('?url='.length);

let underWay: Promise<void> | undefined;
/** Finishes a sign-in with the link that its page or the identity's app has sent back; a link that comes twice counts once. */
export const FinishSignIn = (Query: string) => (underWay ??= finish(Query).finally(() => (underWay = undefined)));

async function finish(Query: string) {
  const Code = GetCode_Query(Query);
  if (!Code || !(await attemptUnderWay())) return;
  await withProgress(async () => {
    const name = await MF_SignInByCode({ Code });
    if (!name) return void message(['The sign-in could not be finished. Please try again.', 'تعذر إكمال تسجيل الدخول. يرجى المحاولة مرة أخرى.'], 'warning');
    await endAttempt();
    await NF_ClearStorage_BeforeSignIn();
    await signIn(name, setting('NativeMobile.RE_SIGN_IN_PASSWORD'));
  });
}

/** The identity's app has let the person in, and names the page that goes on from there. */
export async function ContinueSignIn(Query: string) {
  const address = successAddress(Query);
  const attempt = await attemptUnderWay();
  if (isPageOf(attempt?.service, address)) continueInWeb(address);
}
function successAddress(Query: string) {
  const address = GET_SuccessURL(Query);
  return /^https?:/i.test(address) ? address : (new URLSearchParams(Query).get('url') ?? '');
}
