import type { PortalUser } from '../../accounts/model';
import { ProfileModification } from '../../accounts/profile/profile';
import { NF_ForgotPassword } from '../../accounts/recovery/password';
import { NF_ForgotUsername } from '../../accounts/recovery/userName';
import { ACT_CreatePublicUser } from '../../accounts/registration/registration';
import { DSS_CreateGluuLoginContext } from '../../accounts/signin/entry';
import { nameOf } from '../../../common/user';
import { Button, Container, Icon, Image, part, Row, Tap, Text, useSource } from '../../../kit';
import { clock, say, type Pair } from '../../../runtime';
import type { Dashboard } from '../model';
import { NF_Notifications } from '../requests/notifications';
import { Dashboard_Hide } from './loading';

function greeting(): Pair {
  const hour = clock.now().getHours();
  if (hour < 4 || hour >= 17) return ['Good evening', 'مساء الخير'];
  return hour < 12 ? ['Good morning', 'صباح الخير'] : ['Good afternoon', 'مساء الخير'];
}

/** Greets a signed-in person, with the ways to their profile and notifications. */
export const Welcome = part(({ of, dashboard }: { of: PortalUser; dashboard?: Dashboard | null }) => {
  const display = useSource(Dashboard_Hide);
  return (
    <Container look="welcome">
      <Image name={say(['Dashboard_background_En', 'Dashboard_background_Ar'])} look="welcomePicture" />
      <Row look="welcomeLine">
        <Container look="welcomeWords">
          <Text look="welcomeText" text={greeting()} />
          <Text look="welcomeName" lines={2} text={nameOf(of)} />
        </Container>
        {dashboard && display?.Hide_Notifications === false && (
          <Tap look="welcomeControl" label={['Notifications', 'إشعارات']} run={() => NF_Notifications(dashboard)}>
            <Icon name="bell" color="#ffffff" />
          </Tap>
        )}
        <Tap look="welcomeControl" label={['My profile', 'ملفي الشخصي']} run={ProfileModification}>
          <Icon name="user" color="#ffffff" />
        </Tap>
      </Row>
    </Container>
  );
});

/** A guest's way in, and back in. */
export const Guest = part(() => (
  <Container look="wayIn">
    <Row look="wayInRow">
      <Container look="flexItem">
        <Text role="heading" look="wayInTitle" text={['Welcome', 'أهلًا بك']} />
        <Text look="wayInText" text={['Sign in to find your requests, payments and favourites on every phone.', 'سجّل دخولك لتجد طلباتك ومدفوعاتك ومفضلتك على أي هاتف.']} />
      </Container>
      <Image name="Dashboard_welcome" look="wayInPicture" />
    </Row>
    <Row look="wayInRow">
      <Button look="wayInMain" text={['Sign in', 'تسجيل الدخول']} run={DSS_CreateGluuLoginContext} />
      <Button look="wayInHalf" text={['Register', 'إنشاء حساب']} run={ACT_CreatePublicUser} />
    </Row>
    <Row look="wayInRow">
      <Button look="wayInLink" text={['Forgot password?', 'نسيت كلمة المرور؟']} run={NF_ForgotPassword} />
      <Button look="wayInLink" text={['Forgot user name?', 'نسيت اسم المستخدم؟']} run={NF_ForgotUsername} />
    </Row>
  </Container>
));
