/*
 * Lets a person choose how often to pay and in how many instalments, and shows what the plan comes
 * to. All answers live on the request: the period, the chosen number and the flags that open or
 * hide parts of the page are read from it, and the functions from './number' are called with it
 * when something is pressed. The plan and the down payment appear only once hasPlan accepts the
 * request. The import of '../look' is there for its effect, as it registers the instalmentLine
 * class used below.
 */
import '../look';
import Big from 'big.js';
import { arabicPlurals } from '../../../common/texts';
import { Button, part, RadioRow, Row, screen, Tap, Text, useSource } from '../../../kit';
import { Card, NextStep, Page, Steps, Sum } from '../../../layouts';
import { counted } from '../../../runtime';
import type { Installment_Request } from '../model';
import { allPayments, dueFirst, FirstPayment, sumOfPayments } from '../plan/FirstPayment';
import type { No_Of_Installments } from './model';
import {
  ACT_DropDown_NoIns,
  ACT_Select_NoofInstallment,
  GET_NoOfInstallmentsList,
  goOnToDocuments,
  hasPlan,
  Select_NoofInstallments_2,
  tooSmall,
} from './number';

/** How many instalments, how often, and what that comes to. */
export default screen(function NumberOfInstalments(request: Installment_Request) {
  // While periodchange is up, neither the number nor the tooSmall text is shown, since there is no
  // answer yet for the new period. After that a number above 1 brings up the choice, and 0 or 1
  // the text, as a plan needs at least one instalment after the down payment.
  const { ATKI = Big(0), Installment_Period, periodchange: isUnanswered, Selected_InstallmentNumber: chosen, DownTotal } = request;
  // Decides what the bar asks for: the down payment's total once there is a plan, the whole ATKI
  // before that. Both bars run the same step, so goOnToDocuments is also called with a request
  // that has no plan yet.
  const isPriced = hasPlan(request);
  const run = () => goOnToDocuments(request);
  const next = isPriced ? (
    <NextStep label={dueFirst} price={DownTotal} text={['Next', 'التالي']} run={run} />
  ) : (
    <NextStep label={['Total Amount', 'المبلغ الإجمالي']} price={ATKI} text={['Next', 'التالي']} run={run} />
  );
  return (
    <Page title={['Installment Details', 'تفاصيل القسط']} next={next}>
      <Steps at={2} of={5} title={['How often do you want to pay?', 'كل كم شهر تريد الدفع؟']} />
      <Card>
        <RadioRow
          chips
          of={request}
          at="Installment_Period"
          label={['Installment period', 'فترة التقسيط']}
          onChange={() => Select_NoofInstallments_2(request)}
        />
        {Installment_Period && !isUnanswered && (chosen > 1 ? <Numbers of={request} /> : <Text look="body" text={tooSmall} />)}
      </Card>
      {isPriced && (
        <>
          <Plan of={request} />
          <FirstPayment date={request.DownDate} amount={request.DownPayment} tax={request.Tax} fees={request.KI_Fees} total={DownTotal} />
        </>
      )}
    </Page>
  );
});

/** The chosen number, and all others once somebody wants another one. */
const Numbers = screen(function Numbers(request: Installment_Request) {
  const { Selected_InstallmentNumber: chosen, Show_DropDown_NoIns: isOpen } = request;
  return (
    <>
      <Row look="instalmentLine">
        <Text look="body textFills" text={['Number of instalments', 'عدد الأقساط']} />
        <Text look="amount" text={String(chosen)} />
        <Button look="cardControl" text={isOpen ? ['Close', 'إغلاق'] : ['Change', 'تعديل']} run={() => ACT_DropDown_NoIns(request)} />
      </Row>
      {isOpen && <Choices of={request} />}
    </>
  );
});
const Choices = screen(function Choices(request: Installment_Request) {
  // Kept in a component of its own, so the list is asked for only while the choice is open; a hook
  // could not be called conditionally inside Numbers. Until there is a list, no chips are drawn.
  const numbers = useSource(GET_NoOfInstallmentsList, request) ?? [];
  return (
    <Row look="choiceChips">
      {numbers.map(number => (
        <Choice key={number.NoOfInstallments_Value} of={number} request={request} />
      ))}
    </Row>
  );
});
const Choice = part(({ of, request }: { of: No_Of_Installments; request: Installment_Request }) => {
  // Compares with the number on the request, so the mark moves when ACT_Select_NoofInstallment
  // changes that number.
  const isChosen = of.NoOfInstallments_Value === request.Selected_InstallmentNumber;
  const look = isChosen ? 'choiceChip choiceChipHere' : 'choiceChip';
  return (
    <Tap look="markLine" pressed={isChosen} run={() => ACT_Select_NoofInstallment(of, request)}>
      <Row look={look}>
        <Text look={look} part="label" text={String(of.NoOfInstallments_Value)} />
      </Row>
    </Tap>
  );
});

/** What the number means: the down payment is the first of the instalments. */
const Plan = screen(function Plan(request: Installment_Request) {
  // The amounts fall back to a Big zero because eq is called on one of them below.
  const { Selected_InstallmentNumber: chosen, DownPayment = Big(0), Due_Amount = Big(0), LastDue = Big(0), ATKI = Big(0) } = request;
  const rest = chosen - 1;
  // How many of the later instalments share one amount. With 4 chosen, rest is 3: if Due_Amount
  // and LastDue are both 200, the card shows 3 × 200 and no last line; with 233.33 and 233.34 it
  // shows 2 × 233.33 and then the last one. With 2 chosen, rest is 1 and only LastDue is shown.
  // The amounts are objects, so === would not compare their values.
  const same = Due_Amount.eq(LastDue) ? rest : rest - 1;
  return (
    <Card
      title={['Your plan', 'خطة التقسيط']}
      note={[
        `${chosen} instalments are the down payment and ${rest} more.`,
        `عدد الأقساط ${chosen}: الدفعة الأولى ثم ${counted(rest, arabicPlurals.instalment)}.`,
      ]}
    >
      <Sum label={['Down payment', 'الدفعة الأولى']} of={DownPayment} />
      {rest > 1 && <Sum label={[`${same} × instalment`, `القسط × ${same}`]} of={Due_Amount} />}
      {same < rest || rest === 1 ? <Sum label={['Last instalment', 'القسط الأخير']} of={LastDue} /> : null}
      <Sum label={['Total Amount', 'المبلغ الإجمالي']} of={ATKI} />
      <Sum label={['Tax and fees', 'الضريبة والرسوم']} of={sumOfPayments(Big(0), request.Tax, request.KI_Fees)} />
      <Sum isTotal label={allPayments} of={sumOfPayments(ATKI, request.Tax, request.KI_Fees)} />
    </Card>
  );
});
