/*
 * Shows the steps by which a guest registers: identity, personal details with a contact code, then
 * address with the terms. Flags on the request decide which step is seen, so the actions move on
 * by changing the request and not by opening another page.
 */
import { screen, useSource } from '../../kit';
import { child } from '../../runtime';
import { AddressStep } from './AddressStep';
import { Create_NationalityDropDown } from './choices';
import { CreateUserRequest, type CreateUserRoot } from './model';
import { PersonalStep } from './PersonalStep';
import { RegistrationIdentity } from './RegistrationIdentity';
import { ACT_ShowAddressDetails, ACT_SubmitPublicUser } from './registration';
import { ContactCode } from './ContactCode';
import { personOf } from './request';
import { StepFrame } from './StepFrame';
import { Terms } from './Terms';

/** A guest makes an account. */
export default screen(function RegisterPublicUser(root: CreateUserRoot) {
  // The personal step waits for this list: until it is there, nothing is drawn inside the frame
  // for that step.
  const nationality = useSource(Create_NationalityDropDown);
  // The root must already have its request, as the flags are read without a check.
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
