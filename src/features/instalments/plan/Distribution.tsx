/*
 * Draws the last step of a request: what is due first, the cheques, and the statements to confirm.
 * The cards share one request object, and what a tap changes on it decides what is drawn next.
 * Ticking a statement recounts ToggleSelectAll, and as long as that is false neither the submit
 * step nor the draft button is there. Leafing sets the showlistview flags, from which the cheque
 * card works out its page. The cheques themselves are built anew from the request by
 * GET_distribution.
 */
import '../look';
import Big from 'big.js';
import { Button, CheckBox, Container, IconButton, part, Row, screen, Text, useSource } from '../../../kit';
import { Card, Entries, Entry, NextStep, Page, Price, Steps, Sum } from '../../../layouts';
import { say } from '../../../runtime';
import type { Installment_Request } from '../model';
import { ACT_Acknowledgement_list, ACT_CheckSelectAll } from './acknowledgements';
import { readableDate } from './dates';
import { allPayments, FirstPayment, sumOfPayments } from './FirstPayment';
import type { InstalmentDistribution, json_acknowledgement } from './model';
import { chequesOn, GET_distribution, hasPage, leafing, pageOf } from './schedule';
import { ACT_Draft_Request, ACT_ModifyDraftRequest, ACT_modifySubmitRequest, ACT_SubmitRequest } from './sending';

/** The whole plan, and what the person confirms before it is sent. */
export default screen(function Distribution(request: Installment_Request) {
  // ToggleSelectAll is true while all statements are ticked. A new down payment, a new number or
  // another payment type sets it back to false through confirmAnew, so a plan that has changed
  // can't be sent on an old confirmation.
  const { ToggleSelectAll: isConfirmed, modify, DownDate, DownPayment, Tax, KI_Fees, DownTotal, ATKI } = request;
  // The price is ATKI plus tax and fees. ATKI already contains the down payment, so that is not
  // added again: 1000 with a tax of 50 and fees of 20 gives 1070.
  const submit = isConfirmed && (
    <NextStep
      label={allPayments}
      price={sumOfPayments(ATKI, Tax, KI_Fees)}
      text={['Submit', 'إرسال']}
      run={here => (modify ? ACT_modifySubmitRequest : ACT_SubmitRequest)(request, here)}
    />
  );
  return (
    <Page title={['Installment Distribution', 'توزيعات القسط']} next={submit}>
      <Steps at={5} of={5} title={['Is this your plan?', 'هل تناسبك هذه الخطة؟']} />
      <Text
        look="body"
        text={['Please check it, then confirm it at the end of the page.', 'يرجى التحقق منها ثم تأكيدها في أسفل الصفحة.']}
      />
      <FirstPayment date={DownDate} amount={DownPayment} tax={Tax} fees={KI_Fees} total={DownTotal} />
      <Cheques of={request} />
      <Acknowledgements of={request} />
      {isConfirmed && (
        <Button
          look="btnSecondary"
          text={['Draft', 'مسودة']}
          run={here => (modify ? ACT_ModifyDraftRequest : ACT_Draft_Request)(request, here)}
        />
      )}
    </Page>
  );
});

const Cheques = screen(function Cheques(request: Installment_Request) {
  // These rows include the down payment as their first, which is why the count below the list is
  // rows.length - 1.
  const rows = useSource(GET_distribution, request);
  const page = pageOf(request);
  const shown = rows && chequesOn(page, rows);
  // Pages count from 1 but leafing from 0, so leafing[page - 2] leads one page back and
  // leafing[page] one page on. On page 2 these are entries 0 and 2, for pages 1 and 3. On page 1
  // the index is -1, which gives undefined and so no button back.
  const [back, on] = [leafing[page - 2], hasPage(request, page + 1) ? leafing[page] : undefined];
  // More than ten shown means that chequesOn gave up paging and returned all cheques, so there is
  // nothing to leaf through.
  const isLeafed = (back || on) && shown && shown.length <= 10;
  const [first, last] = [shown?.[0]?.installment, shown?.at(-1)?.installment];
  return (
    <Card title={['Instalments', 'الأقساط']}>
      <Entries of={shown} empty={['Nothing more is due.', 'لا توجد أقساط أخرى.']}>
        {row => <Cheque of={row} />}
      </Entries>
      {isLeafed && (
        <Row look="instalmentLine">
          {back && (
            <IconButton directional icon="chevron-left" label={['Earlier instalments', 'الأقساط السابقة']} run={() => back(request)} />
          )}
          <Container look="fillsLine">
            <Text
              look="note standsAloneText"
              text={[`${first} to ${last} of ${rows.length - 1}`, `من ${first} إلى ${last}، المجموع ${rows.length - 1}`]}
            />
          </Container>
          {on && <IconButton directional icon="chevron-right" label={['Later instalments', 'الأقساط التالية']} run={() => on(request)} />}
        </Row>
      )}
      <Sum label={['Total with the down payment', 'المبلغ الإجمالي مع الدفعة الأولى']} of={request.ATKI ?? 0} />
      <Sum isTotal label={allPayments} of={sumOfPayments(request.ATKI, request.Tax, request.KI_Fees)} />
    </Card>
  );
});
/**
 * Due can be unset when the plan has not been priced; it then shows as zero.
 */
const Cheque = screen(function Cheque({ installment, Date, Due = Big(0) }: InstalmentDistribution) {
  return <Entry title={[`Cheque ${installment}`, `شيك ${installment}`]} line={readableDate(Date)} end={<Price of={Due} />} />;
});

const Acknowledgements = screen(function Acknowledgements(request: Installment_Request) {
  // Until the source has an answer the card is drawn without statements.
  const items = useSource(ACT_Acknowledgement_list, request) ?? [];
  return (
    <Card
      title={['Please confirm', 'يرجى التأكيد']}
      note={[
        'Tick all of it: then you can send your request, or keep it as a draft.',
        'اختر جميع البنود لتتمكن من إرسال الطلب أو حفظه كمسودة.',
      ]}
    >
      {items.map(item => (
        <Acknowledgement key={item.Sno} of={item} request={request} />
      ))}
    </Card>
  );
});
const Acknowledgement = part(({ of, request }: { of: json_acknowledgement; request: Installment_Request }) => {
  // The box writes straight to the item's toggle, and ACT_CheckSelectAll then reads the toggles of
  // all items, so it has to run after the change.
  const { Contenten = '', Contentar = '', subcontent_EN, subcontent_AR } = of;
  return (
    <>
      <CheckBox of={of} at="toggle" label={[Contenten, Contentar]} onChange={() => ACT_CheckSelectAll(request)} />
      <Row>
        <Container look="instalmentIndent" />
        <Container look="fillsLine">
          <Text look="note" text={say([subcontent_EN, subcontent_AR])} />
        </Container>
      </Row>
    </>
  );
});
