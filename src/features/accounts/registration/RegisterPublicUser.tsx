/*
 * Lays out registration as three steps on one screen: identity, personal details and address.
 * Flags on the request choose which step is drawn, and the actions in next stand in the same
 * order; the first two validate before they move on, the last submits. The personal step holds the
 * card for the contact code, and a changed contact there drops the earlier confirmation through
 * forgetCode.
 */
import { CheckBox, screen, useSource } from '../../../kit';
import { Card, Entries, Entry } from '../../../layouts';
import { child } from '../../../runtime';
import { AddressStep } from '../details/AddressStep';
import { Create_NationalityDropDown } from '../details/choices';
import { CreateUserRequest, type CreateUserRoot } from '../details/model';
import { personOf } from '../details/newRequest';
import { PersonalStep } from '../details/PersonalStep';
import { StepFrame } from '../details/StepFrame';
import { forgetCode } from './code';
import { ContactCode } from './ContactCode';
import {
  ACT_ShowAddressDetails,
  ACT_ShowPersonalDetails,
  ACT_ShowPolicy,
  ACT_ShowTermsCondition,
  ACT_SubmitPublicUser,
} from './registration';
import { RegistrationIdentity } from './RegistrationIdentity';

/** A guest makes an account. */
export default screen(function RegisterPublicUser(root: CreateUserRoot) {
  // The personal step isn't drawn until this list is there. The other two steps don't wait for it.
  const nationality = useSource(Create_NationalityDropDown);
  // The root must already hold a request. The steps all work on this one object, and the last
  // action needs the root as well, because the root is what gets submitted.
  const request = child(root, CreateUserRequest)!;
  return (
    <StepFrame
      title={['Registration Public User', 'تسجيل مستخدم']}
      request={request}
      next={[
        () => ACT_ShowPersonalDetails(request),
        () => ACT_ShowAddressDetails(request),
        here => ACT_SubmitPublicUser(request, root, here),
      ]}
      last={['Register', 'تسجيل']}
    >
      {request.IsIdentityDetails && <RegistrationIdentity of={request} />}
      {request.IsPersonDetails && nationality && (
        <PersonalStep request={request} nationality={nationality} contactChanged={() => forgetCode(personOf(request))}>
          <ContactCode request={request} personal={personOf(request)} />
        </PersonalStep>
      )}
      {request.IsAddressDetails && (
        <>
          <AddressStep request={request} />
          <Terms of={request} />
        </>
      )}
    </StepFrame>
  );
});

/**
 * The tick is kept in the request, and ACT_SubmitPublicUser sends nothing until it is set. Opening
 * the terms or the policy doesn't set it.
 */
const Terms = screen(function Terms(request: CreateUserRequest) {
  return (
    <Card>
      <Entries>
        <Entry icon="scroll-text" title={['Read the terms and conditions', 'قراءة الشروط والأحكام']} run={ACT_ShowTermsCondition} />
        <Entry icon="shield-check" title={['Read the privacy policy', 'قراءة سياسة الخصوصية']} run={ACT_ShowPolicy} />
      </Entries>
      <CheckBox of={request} at="TermsandConditions" label={['I agree to the terms and conditions', 'أوافق على الشروط والأحكام']} />
    </Card>
  );
});
