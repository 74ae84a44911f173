import { FieldMessage, part, TextBox, useNew } from '../../../kit';
import { Card, NextStep, Page } from '../../../layouts';
import { ACT_SearchAndPay_Instantly, DS_CreateSearchContext } from './card';

/** Pays a voucher or a fine by its number. */
export default part(({ title }: { title: string }) => {
  const search = useNew(DS_CreateSearchContext);
  const find = () => ACT_SearchAndPay_Instantly(search);
  return (
    <Page title={title} next={<NextStep text={['Search', 'بحث']} run={find} />}>
      <Card title={['What do you want to pay?', 'ماذا تريد أن تدفع؟']} note={['The number stands on your voucher or fine.', 'تجد الرقم على سند الدفع أو الغرامة.']}>
        <TextBox of={search} at="value" keyboard="reference" max={30} label={['Voucher number', 'رقم سند الدفع']} placeholder={['V-1001', 'V-1001']} submit={find} />
        <FieldMessage when={search.HasValidationError && !search.value} />
      </Card>
    </Page>
  );
});
