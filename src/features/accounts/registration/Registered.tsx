import '../look';
import { Button, Container, Image, screen, Text } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';

export default screen(function Registered() {
  return (
    <HeaderLayout title={['Registered Successfully', 'مسجل بنجاح']}>
      <Container look="Container spacingInnerTopLarge spacingInnerBottomLarge spacingInnerLeftMedium spacingInnerRightMedium flexMain">
        <Image name="Account_registered" look="accountPicture" />
        <Text look="TextHeading4 font16 textCenter" text={['Your account has been registered successfully.', 'تم تسجيل حسابك بنجاح']} />
      </Container>
      <Container look="Container alignChildrenCenter justifyContentCenter alignSelfCenter">
        <Button look="ActionButton LandingPageButtonDemo alignSelfCenter accountOk" text={['Ok', 'موافق']} run={here => here.close()} />
      </Container>
    </HeaderLayout>
  );
});
