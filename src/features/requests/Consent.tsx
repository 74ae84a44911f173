/*
 * Shows the tick boxes that close a request form, each bound straight to a field of the request,
 * so there is nothing to hand over when the form is sent.
 */
import { CheckBox, Field, screen, TextBox } from '../../kit';
import { Card } from '../../layouts';
import type { Root } from './model';

/** What the person wants kept, hidden, and agrees to. */
export const Consent = screen(function Consent(request: Root) {
  // The box for the address's name is there only while saveAddress is ticked; unticking hides it
  // but doesn't clear Label. The choice to stay anonymous depends on isAnonymousType, which
  // findAsker sets from the service's data when the request is launched.
  return (
    <Card>
      <CheckBox of={request} at="saveAddress" label={['Save Address', 'حفظ الموقع']} />
      {request.saveAddress && (
        <TextBox
          of={request}
          at="Label"
          max={200}
          labelHidden
          label={['Name of the address', 'اسم العنوان']}
          placeholder={['Name your Address', 'اسم العنوان']}
        />
      )}
      {request.isAnonymousType && (
        <CheckBox of={request} at="isAnonymous" label={['Please Keep me anonymous', 'يرجى إبقاء معلوماتي الشخصية سرية']} />
      )}
      <Field of={request} at="CheckedTerms" kind="" label={['Terms', 'الشروط']} labelHidden>
        <CheckBox
          of={request}
          at="CheckedTerms"
          label={[
            'I accept the Terms & Conditions and verify that the above information is correct *',
            'أوافق على الشروط والأحكام وتحققت من صحة المعلومات المذكورة أعلاه',
          ]}
        />
      </Field>
    </Card>
  );
});
