/*
 * Lists the cheques of an existing request with their due dates and amounts, and ends the viewing
 * with “Done”. The total below comes from the request itself and isn't summed from the rows.
 */
import Big from 'big.js';
import { screen, useSource } from '../../../kit';
import { Card, Entries, Entry, NextStep, Page, Price } from '../../../layouts';
import { readableDate } from '../plan/dates';
import type { JsonObject_2, JsonObject_4 } from './model';
import { ACT_close_viewRequest, GET_ViewDistributionlist } from './viewing';

/** All cheques of a request. */
export default screen(function ViewDistribution(request: JsonObject_2) {
  // Rows without an InstallmentNumberInt are left out, so entries numbered undefined, 1 and 2 give
  // two cheques. While the source has given nothing, the list stays undefined instead of failing.
  const cheques = useSource(GET_ViewDistributionlist, request)?.filter(({ InstallmentNumberInt }) => InstallmentNumberInt);
  // An undefined Amount shows as zero.
  const entry = ({ InstallmentNumberInt, DueDate, Amount = Big(0) }: JsonObject_4) => (
    <Entry
      title={[`Cheque ${InstallmentNumberInt}`, `شيك ${InstallmentNumberInt}`]}
      line={readableDate(DueDate)}
      end={<Price of={Amount} />}
    />
  );
  return (
    <Page
      title={['Installment Distribution', 'توزيعات القسط']}
      next={
        <NextStep
          label={['Total Amount', 'المبلغ الإجمالي']}
          price={request.Amount ?? 0}
          text={['Done', 'تم']}
          run={here => ACT_close_viewRequest(request, here)}
        />
      }
    >
      <Card>
        <Entries of={cheques} empty={['No instalments', 'لا توجد أقساط']}>
          {entry}
        </Entries>
      </Card>
    </Page>
  );
});
