/*
 * Shows the pay card with two tabs that work on one search object. Its PayInstantlyBool decides
 * which tab is open, what the card holds and what the button at the foot does. At once, the typed
 * number goes through ACT_SearchAndPay_Instantly; in instalments, the button leads to the person's
 * vouchers instead and no number is needed.
 */
import { required } from '../../../common/forms';
import { part, Tabs, Text, TextBox, useNew } from '../../../kit';
import { Card, NextStep, Page } from '../../../layouts';
import type { Pair } from '../../../runtime';
import { ConvertInstallment } from '../../instalments/entry';
import { GetUserBased_VoucherDetails } from '../mine/vouchers';
import { ACT_SearchAndPay_Instantly, DS_CreateSearchContext, PayInstantly } from './card';

/** Pays a voucher or a fine by its number, or leads to those that may be paid in instalments. */
export default part(({ title }: { title: Pair }) => {
  const search = useNew(DS_CreateSearchContext);
  // Mind the direction of the flag: true shows the instalments tab, and PayInstantly sets it to
  // false.
  const inInstalments = search.PayInstantlyBool;
  // Shared by the button and the text box, so both ways of submitting run the same check.
  const find = () => ACT_SearchAndPay_Instantly(search);
  const next = inInstalments ? (
    <NextStep text={['My vouchers', 'سندات الدفع']} run={GetUserBased_VoucherDetails} />
  ) : (
    <NextStep text={['Search', 'بحث']} run={find} />
  );
  // The field is marked as required only while the flag is set and the value is still empty. After
  // a search without a number, typing 'V' takes the mark away at once, though HasValidationError
  // stays true until the next search or a tap on the first tab.
  return (
    <Page title={title} next={next}>
      <Card>
        <Tabs
          label={['How do you want to pay?', 'كيف تريد الدفع؟']}
          of={[
            { text: ['At once', 'دفعة واحدة'], isShown: !inInstalments, run: () => PayInstantly(search) },
            { text: ['In instalments', 'بالتقسيط'], isShown: inInstalments, run: () => ConvertInstallment(search) },
          ]}
        />
        {inInstalments ? (
          <Text look="body" text={['Choose the vouchers that you want to pay in instalments.', 'اختر سندات الدفع التي تريد تقسيطها.']} />
        ) : (
          <>
            <TextBox
              of={search}
              at="value"
              keyboard="reference"
              max={30}
              label={['Voucher number', 'رقم سند الدفع']}
              placeholder={['For example V-1001', 'مثلًا V-1001']}
              wrong={search.HasValidationError && !search.value && required}
              submit={find}
            />
            <Text look="note" text={['The number stands on your voucher or fine.', 'تجد الرقم على سند الدفع أو الغرامة.']} />
          </>
        )}
      </Card>
    </Page>
  );
});
