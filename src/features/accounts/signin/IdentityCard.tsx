import '../look';
import { Container, Image, part, Row, Tap, Text } from '../../../kit';
import { say } from '../../../runtime';
import { NF_LoginUAEPASS } from './identity';

/** What the digital identity is, and the way in with it. */
export const IdentityCard = part(() => (
  <Container look="defaultCard gluuLoginContainer justifyContentCenter alignSelfCenter alignChildrenCenter">
    <Image name="UAEPass_logo" look="uaepassLogo" label={['UAE PASS', 'الهوية الرقمية']} />
    <Container look="spacingOuterMedium">
      <Text
        look="body textCenter"
        text={[
          'UAE PASS is a single trusted national digital identity for all citizens, residents and visitors.',
          'تعد الهوية الرقمية أول هوية وطنية رقمية لجميع المواطنين والمقيمين والزوار',
        ]}
      />
    </Container>
    <Image name="UAEPass_identity" look="uaepassImg" />
    <Tap
      look={say(['ActionButton gluuLoginBtn', 'ActionButton gluuLoginBtnAR'])}
      roles={['User', 'Anonymous', 'QuoravelAdmin']}
      run={NF_LoginUAEPASS}
    >
      <Row look="identityButton">
        <Image name="UAEPass_mark" look="identityMark" />
        <Text look="ActionButton gluuLoginBtn" part="caption" text={['Login with UAE Pass', 'الدخول بالهوية الرقمية']} />
      </Row>
    </Tap>
  </Container>
));
