/*
 * Confirms a request that was sent and tells how its voucher can be paid. All it shows comes from
 * the VoucherResponse it is opened with. Only the button leads on to a payment, through
 * ACT_PayVoucherSitePlan; the listed ways have no action and just explain where to go with the
 * number.
 */
import { screen } from '../../../kit';
import { Card, Entries, Entry, Facts, NextStep, Page, ThankYou } from '../../../layouts';
import { ltr } from '../../../runtime';
import type { VoucherResponse } from './model';
import { ACT_PayVoucherSitePlan } from './sending';

/** The voucher of a request: it is paid here, or wherever its number is said. */
export default screen(function Voucher(answer: VoucherResponse) {
  // Both numbers are put into text, so they default to empty; otherwise a missing voucher number
  // would be read out as "undefined" in the line about the exchange house.
  const { Request_id = '', Voucher_no = '', Parcel_id, Amount, ByCourier } = answer;
  // In the Arabic line the voucher number passes through ltr, as it stands amid text that runs
  // from right to left. ByCourier only adds the courier to the delivery line; the app is named
  // either way.
  return (
    <Page
      title={['Request Details', 'تفاصيل الطلب']}
      next={
        <NextStep label={['To pay', 'المبلغ المستحق']} price={Amount} text={['Pay', 'ادفع']} run={() => ACT_PayVoucherSitePlan(answer)} />
      }
    >
      <ThankYou
        title={['Your request has been sent', 'تم إرسال طلبك']}
        text={[
          'Once its voucher is paid, you find the site plan under “My site plans”.',
          'بعد سداد سند الدفع، تجد الخارطة الموقعية في «خرائطي الموقعية».',
        ]}
        label={['Voucher', 'سند الدفع']}
        number={Voucher_no}
      >
        <Facts
          of={[
            [['Request number', 'رقم الطلب'], Request_id],
            [['Plot number', 'رقم قطعة الأرض'], Parcel_id?.toFixed()],
            [['Delivery', 'الاستلام'], ByCourier ? ['In the app and by courier', 'في التطبيق ومع المندوب'] : ['In the app', 'في التطبيق']],
          ]}
        />
      </ThankYou>
      <Card title={['Ways to pay', 'طرق الدفع']}>
        <Entries>
          <Entry icon="credit-card" title={['Here, with a card', 'هنا بالبطاقة']} line={['With the button below', 'بالزر أدناه']} />
          <Entry
            icon="coins"
            title={['At an exchange house', 'في محل صرافة']}
            line={[`Say the voucher’s number: ${Voucher_no}`, `برقم سند الدفع: ${ltr(Voucher_no)}`]}
          />
          <Entry
            icon="globe"
            title={['With Varno eGovernment', 'عبر حكومة فارنو الإلكترونية']}
            line={['On its website, with the same number', 'على الموقع الإلكتروني بالرقم نفسه']}
          />
        </Entries>
      </Card>
    </Page>
  );
});
