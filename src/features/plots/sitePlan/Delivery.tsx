/*
 * Edits the delivery details directly on the request, so the fields hold what was typed before
 * Save is pressed. Save hands the request and this screen to keepDelivery, which takes it from
 * there.
 */
import { asMobile } from '../../../common/forms';
import { screen, Text, TextBox } from '../../../kit';
import { Card, NextStep, Page } from '../../../layouts';
import { longest } from '../limits';
import { serviceName } from '../name';
import type { SitePlanInputDTO } from './model';
import { keepDelivery } from './sending';

/** Where the courier brings the plan. */
export default screen(function Delivery(request: SitePlanInputDTO) {
  // Name and address take their limits from longest, 200 and 400 letters. The mobile number has
  // its own limit of 20 and is rewritten through asMobile on change.
  return (
    <Page title={serviceName} next={<NextStep text={['Save', 'حفظ']} run={here => keepDelivery(request, here)} />}>
      <Card title={['Where shall we bring it?', 'أين نوصلها؟']}>
        <TextBox of={request} at="Delivery_name" keyboard="name" max={longest.name} label={['Name', 'الاسم']} />
        <TextBox
          of={request}
          at="Delivery_mobile"
          keyboard="phone"
          max={20}
          label={['Mobile number', 'رقم الهاتف المحمول']}
          onChange={() => void (request.Delivery_mobile = asMobile(request.Delivery_mobile))}
        />
        <TextBox of={request} at="Delivery_address" lines={3} max={longest.address} label={['Address', 'العنوان']} />
        <Text look="note" text={['The courier calls before coming.', 'يتصل بك المندوب قبل الوصول.']} />
      </Card>
    </Page>
  );
});
