import { screen } from '../../../kit';
import { NextStep, Page, ThankYou } from '../../../layouts';
import { open } from '../../../runtime';
import type { Response_Body } from './model';

/** The request has become a ticket, with a number to follow it by. */
export default screen(function Sent({ ExternalTranasactionId = '' }: Response_Body) {
  return (
    <Page
      title={['Thank You', 'شكرا']}
      next={<NextStep text={['Go To Dashboard', 'الذهاب الى لوحة البيانات']} run={() => open('Main.DashBoardFooter')} />}
    >
      <ThankYou
        title={['Thank You!', 'شكرًا لك!']}
        text={['Your request has been submitted successfully', 'تم تقديم طلبك بنجاح']}
        label={['INCIDENT ID', 'رقم الطلب']}
        number={ExternalTranasactionId}
      />
    </Page>
  );
});
