/*
 * Leads into the housing plots, either from the start page or straight to a held plot named by a
 * link. Both ways first check the person's identity, and a step that yields nothing ends the chain
 * without opening the page. The link's way then goes from applicant to details to held plot, as
 * each question needs the answer before it.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { explain } from '../../common/dialogs';
import { Act_IsAnonymus } from '../../common/model';
import { log, open, withProgress } from '../../runtime';
import { keepRoute } from '../accounts/signin/entry';
import { accepted, ok } from './answers';
import { Sub_GetApplicant_Blocked, Sub_ValidateApplicant_Blocked } from './applicant/validation';
import { Sub_BlockedParcel } from './choosing/held';
import { Act_SplitText, Sub_IsUAEPassUser, SUB_GetLoginParameters } from './model';
import { openHome } from './pages';

/** The housing plots are for people whom the digital identity knows; a guest is sent there and comes back by themselves. */
async function hasIdentity() {
  // Whatever is not plainly false counts as a guest, an unknown answer included.
  if ((await Act_IsAnonymus()) !== false) {
    await keepRoute('Dovrela');
    open('NativeMobile.GluuLogin_UAEPAss');
    return false;
  }
  if (await Sub_IsUAEPassUser()) return true;
  void explain(
    ['This feature is available to authorized users of the digital identity', 'هذه الميزه متاحة للمستخدمين  المعتمدين في الهوية الرقمية'],
    ok,
  );
  return false;
}

export const Nav_Dovrela_Home = () =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('Dovrela_Home', 'Dovrela', 'Home');
    const login = (await hasIdentity()) && (await accepted(SUB_GetLoginParameters()));
    if (login) openHome(login);
  });

/** Shows the plot that is held for an applicant, as a link names it: '8622083,70014418,862,NA'. */
export const Nav_BlockedScreen = (InputValue: string) =>
  withProgress(async () => {
    log.info(`InputValue--${InputValue}`);
    // The two questions don't depend on each other, so they run side by side.
    const [mayGoOn, items = []] = await Promise.all([hasIdentity(), Act_SplitText({ Input: InputValue })]);
    // Read by position: the example link gives plot 8622083, reference 70014418 and community 862,
    // and its fourth value is not used here.
    const [parcel, reference, community] = items.map(({ Value }) => Value);
    const applicant = mayGoOn && (await Sub_ValidateApplicant_Blocked(reference));
    const details = applicant && (await Sub_GetApplicant_Blocked(applicant));
    if (details) await Sub_BlockedParcel(details, community, parcel);
  });
