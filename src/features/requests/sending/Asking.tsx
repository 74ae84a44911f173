import { Button, screen } from '../../../kit';
import { Card, Facts } from '../../../layouts';
import { open } from '../../../runtime';
import type { Root } from '../model';

/** In whose name the request goes out. */
export const Asking = screen(function Asking(request: Root) {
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
