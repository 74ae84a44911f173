/*
 * Shows the saved account in three sections and leads on to changing or deleting it. The values
 * come from the objects that partsOf finds for the saved account, and dates and codes are turned
 * into readable text on the way. Deletion takes two steps: the button sets isDelete, which opens
 * the popup, and the popup's own button sends the request.
 */
import { formatDate, parseDate } from '../../../common/days';
import { Button, Image, part, Popup, screen, Text, useSource } from '../../../kit';
import { Buttons, Card, Facts, NextStep, Page, type KnownFact } from '../../../layouts';
import { say, type Pair } from '../../../runtime';
import { documentOf, nationalityOf, NF_GetNationalities } from '../details/choices';
import { ForeignDocument } from '../details/model';
import { ACT_Delete_Signout_User, ACT_isDelete } from './deletion';
import type { UserSaved_Details } from './model';
import { ModifyUserDetails_User, partsOf } from './profile';

/** The person's saved account. */
export default screen(function Profile(saved: UserSaved_Details) {
  const { identity, personal, address } = partsOf(saved);
  // An IdType that stands for a foreign document gives a key of ForeignDocument, whose entry
  // labels the number; without such a key the label is that of the identity card.
  const document = documentOf(identity.IdType);
  // The account holds just the code of the nationality. The list loads separately, so this is
  // undefined at first, and also when no entry has that code; the line then has no value, and the
  // rest of the page doesn't wait.
  const nationality = useSource(NF_GetNationalities)?.find(({ Code }) => Code === personal.NationalityID);
  // Missing parts of the name are filtered out before joining, so a first name 'A' and a last name
  // 'B' without a father's name give 'A B' with one space. Dates are saved as text and must be
  // parsed before they can be formatted. "Keep it" merely sets isDelete back to false, which
  // closes the popup with nothing sent; "Delete" passes its screen along, because the deletion
  // closes it.
  return (
    <Page
      title={['My Profile', 'ملفي']}
      next={<NextStep text={['Change my details', 'تعديل بياناتي']} run={here => ModifyUserDetails_User(saved, here)} />}
    >
      <Section
        title={['Identity', 'الهوية']}
        lines={[
          [['User ID', 'اسم المستخدم'], identity.UserId],
          [document ? ForeignDocument[document] : ['Identity card', 'بطاقة الهوية'], identity.IdNumber],
          [['Valid until', 'تاريخ الانتهاء'], formatDate(parseDate(identity.IdExpiryDate))],
        ]}
      />
      <Section
        title={['About you', 'بياناتك الشخصية']}
        lines={[
          [['Name', 'الاسم'], [personal.FirstName, personal.FatherName, personal.LastName].filter(Boolean).join(' ')],
          [['Gender', 'الجنس'], say(personal.Gender === '0' ? ['Male', 'ذكر'] : ['Female', 'أنثى'])],
          [['Date of birth', 'تاريخ الميلاد'], formatDate(parseDate(personal.DateOfBirth))],
          [['Nationality', 'الجنسية'], nationality && nationalityOf(nationality)],
          [['Mobile number', 'رقم الهاتف المحمول'], personal.MobileNo],
          [['Home telephone', 'هاتف المنزل'], personal.HomePhone],
          [['E-mail address', 'البريد الإلكتروني'], personal.EmailId],
        ]}
      />
      <Section
        title={['Address', 'العنوان']}
        lines={[
          [['Geo-address number', 'رقم العنوان الجغرافي'], address.TolvarNo],
          [['Unit', 'الوحدة'], address.UnitNo],
          [['Floor', 'الطابق'], address.FloorNo],
          [['Building', 'المبنى'], address.Building],
          [['Street', 'الشارع'], address.Street],
          [['Area', 'المنطقة'], address.Area],
          [['City', 'المدينة'], address.City],
          [['P.O. box', 'صندوق البريد'], address.POBOX],
        ]}
      />
      <Button look="btnText" text={['Delete my account', 'حذف حسابي']} run={() => ACT_isDelete(saved)} />
      <Popup of={saved} at="isDelete" label={['Delete your account?', 'هل تريد حذف حسابك؟']}>
        <Image name="Account_deletion" look="standsAlonePicture" />
        <Text
          text={[
            'We will ask the support team to delete your account, and sign you out. Requests and payments that are still open are settled first.',
            'سنطلب من فريق الدعم حذف حسابك، وسيتم تسجيل خروجك. نستكمل أولًا الطلبات الجارية والمبالغ المستحقة.',
          ]}
        />
        <Buttons>
          <Button look="btnSecondary" text={['Keep it', 'الإبقاء عليه']} run={() => void (saved.isDelete = false)} />
          <Button look="btnDanger" text={['Delete', 'حذف']} run={here => ACT_Delete_Signout_User(saved, here)} />
        </Buttons>
      </Popup>
    </Page>
  );
});

/** What the account holds of one kind; what it doesn't hold isn't shown. */
const Section = part(({ title, lines }: { title: Pair; lines: KnownFact[] }) =>
  lines.some(([, value]) => value) ? (
    <Card title={title}>
      <Facts of={lines} />
    </Card>
  ) : null,
);
