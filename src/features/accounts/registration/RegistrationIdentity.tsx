/*
 * Draws the fields of the identity step and binds them to the IdentityDetails of the request. The
 * Resident tick switches between the card number and the kind and number of another document,
 * while the expiry date, user ID and password are asked of everyone. Validate_IdentityDetails
 * later reads the same object and puts its errors on these fields by name.
 */
import { CheckBox, Container, DateBox, DropDown, screen, Text, TextBox } from '../../../kit';
import { Card } from '../../../layouts';
import { today } from '../../../common/forms';
import { ACT_ChangeLocal, OCH_PopulateIdType } from '../details/choices';
import type { CreateUserRequest, IdentityDetails } from '../details/model';
import { identityOf } from '../details/newRequest';
import { ACT_CheckUserAvailability } from '../details/userId';

/** The document that a person identifies with, and what they will sign in with. */
export const RegistrationIdentity = screen(function RegistrationIdentity(request: CreateUserRequest) {
  const identity = identityOf(request);
  // The expiry date has today as its lower bound, and isInTime applies the same bound again, so a
  // document that expires today still counts. The user ID is looked up on each change for an early
  // answer, and once more in ACT_ShowPersonalDetails before the next step.
  return (
    <>
      <Card>
        <CheckBox
          of={identity}
          at="Resident"
          label={['I am a resident with an identity card', 'أقيم في الدولة ولدي بطاقة هوية']}
          onChange={() => ACT_ChangeLocal(identity)}
        />
        {identity.Resident ? <CardNumber of={identity} /> : <Document of={identity} />}
        <DateBox of={identity} at="ExpiryDate" min={today()} label={['Expiry date', 'تاريخ الانتهاء']} />
      </Card>
      <Card>
        <TextBox
          of={identity}
          at="UserId"
          label={['User ID', 'اسم المستخدم']}
          placeholder={['At least 6 letters or digits', 'ما لا يقل عن 6 أحرف أو أرقام']}
          keyboard="email"
          onChange={() => ACT_CheckUserAvailability(identity)}
        />
        <TextBox of={identity} at="Password" hidden label={['Password', 'كلمة المرور']} />
        <Text
          look="note"
          text={[
            '8 to 12 characters: small and capital letters, a digit, and $ or @.',
            'من 8 إلى 12 خانة: حروف إنجليزية صغيرة وكبيرة ورقم و$ أو @.',
          ]}
        />
        <TextBox of={identity} at="confirmPassword" hidden label={['Password again', 'تأكيد كلمة المرور']} />
      </Card>
    </>
  );
});

/** The number begins with 784 for everyone; it reads from left to right in Arabic too. */
const CardNumber = screen(function CardNumber(identity: IdentityDetails) {
  // The 784 is fixed text and not part of EmiratesIDBlock2; splitCard sets it separately in
  // EmiratesID1. The limit of 30 is wider than the 12 digits asked for, because the checks use
  // what cardDigits makes of the entry and not the raw text.
  return (
    <>
      <Text look="TextBox" part="label" text={['Identity card number', 'رقم بطاقة الهوية']} />
      <Container look="cardNumber">
        <Text look="cardNumberStart" text="784" />
        <Container look="flexItem">
          <TextBox
            look="cardNumberRest"
            of={identity}
            at="EmiratesIDBlock2"
            keyboard="number"
            max={30}
            labelHidden
            label={['Identity card number, the 12 digits after 784', 'رقم بطاقة الهوية، 12 رقمًا بعد 784']}
            placeholder={['12 digits', 'أدخل 12 رقمًا']}
          />
        </Container>
      </Container>
    </>
  );
});

/**
 * The number typed here goes straight into IdNumber, the field that hasCard fills for residents.
 * Later code, such as ACT_SendOTP, can so read IdNumber for both.
 */
const Document = screen(function Document(identity: IdentityDetails) {
  return (
    <>
      <DropDown of={identity} at="IDType_Foriegn" label={['Document', 'نوع الهوية']} onChange={() => OCH_PopulateIdType(identity)} />
      <TextBox of={identity} at="IdNumber" max={40} label={['Document number', 'رقم الهوية']} />
    </>
  );
});
