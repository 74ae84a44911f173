/*
 * Gives the top of the dashboard its two faces: a banner that greets a signed-in person, and a
 * card where a guest signs in, registers or recovers an account. The banner takes its words from
 * the hour and its picture from the language. The guest's card needs no data. Whether it has a
 * picture is settled once, when the module loads: a column of 360 with letters at 1.3 leaves about
 * 277, which isn't over 280, so the picture is left out.
 */
import { Button, Container, Icon, Image, part, Row, Tap, Text, useSource } from '../../../kit';
import { Buttons, Card } from '../../../layouts';
import { clock, say, type Pair } from '../../../runtime';
import { column } from '../../../theme';
import { ProfileModification } from '../../accounts/profile/profile';
import { NF_ForgotPassword } from '../../accounts/recovery/password';
import { NF_ForgotUsername } from '../../accounts/recovery/userName';
import { ACT_CreatePublicUser } from '../../accounts/registration/registration';
import { DSS_CreateGluuLoginContext } from '../../accounts/signin/entry';
import type { Dashboard } from '../model';
import { NF_Notifications } from '../requests/notifications';
import { Dashboard_Hide } from './loading';

function greeting(): Pair {
  const hour = clock.now().getHours();
  // Evening runs across midnight, hence the "or": 17 to 23 and 0 to 3. So 3 is evening, 4 is
  // morning, 12 and 16 are afternoon. In Arabic afternoon and evening share one greeting.
  if (hour < 4 || hour >= 17) return ['Good evening', 'مساء الخير'];
  return hour < 12 ? ['Good morning', 'صباح الخير'] : ['Good afternoon', 'مساء الخير'];
}

/** Greets a signed-in person, whose name stands in the header, with the ways to their profile and notifications. */
export const Welcome = part(({ dashboard }: { dashboard?: Dashboard }) => {
  // The bell asks for exactly false, so it stays hidden while there is no display object yet, and
  // also when Dashboard_Hide falls back to its own with Hide_Notifications set to true.
  const display = useSource(Dashboard_Hide);
  // The picture must come first: it is positioned absolutely, so what follows is drawn over it.
  return (
    <Container look="welcome">
      <Image name={say(['Dashboard_background_En', 'Dashboard_background_Ar'])} look="welcomePicture" />
      <Row look="welcomeLine">
        <Text role="heading" look="headline welcomeText" text={greeting()} />
        {dashboard && display?.Hide_Notifications === false && (
          <Tap look="welcomeControl" label={['Notifications', 'إشعارات']} run={() => NF_Notifications(dashboard)}>
            <Icon name="bell" color="#ffffff" />
          </Tap>
        )}
        <Tap look="welcomeControl" label={['My profile', 'ملفي الشخصي']} run={ProfileModification}>
          <Icon name="user-round" color="#ffffff" />
        </Tap>
      </Row>
    </Container>
  );
});

/** Beside large letters a picture would leave the words too little of the line. */
const hasRoom = column.width / column.letters > 280;

/** A guest's way in, and back in. */
export const Guest = part(() => (
  <Card>
    <Row look="wayIn">
      <Container look="fillsLine">
        <Text role="heading" look="headline" text={['Welcome', 'أهلًا بك']} />
        <Text
          look="body"
          text={[
            'Sign in to find your requests, payments and favourites on every phone.',
            'سجّل دخولك لتجد طلباتك ومدفوعاتك ومفضلتك على أي هاتف.',
          ]}
        />
      </Container>
      {hasRoom && <Image name="Dashboard_welcome" look="wayInPicture" />}
    </Row>
    <Buttons>
      <Button text={['Sign in', 'تسجيل الدخول']} run={() => DSS_CreateGluuLoginContext()} />
      <Button look="btnSecondary" text={['Register', 'إنشاء حساب']} run={ACT_CreatePublicUser} />
    </Buttons>
    <Buttons>
      <Button look="btnText" text={['Forgot password?', 'نسيت كلمة المرور؟']} run={NF_ForgotPassword} />
      <Button look="btnText" text={['Forgot user name?', 'نسيت اسم المستخدم؟']} run={NF_ForgotUsername} />
    </Buttons>
  </Card>
));
