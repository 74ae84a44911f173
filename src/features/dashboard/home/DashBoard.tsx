/*
 * Puts the home screen together from three sources: the dashboard, the guest behind the session
 * and the details of the user. Each block depends only on what it needs, so the greeting can stand
 * without a dashboard, and the places to go on to show even when the affairs don't. The first
 * import brings no names, as it is there for its effect: it registers the classes that the blocks
 * wear.
 */
import '../look';
import { ACT_ShowUserDetails } from '../../../common/user';
import { part, screen, useSource } from '../../../kit';
import { Card, Entries, Entry, Page } from '../../../layouts';
import { session } from '../../../runtime';
import { ProfileModification } from '../../accounts/profile/profile';
import { ACT_SignoutGluu } from '../../accounts/signin/signOut';
import { NF_ShowInspectionReports } from '../../food/inspections/reports';
import { GET_UserBasedPaymentHistory } from '../../payments/history/history';
import { showMyPlots } from '../../housing/mine/parcels';
import type { Dashboard } from '../model';
import { Affairs } from './Affairs';
import { ACT_GetCurrentUser_Anonymous, ACT_LoadDashBoard_Modified } from './loading';
import { Guest, Welcome } from './Welcome';

/** A person's own home in the app: what needs doing, what is going on, what they use often. */
export default screen(function DashBoard() {
  const dashboard = useSource(ACT_LoadDashBoard_Modified);
  const guest = useSource(ACT_GetCurrentUser_Anonymous);
  const user = useSource(ACT_ShowUserDetails);
  // Either sign is enough. ACT_GetCurrentUser_Anonymous gives undefined when there is no user
  // record, and without the look at the roles such a guest would find no way to sign in here.
  const isGuest = !!guest || session.roles.includes('Anonymous'); // who may have no name yet
  return (
    <Page scroll="all" title={['Dashboard', 'لوحة البيانات']}>
      {isGuest && <Guest />}
      {user && <Welcome dashboard={dashboard} />}
      {dashboard && hasRegion(dashboard) && <Affairs of={dashboard} />}
      {dashboard && <Places isSignedIn={!!user} />}
    </Page>
  );
});

/** Where a person goes on to from here; it comes last, so that nothing moves away under a finger. */
const Places = part(({ isSignedIn }: { isSignedIn: boolean }) => (
  <>
    <Card title={['Payments and reports', 'المدفوعات والتقارير']}>
      <Entries>
        <Entry icon="history" title={['Payment history', 'سجل المدفوعات']} run={GET_UserBasedPaymentHistory} />
        {isSignedIn && <Entry icon="clipboard-check" title={['My inspection reports', 'تقارير التفتيش']} run={NF_ShowInspectionReports} />}
      </Entries>
    </Card>
    {isSignedIn && (
      <Card title={['My account', 'حسابي']}>
        <Entries>
          <Entry icon="user-round" title={['My profile', 'ملفي الشخصي']} run={ProfileModification} />
          <Entry icon="land-plot" title={['My plots', 'قطع أراضيّ']} run={showMyPlots} />
          <Entry icon="log-out" title={['Sign out', 'تسجيل الخروج']} run={ACT_SignoutGluu} />
        </Entries>
      </Card>
    )}
  </>
));

/**
 * ACT_LoadDashBoard_Modified sets one of these once the dashboard is prepared, by language and
 * kind of person. When a guest's preparation is answered with false it sets IsGuest instead, which
 * isn't asked for here: unless another flag is set, Affairs then stays away while Places still
 * shows.
 */
const hasRegion = ({ IsAnynmousGuestEn, IsAnyGuestArabic, IsEnglishUser, IsArabicUser }: Dashboard) =>
  IsAnynmousGuestEn || IsAnyGuestArabic || IsEnglishUser || IsArabicUser;
