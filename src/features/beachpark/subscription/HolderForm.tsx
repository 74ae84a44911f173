/*
 * Shows the first step of the subscription, where the holder's details and an optional picture of
 * the identity card are filled in. Every field writes to the one form object it is given, and its
 * onChange then has that field checked again by name. Mobile number and e-mail are rewritten
 * before their check, and the card number goes to changeCard. The picture lives on the same form,
 * so no state is kept here.
 */
import { asEmail, asMobile, unreadablePhoto } from '../../../common/forms';
import { Button, Chooser, DropDown, part, screen, TextBox, useSource } from '../../../kit';
import { Card, Steps } from '../../../layouts';
import { say } from '../../../runtime';
import { QzConvertStringToDocument } from '../../../widgets/QzConvertStringToDocument';
import { look } from '../../../theme';
import { QZUploadImageWidget } from '../../../widgets/QZUploadImageWidget';
import { bind } from '../../../widgets/widget';
import { changeCard, checkAgain, inOrder, nationalities } from './holder';
import type { Context_SubscriptionDetails } from './model';

/** The first step: whose subscription it is. */
export const Holder = screen(function Holder(form: Context_SubscriptionDetails) {
  // Asked for without an argument. The result passes through inOrder before the chooser gets it,
  // also while it is still undefined.
  const countries = useSource(nationalities);
  function changeMobile() {
    // Must come before the check: the rewritten number replaces what was typed, so checkAgain
    // judges the value that the form will keep.
    form.MobileNumber = asMobile(form.MobileNumber);
    checkAgain(form, 'MobileNumber');
  }
  function changeEmail() {
    // The same order as for the mobile number: first rewrite, then check.
    form.Email = asEmail(form.Email);
    checkAgain(form, 'Email');
  }
  return (
    <>
      <Steps at={1} of={3} title={['Who is the subscription for?', 'لمن هذا الاشتراك؟']} />
      <Card>
        <TextBox
          of={form}
          at="FullName"
          keyboard="name"
          max={100}
          label={['Full name', 'الاسم الكامل']}
          onChange={() => checkAgain(form, 'FullName')}
        />
        <TextBox
          of={form}
          at="EmiratesIDBlock2"
          keyboard="number"
          max={30}
          label={['Identity card: 12 digits after 784', 'بطاقة الهوية: 12 رقمًا بعد 784']}
          onChange={() => changeCard(form)}
        />
        <TextBox
          of={form}
          at="MobileNumber"
          keyboard="phone"
          max={20}
          label={['Mobile number', 'رقم الهاتف المحمول']}
          placeholder={['971501234567', '971501234567']}
          onChange={changeMobile}
        />
        <TextBox
          of={form}
          at="Email"
          keyboard="email"
          max={100}
          label={['E-mail address (optional)', 'البريد الإلكتروني (اختياري)']}
          onChange={changeEmail}
        />
        <DropDown
          labelHidden
          of={form}
          at="Gender"
          label={['Gender', 'الجنس']}
          none={['Select Gender', 'اختر الجنس']}
          onChange={() => checkAgain(form, 'Gender')}
        />
        <Chooser
          labelHidden
          of={form}
          at="Context_SubscriptionDetails_Nationality_Dropdown"
          from={inOrder(countries)}
          label={['Nationality', 'الجنسية']}
          none={['Select Nationality', 'اختر الجنسية']}
          onChange={() => checkAgain(form, 'Context_SubscriptionDetails_Nationality_Dropdown')}
        >
          {country => say([country.NameEn, country.NameAr])}
        </Chooser>
      </Card>
      <CardPicture of={form} />
    </>
  );
});

/**
 * The form's emiratesIdImage alone decides what shows: with a value, the picture and the Remove
 * button; without one, the upload. Both widgets are bound to that field, so a chosen photo, stored
 * as base64 text, switches the card to the picture, and Remove sets it to undefined and brings the
 * upload back. The widgets take plain strings, which is why their texts go through say first. The
 * size limit stands twice, as maxFileSize 7000 and as 7 MB in the message, so change both
 * together.
 */
const CardPicture = part(({ of: form }: { of: Context_SubscriptionDetails }) => (
  <Card
    title={['Picture of the identity card (optional)', 'صورة بطاقة الهوية (اختياري)']}
    more={
      form.emiratesIdImage && <Button look="cardControl" text={['Remove', 'إزالة']} run={() => void (form.emiratesIdImage = undefined)} />
    }
  >
    {form.emiratesIdImage ? (
      <QzConvertStringToDocument imageData={bind(form, 'emiratesIdImage')} dataType="base64" containerWidth={0} containerHeight={180} />
    ) : (
      <QZUploadImageWidget
        serviceFlag={false}
        style={[look('photoButton')]}
        outputType="base64"
        baseSixtyFour={bind(form, 'emiratesIdImage')}
        uploadText={say(['Add a photo', 'إضافة صورة'])}
        title={say(['Add a photo', 'إضافة صورة'])}
        previewImageWidth={120}
        previewImageHeight={80}
        maxFileSize={7000}
        maxSizeMessage={say([
          'This photo is too large. Please choose one of up to 7 MB.',
          'هذه الصورة كبيرة جدًا. يرجى اختيار صورة لا تتجاوز 7 ميغا بايت.',
        ])}
        serviceError={say(unreadablePhoto)}
      />
    )}
  </Card>
));
