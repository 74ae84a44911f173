/*
 * Shows the name and mobile number a request will go out with, and a button to change them.
 */
import { Button, screen } from '../../../kit';
import { Card, Facts } from '../../../layouts';
import { open } from '../../../runtime';
import type { Root } from '../model';
import { isKnown } from './submit';

/** In whose name the request goes out, once that is known. */
export const Asking = screen(function Asking(request: Root) {
  // Without a proved number and a proper name there is nothing settled to show, and an anonymous
  // request doesn't show them at all.
  if (!isKnown(request) || request.isAnonymous) return null;
  const change = () => open('QZ_24_7_Main.AccountDetails_Form', request);
  return (
    <Card title={['Who is asking?', 'من مقدم الطلب؟']} more={<Button look="cardControl" text={['Change', 'تعديل']} run={change} />}>
      <Facts
        of={[
          [['Name', 'الاسم'], request.ContactFullName],
          [['Mobile number', 'رقم الهاتف المحمول'], request.ContactMobileNumber],
        ]}
      />
    </Card>
  );
});
