/*
 * Shows how often a request's instalments fall due and how many there are, read from the plan rows
 * that already belong to the request passed in. The same request object goes on to the next
 * screen.
 */
import { screen } from '../../../kit';
import { Card, Facts, NextStep, Page } from '../../../layouts';
import { child, children, open, say } from '../../../runtime';
import { Installment_Detail, JsonObject_4, type JsonObject_2 } from './model';
import { periodOf } from './requests';

/** How many instalments a request has, and how often they fall due. */
export default screen(function ViewNumber(request: JsonObject_2) {
  // Counts the rows of the plan, the down payment's own row included: 'Downpayment' and the
  // numbers 1 to 11 make 12.
  const payments = children(child(request, Installment_Detail), JsonObject_4).length;
  const run = () => open(say(['Smart_Installments.ViewAttachment_pg5_EN', 'Smart_Installments.ViewAttachment_pg5_AR']), request);
  return (
    <Page
      title={['Installment Details', 'تفاصيل القسط']}
      next={<NextStep label={['Total Amount', 'المبلغ الإجمالي']} price={request.Amount ?? 0} text={['Next', 'التالي']} run={run} />}
    >
      <Card>
        <Facts
          of={[
            [['Installment period', 'فترة التقسيط'], periodOf(request)],
            [['Number of instalments', 'عدد الأقساط'], String(payments)],
          ]}
        />
      </Card>
    </Page>
  );
});
