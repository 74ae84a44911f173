/*
 * Draws the home screen from three sources that load independently: the dashboard, whether the
 * person is a guest, and the signed-in user. Each part appears as soon as its own source allows,
 * so a failed dashboard still leaves the greeting and the entries usable. The user also decides
 * which entries Places offers: payment history is there for everybody, while vouchers, inspection
 * reports and the account section need a signed-in person.
 */
import { ACT_ShowUserDetails } from '../../common/user';
import { NF_ShowInspectionReports } from '../../food/inspectionReports';
import { Button, Container, part, screen, useSource } from '../../kit';
import { HeaderLayout } from '../../layouts/HeaderLayout';
import { GET_UserBasedPaymentHistory } from '../../payments/history';
import { GetUserBased_VoucherDetails } from '../../payments/vouchers';
import { ProfileModification } from '../../accounts/profile/profile';
import { ACT_SignoutGluu } from '../../accounts/signin/signOut';
import { Entry } from '../Entry';
import type { Dashboard } from '../model';
import { Nothing, Section } from '../Section';
import { Affairs } from './Affairs';
import { ACT_GetCurrentUser_Anonymous, loadAgain, loadDashboard } from './loading';
import { Guest, Welcome } from './Welcome';

/** A person's own home in the app: what needs doing, what is going on, what they use often. */
export default screen(function DashBoard() {
  // Three states matter below: undefined draws neither Missing nor Places, null draws Missing with
  // its button to try again, and an object draws Welcome's share and perhaps Affairs. Places
  // accepts both null and an object, so don't merge the two empty values.
  const dashboard = useSource(loadDashboard);
  const guest = useSource(ACT_GetCurrentUser_Anonymous);
  // Stays undefined for a guest and also when the role check fails, so this is not the opposite of
  // guest: both can be empty at once, and then neither greeting is drawn.
  const user = useSource(ACT_ShowUserDetails);
  return (
    <HeaderLayout scroll="all" title={['Dashboard', 'لوحة البيانات']}>
      <Container look="personalPage">
        {guest && <Guest />}
        {user && <Welcome of={user} dashboard={dashboard} />}
        {dashboard === null && <Missing />}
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
          <Entry icon="receipt-text" text={['My vouchers', 'قسائمي']} run={GetUserBased_VoucherDetails} />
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

/** The way to try again where the dashboard would stand. */
const Missing = part(() => (
  <Container look="innerCard">
    <Nothing picture="No_connection" text={['Your dashboard can’t be shown just now.', 'لا يمكن عرض لوحة بياناتك الآن.']} />
    <Button text={['Try again', 'حاول مرة أخرى']} run={loadAgain} />
  </Container>
));

/**
 * One set flag is enough. With none set, Affairs is left out although the dashboard has loaded,
 * and Places still follows.
 */
const hasRegion = ({ IsAnynmousGuestEn, IsAnyGuestArabic, IsEnglishUser, IsArabicUser }: Dashboard) =>
  IsAnynmousGuestEn || IsAnyGuestArabic || IsEnglishUser || IsArabicUser;
