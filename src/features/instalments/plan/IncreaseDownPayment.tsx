/*
 * Lets the person type another down payment and shows why one was refused. The screen checks
 * nothing itself: ACT_Increase_DownPayment sets one of three flags on the request, or takes the
 * amount and closes the screen.
 */
import { formatAmount } from '../../../common/amounts';
import { Button, screen, Text, TextBox } from '../../../kit';
import { Card, NextStep, Page } from '../../../layouts';
import type { Pair } from '../../../runtime';
import type { Installment_Request } from '../model';
import { ACT_Increase_DownPayment } from './downPayment';

/** Another down payment: what is paid first needn't be paid later. */
export default screen(function IncreaseDownPayment(request: Installment_Request) {
  const { DownNote = 0, downempty, Downvalid, downmaxlimit } = request;
  const least = formatAmount(DownNote);
  // At most one flag is set by a save, since all three are cleared before the amount is checked.
  // Without a flag this is false and the box shows no error.
  const wrong: Pair | false = downempty
    ? ['*Enter Down Payment Amount', 'أدخل قيمة الدفعة الاولى*']
    : Downvalid
      ? [`*Enter ${least} or more`, `* أدخل ${least} أو أكثر`]
      : !!downmaxlimit && ['*Enter a value that is less than the total amount', '* أدخل قيمة أقل من المبلغ الإجمالي'];
  // Cancel leaves the plan as it was. The typed text stays in IncreaseDown, but ACT_Down_Payment
  // overwrites it at the next opening.
  return (
    <Page
      title={['Increase Down Payment', 'زيادة الدفعة المقدمة']}
      next={
        <NextStep
          roles={['Administrator', 'User', 'Anonymous', 'QuoravelAdmin']}
          text={['Save', 'حفظ']}
          run={here => ACT_Increase_DownPayment(request, here)}
        />
      }
    >
      <Card>
        <Text
          look="body"
          text={[`Note: Down payment amount should be ${least} or more`, `ملاحظة: يجب ألا يقل مبلغ الدفعة المقدمة عن ${least}`]}
        />
        <TextBox of={request} at="IncreaseDown" keyboard="decimal" label={['Down Payment Amount', 'قيمة الدفعة الاولى']} wrong={wrong} />
      </Card>
      <Button look="btnText" text={['Cancel', 'إلغاء']} run={here => here.close()} />
    </Page>
  );
});
