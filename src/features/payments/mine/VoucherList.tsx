/*
 * Lets a person tick vouchers and see the price of the ticked ones. A tap goes to SelectVoucher,
 * which changes the line and the inquiry's Installments flag; price, ticks and the instalments
 * button are read from those same objects. From here the inquiry goes either to
 * Go_ToPaySelectedVouchers or to the conversion into instalments.
 */
import { Button, screen, Text } from '../../../kit';
import { Card, Entries, Entry, NextStep, Page, Price } from '../../../layouts';
import { ltr, say } from '../../../runtime';
import { GET_AddedVoucherList_2_2 } from '../../instalments/conversion';
import type { DetailsInquiryInfo, VoucherInQuiryyDetails } from '../model';
import { GetListOfVouchers_User, Go_ToPaySelectedVouchers, priceOfMarked, SelectVoucher } from './choice';

/** What a person has to pay: some of it together, or in instalments. */
export default screen(function VoucherList(inquiry: VoucherInQuiryyDetails) {
  const pay = (
    <NextStep
      roles={['Administrator', 'User']}
      label={['To pay', 'المبلغ المستحق']}
      price={priceOfMarked(inquiry)}
      text={['Select and Pay', 'اختر وادفع']}
      run={() => Go_ToPaySelectedVouchers(inquiry)}
    />
  );
  // Passed to Entries as a function that draws one line. A line without an amount shows no price,
  // but can still be ticked if it has a voucher number.
  const entry = (line: DetailsInquiryInfo) => {
    const { EpayVoucherNumber = '', ServiceName = '', ServiceNameAR = '', amount, Isselected, Installments } = line;
    return (
      <Entry
        title={say([ServiceName, ServiceNameAR])}
        line={[EpayVoucherNumber, ltr(EpayVoucherNumber)]}
        end={amount && <Price of={amount} />}
        isTicked={Isselected}
        run={() => SelectVoucher(line, inquiry)}
      >
        {Installments && <Text look="note" text={['Can be paid in instalments', 'يمكن تقسيطه']} />}
      </Entry>
    );
  };
  // The inquiry's Installments concerns the whole selection, the line's only that voucher: ticking
  // one eligible and one ineligible voucher hides the button, though the eligible one keeps its
  // note.
  return (
    <Page title={['Payment', 'الدفع']} headline={['What you have to pay', 'ما عليك دفعه']} next={pay}>
      <Card title={['Voucher Details', 'تفاصيل سند الدفع']} note={['Tick what you want to pay together.', 'اختر ما تريد دفعه معًا.']}>
        <Entries of={GetListOfVouchers_User(inquiry)} empty={['Nothing to pay', 'لا توجد سندات دفع']}>
          {entry}
        </Entries>
      </Card>
      {inquiry.Installments && (
        <Button
          look="btnSecondary"
          text={['Convert Installments', 'تحويل إلى اقساط']}
          run={here => GET_AddedVoucherList_2_2(inquiry, here)}
        />
      )}
    </Page>
  );
});
