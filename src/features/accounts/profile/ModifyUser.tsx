/*
 * Leads a person through three steps to change their account: identity, personal details and
 * address. Flags on the CreateUserRequest say which step is shown, and the functions in
 * ./modification check the current step before they set the next one. The fields write straight
 * into the identity and personal objects below the request, so the last step can submit the whole
 * root without gathering anything.
 */
import { today } from '../../../common/forms';
import { DateBox, DropDown, screen, TextBox, useSource } from '../../../kit';
import { Card } from '../../../layouts';
import { child } from '../../../runtime';
import { AddressStep } from '../details/AddressStep';
import { Create_NationalityDropDown_Modify, OCH_PopulateIdType } from '../details/choices';
import { CreateUserRequest, type CreateUserRoot } from '../details/model';
import { identityOf, personOf } from '../details/newRequest';
import { PersonalStep } from '../details/PersonalStep';
import { StepFrame } from '../details/StepFrame';
import { ACT_CheckUserAvailability } from '../details/userId';
import { ACT_ModifyUser_Submit, ACT_ShowAddressDetails_Edit, ACT_ShowPersonalDetails_Edit } from './modification';

/** A person changes the details of their account, in the steps in which it was made. */
export default screen(function ModifyUser(root: CreateUserRoot) {
  // The root must come with its request already attached; the screen doesn't make one.
  const request = child(root, CreateUserRequest)!;
  // Stays empty until the choices have loaded, and the personal step waits for it, while the
  // identity step can be shown at once.
  const nationality = useSource(Create_NationalityDropDown_Modify, personOf(request));
  // The functions in next stand in the order of the steps, and each leaves its own step. The last
  // one takes the root, which is what the server is sent, and the screen, which it closes on
  // success.
  return (
    <StepFrame
      title={['Your details', 'تعديل البيانات']}
      request={request}
      next={[
        () => ACT_ShowPersonalDetails_Edit(request),
        () => ACT_ShowAddressDetails_Edit(request),
        here => ACT_ModifyUser_Submit(root, here),
      ]}
      last={['Save', 'حفظ']}
    >
      {request.IsIdentityDetails && <Identity of={request} />}
      {request.IsPersonDetails && nationality && <PersonalStep request={request} nationality={nationality} />}
      {request.IsAddressDetails && <AddressStep request={request} />}
    </StepFrame>
  );
});

const Identity = screen(function Identity(request: CreateUserRequest) {
  const identity = identityOf(request);
  // IdType '1' stands for the identity card here. Its number can't be edited and no kind of
  // document is asked for; with another IdType both can be changed. ACT_ShowPersonalDetails_Edit
  // makes the same distinction when it skips hasDocument for '1'.
  const hasCard = identity.IdType === '1';
  return (
    <Card>
      <TextBox
        of={identity}
        at="UserId"
        keyboard="email"
        label={['User ID', 'اسم المستخدم']}
        onChange={() => ACT_CheckUserAvailability(identity)}
      />
      {!hasCard && (
        <DropDown of={identity} at="IDType_Foriegn" label={['Document', 'نوع الهوية']} onChange={() => OCH_PopulateIdType(identity)} />
      )}
      <TextBox
        of={identity}
        at="IdNumber"
        readOnly={hasCard}
        max={40}
        label={hasCard ? ['Identity card number', 'رقم بطاقة الهوية'] : ['Document number', 'رقم الهوية']}
      />
      <DateBox of={identity} at="ExpiryDate" min={today()} label={['Expiry date', 'تاريخ الانتهاء']} />
    </Card>
  );
});
