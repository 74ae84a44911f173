/*
 * Lists the vouchers that can be paid in instalments and lets a person tick them into the request.
 * A tick flips the AddFlag of the voucher and refreshes the request, from which both the list and
 * the total are taken. When a bounced cheque holds the person, the same list stays readable, but
 * the reason appears above it and neither ticks nor the step onward are offered.
 */
import '../look';
import Big from 'big.js';
import { Container, IconButton, Row, screen, Text, TextBox, useSource } from '../../../kit';
import { Card, Entries, Entry, NextStep, Page, Price } from '../../../layouts';
import { ltr, say } from '../../../runtime';
import type { fetchVoucherDetails_1_3, Installment_Request } from '../model';
import { GET_AddedVoucherList } from './added';
import { ACT_Search_Vouchers, GET_AddedVoucherList_2, GET_UnsetttledFines, tick } from './unsettled';

/** The vouchers that can go into the request: a tick puts one in. */
export default screen(function Unsettled(request: Installment_Request) {
  // ACT_FeesFines writes the hold and its two messages to the request before it opens this screen;
  // nothing is asked again here.
  const { HoldRelease_Bouncecheque: isHeld, BounceMessage_EN, BounceMessage_AR, ATKI = Big(0) } = request;
  const vouchers = useSource(GET_UnsetttledFines, request);
  // Called for its effect, not its result: it adds up the ticked vouchers and writes ATKI, which
  // the step below shows as the price. Without it the total would not follow the ticks.
  useSource(GET_AddedVoucherList, request);
  const find = () => ACT_Search_Vouchers(request);
  // The step closes this screen before it opens the request, so going back from the request
  // doesn't lead here.
  const next = !isHeld && (
    <NextStep
      label={['Total Amount', 'المبلغ الإجمالي']}
      price={ATKI}
      text={['View Request', 'عرض الطلب']}
      run={here => GET_AddedVoucherList_2(request, here)}
    />
  );
  // Under a hold both the tick and the action are undefined, not merely false, so a row is neither
  // shown as unticked nor given anything to run.
  const entry = (voucher: fetchVoucherDetails_1_3) => {
    const { EpayVoucherRefNo = '', ServiceName = '', ServiceNameAR = '', AmountDecimal = 0, AddFlag } = voucher;
    return (
      <Entry
        title={say([ServiceName, ServiceNameAR])}
        line={[EpayVoucherRefNo, ltr(EpayVoucherRefNo)]}
        end={<Price of={AmountDecimal} />}
        isTicked={isHeld ? undefined : AddFlag}
        run={isHeld ? undefined : () => tick(voucher, request)}
      />
    );
  };
  return (
    <Page title={['Unsettled Fees/Fines', 'الغرامات غير المسددة']} next={next}>
      {isHeld && (
        <Card>
          <Text look="body" text={[BounceMessage_EN ?? '', BounceMessage_AR ?? '']} />
        </Card>
      )}
      <Row look="instalmentLine">
        <Container look="fillsLine">
          <TextBox
            labelHidden
            of={request}
            at="voucherNO"
            keyboard="search"
            max={200}
            label={['Search', 'بحث']}
            placeholder={['Search...', 'بحث...']}
            submit={find}
          />
        </Container>
        <IconButton icon="search" label={['Search', 'بحث']} run={find} />
      </Row>
      <Card>
        <Entries of={vouchers} empty={['Nothing that can be paid in instalments.', 'لا توجد سندات قابلة للتقسيط.']}>
          {entry}
        </Entries>
      </Card>
    </Page>
  );
});
