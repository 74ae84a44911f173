/*
 * Offers two ways on to someone whose phone didn't open the identity's app. Installing opens an
 * address chosen by the brand of the device and leaves this screen where it is. Going on in the
 * web closes this screen first, then asks the server for an address and opens it, unless the
 * person has moved on meanwhile.
 */
import '../look';
import { Button, Container, Image, screen, Text } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import { ACT_InstallUAEPAss, ACT_LoadUAEPassWeb, guests } from './identity';

/** The phone has no app of the digital identity: install it, or go on in its web page. */
export default screen(function IdentityInstall() {
  // The screen is given no object, so the way through the web creates a RedirectAppURL of its own.
  return (
    <HeaderLayout title={['Install UAE PASS App', 'قم بتثبيت تطبيق الهوية الرقمية']}>
      <Container look="defaultCard gluuLoginContainer justifyContentCenter alignSelfCenter alignChildrenCenter spacingOuterTop">
        <Image name="UAEPass_logo" look="uaepassLogo" label={['UAE PASS', 'الهوية الرقمية']} />
        <Container look="spacingOuterVerticalMedium">
          <Text
            look="body textCenter"
            text={[
              "Your phone doesn't have UAE PASS app installed. Please install to login/register.",
              'هاتفك ليس به تطبيق الهوية الرقمية .  الرجاء التثبيت لتسجيل الدخول / التسجيل.',
            ]}
          />
        </Container>
        <Image name="UAEPass_missing" look="uaepassImgInstall spacingOuterBottomMedium" />
        <Button look="identityWay" text={['Install', 'تثبيت']} roles={guests} run={ACT_InstallUAEPAss} />
        <Button
          look="btnSecondary identityWay"
          text={['Continue With Web', 'الاستمرار مع صفحة الويب']}
          roles={guests}
          run={ACT_LoadUAEPassWeb}
        />
      </Container>
    </HeaderLayout>
  );
});
