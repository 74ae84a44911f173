import { CheckBox, Container, screen, Tap, Text, useSource } from '../../../kit';
import { child } from '../../../runtime';
import { AddressStep } from '../request/AddressStep';
import { Create_NationalityDropDown } from '../request/choices';
import { CreateUserRequest, type CreateUserRoot } from '../request/model';
import { personOf } from '../request/newRequest';
import { PersonalStep } from '../request/PersonalStep';
import { StepFrame } from '../request/StepFrame';
import { ContactCode } from './ContactCode';
import { RegistrationIdentity } from './RegistrationIdentity';
import { ACT_ShowAddressDetails, ACT_ShowPolicy, ACT_ShowTermsCondition, ACT_SubmitPublicUser } from './registration';

/** A guest makes an account. */
export default screen(function RegisterPublicUser(root: CreateUserRoot) {
  const nationality = useSource(Create_NationalityDropDown);
  const request = child(root, CreateUserRequest)!;
  return (
    <StepFrame request={request}>
      {request.IsIdentityDetails && <RegistrationIdentity of={request} />}
      {request.IsPersonDetails && nationality && (
        <PersonalStep request={request} nationality={nationality} next={() => ACT_ShowAddressDetails(request)}>
          <ContactCode request={request} personal={personOf(request)} />
        </PersonalStep>
      )}
      {request.IsAddressDetails && (
        <AddressStep request={request} submit={here => ACT_SubmitPublicUser(request, root, here)} caption={['Register', 'تسجيل']}>
          <Terms of={request} />
        </AddressStep>
      )}
    </StepFrame>
  );
});

const Terms = screen(function Terms(request: CreateUserRequest) {
  return (
    <Container look="accountCard">
      <Tap role="link" look="linkLine" run={ACT_ShowTermsCondition}>
        <Text look="linkLine" text={['Read the terms and conditions', 'قراءة الشروط والأحكام']} />
      </Tap>
      <Tap role="link" look="linkLine" run={ACT_ShowPolicy}>
        <Text look="linkLine" text={['Read the privacy policy', 'قراءة سياسة الخصوصية']} />
      </Tap>
      <CheckBox of={request} at="TermsandConditions" label={['I agree to the terms and conditions', 'أوافق على الشروط والأحكام']} />
    </Container>
  );
});
