/*
 * Shows the down payment as it already stands on the request, works out no amount itself, and
 * hands the same request on.
 */
import { screen } from '../../../kit';
import { NextStep, Page } from '../../../layouts';
import { open, say } from '../../../runtime';
import { FirstPayment } from '../plan/FirstPayment';
import type { JsonObject_2 } from './model';

/** The down payment of a request. */
export default screen(function ViewPayment(request: JsonObject_2) {
  // ACT_ViewAttachments copies the first five from the 'Downpayment' row of the plan; without such
  // a row they may be undefined, and only Amount has a fallback here.
  const { Downdate, downpayment, Tax, Ki, downTotal, Amount = 0 } = request;
  const run = () => open(say(['Smart_Installments.View_Distribution_pg7_EN', 'Smart_Installments.View_Distribution_pg7_AR']), request);
  return (
    <Page
      title={['Installment Request', 'طلب تقسيط']}
      next={<NextStep label={['Total Amount', 'المبلغ الإجمالي']} price={Amount} text={['Instalments', 'الأقساط']} run={run} />}
    >
      <FirstPayment date={Downdate} amount={downpayment} tax={Tax} fees={Ki} total={downTotal} />
    </Page>
  );
});
