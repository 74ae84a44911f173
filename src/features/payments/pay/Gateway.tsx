import { screen } from '../../../kit';
import { SitePage } from '../../../layouts/SitePage';
import type { PaymentOvikResponse } from './model';

/** The gateway's own page; its link back to the app ends it. */
export default screen(function Gateway({ Pgredirecturl }: PaymentOvikResponse) {
  return <SitePage title={['Payment', 'الدفع']} label={['Payment page', 'صفحة الدفع']} address={Pgredirecturl} />;
});
