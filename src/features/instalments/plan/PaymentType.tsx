/*
 * Shows what is due first and lets the person choose how to pay it. The request holds both the
 * chosen type and the flags that say whether the list is open, so a tap changes the request and
 * the card follows. Changing the down payment opens another screen, which can also drop a type
 * whose maximum is now too low. The step to the plan is refused by goOnToPlan while no type is
 * chosen.
 */
import Big from 'big.js';
import { Button, screen } from '../../../kit';
import { Card, Entries, Entry, NextStep, Page, Steps, Sum } from '../../../layouts';
import { say } from '../../../runtime';
import type { Installment_Request } from '../model';
import { ACT_Down_Payment } from './downPayment';
import { readableDate } from './dates';
import { dueFirst } from './FirstPayment';
import { ACT_ChangePaymentType, ACT_showPT_DD, goOnToPlan, isPossible, RET_PaymentType } from './payment';

/** How the down payment is paid, and how much it is. */
export default screen(function PaymentType(request: Installment_Request) {
  // With two payments a single instalment follows the down payment, and the schedule gives the
  // last one LastDue, so that is the amount to show. From three payments on, Due_Amount is what
  // the instalments before the last one cost.
  const { DownTotal = Big(0), DownDate, Selected_InstallmentNumber, Due_Amount = Big(0), LastDue = Big(0) } = request;
  const next = <NextStep label={dueFirst} price={DownTotal} text={['Next', 'التالي']} run={() => goOnToPlan(request)} />;
  return (
    <Page title={['Installment Request', 'طلب تقسيط']} next={next}>
      <Steps at={4} of={5} title={['How do you pay first?', 'كيف تدفع الدفعة الأولى؟']} />
      <Card
        title={['Down payment', 'الدفعة الأولى']}
        more={<Button look="cardControl" text={['Change', 'تعديل']} run={() => ACT_Down_Payment(request)} />}
      >
        <Sum
          label={[`On ${readableDate(DownDate)}, with tax and fees`, `بتاريخ ${readableDate(DownDate)}، مع الضريبة والرسوم`]}
          of={DownTotal}
        />
        <Sum label={['Each instalment after it', 'كل قسط بعدها']} of={Selected_InstallmentNumber > 2 ? Due_Amount : LastDue} />
      </Card>
      <Types of={request} />
    </Page>
  );
});

/** The chosen type; a tap shows them all. */
const Types = screen(function Types(request: Installment_Request) {
  const { PaymentType: english, Payment_Type_AR: arabic, show_PT_DD: isOpen, show_PT_Value: isShown } = request;
  // Types whose maximum lies below DownTotal are left out. If the list is closed, or nothing is
  // left in it, the card falls back to a single entry, whose tap runs ACT_showPT_DD and fetches
  // the types if there are none.
  const types = isOpen ? RET_PaymentType(request).filter(type => isPossible(type, request)) : [];
  const chosen = isShown && say([english, arabic]);
  return (
    <Card title={['Payment type', 'طريقة الدفع']}>
      <Entries>
        {types.length ? (
          types.map(type => (
            <Entry
              key={type.Payment_Type}
              title={[type.Payment_Type ?? '', type.Payment_Type_AR ?? '']}
              isChosen={type.Payment_Type === english}
              run={() => ACT_ChangePaymentType(request, type)}
            />
          ))
        ) : (
          <Entry icon="wallet" title={chosen || ['Choose how to pay', 'اختر طريقة الدفع']} run={() => ACT_showPT_DD(request)} />
        )}
      </Entries>
    </Card>
  );
});
