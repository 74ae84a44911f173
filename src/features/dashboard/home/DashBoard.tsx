import '../look';
import { ACT_ShowUserDetails } from '../../../common/user';
import { NF_ShowInspectionReports } from '../../food/inspectionReports';
import { Container, part, screen, useSource } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import { GET_UserBasedPaymentHistory } from '../../payments/history';
import { GetUserBased_VoucherDetails } from '../../payments/vouchers';
import { ProfileModification } from '../../accounts/profile/profile';
import { ACT_SignoutGluu } from '../../accounts/signin/signOut';
import { Entry } from '../Entry';
import type { Dashboard } from '../model';
import { Section } from '../Section';
import { tried, TryAgain } from '../TryAgain';
import { Affairs } from './Affairs';
import { ACT_GetCurrentUser_Anonymous, ACT_LoadDashBoard_Modified } from './loading';
import { Guest, Welcome } from './Welcome';

const loadDashboard = tried(ACT_LoadDashBoard_Modified);
const findGuest = tried(ACT_GetCurrentUser_Anonymous);

/** A person's own home in the app: what needs doing, what is going on, what they use often. */
export default screen(function DashBoard() {
  const dashboard = useSource(loadDashboard);
  const guest = useSource(findGuest);
  const user = useSource(ACT_ShowUserDetails);
  return (
    <HeaderLayout scroll="all" title={['Dashboard', 'لوحة البيانات']}>
      <Container look="personalPage">
        {guest && <Guest />}
        {user && <Welcome of={user} dashboard={dashboard} />}
        {dashboard === null && <TryAgain text={['Your dashboard can’t be shown just now.', 'لا يمكن عرض لوحة بياناتك الآن.']} flows={[loadDashboard, findGuest, ACT_ShowUserDetails]} />}
        {dashboard && hasRegion(dashboard) && <Affairs of={dashboard} />}
        {dashboard !== undefined && <Places isSignedIn={!!user} />}
      </Container>
    </HeaderLayout>
  );
});

/** Where a person goes on to from here; it comes last, so that nothing moves away under a finger. */
const Places = part(({ isSignedIn }: { isSignedIn: boolean }) => (
  <>
    <Section title={['Payments and reports', 'المدفوعات والتقارير']}>
      <Entry icon="history" text={['Payment history', 'سجل المدفوعات']} run={GET_UserBasedPaymentHistory} />
      {isSignedIn && (
        <>
          <Entry icon="receipt-text" text={['My vouchers', 'سندات الدفع']} run={GetUserBased_VoucherDetails} />
          <Entry icon="clipboard-check" text={['My inspection reports', 'تقارير التفتيش']} run={NF_ShowInspectionReports} />
        </>
      )}
    </Section>
    {isSignedIn && (
      <Section title={['My account', 'حسابي']}>
        <Entry icon="user-round" text={['My profile', 'ملفي الشخصي']} run={ProfileModification} />
        <Entry icon="log-out" text={['Sign out', 'تسجيل الخروج']} run={ACT_SignoutGluu} />
      </Section>
    )}
  </>
));

const hasRegion = ({ IsAnynmousGuestEn, IsAnyGuestArabic, IsEnglishUser, IsArabicUser }: Dashboard) =>
  IsAnynmousGuestEn || IsAnyGuestArabic || IsEnglishUser || IsArabicUser;
