import { screen, WebFrame } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import type { PaymentOvikResponse } from './model';

/** The gateway's own page; its link back to the app ends it. */
export default screen(function Gateway({ Pgredirecturl }: PaymentOvikResponse) {
  return (
    <HeaderLayout title={['Payment', 'الدفع']} scroll="none">
      <WebFrame look="flexMain" label={['Payment page', 'صفحة الدفع']} address={Pgredirecturl} />
    </HeaderLayout>
  );
});
