/*
 * Takes the number of the account and, if there is one, of the tenancy contract, and shows what
 * was found for each. A change in either field starts its lookup in accounts.ts, which keeps the
 * result in the request. HF_Next runs both lookups again and opens the next page only when both
 * are fine; an empty contract number counts as fine.
 */
import { formatDate } from '../../common/days';
import { Button, screen, TextBox, useSource } from '../../kit';
import { Card, Facts, NextStep, Page, Steps } from '../../layouts';
import { say } from '../../runtime';
import { detailsOf } from '../catalogue/details';
import { ServiceDetails } from '../catalogue/ServiceDetails';
import { FavouriteButton } from '../requests/FavouriteButton';
import { isKnown } from '../requests/sending/submit';
import { accountOf, contractOf, GetEjariDetails, GetHFDetails, HF_Next } from './accounts';
import { HowtoApply } from './entry';
import type { HousingFeeMain } from './model';

/** Which account the fee is paid with, and whose it is. */
export default screen(function AccountPage(request: HousingFeeMain) {
  // The details of the service may be missing at first; the page then leaves out that section, and
  // the numbers can be entered all the same.
  const service = useSource(detailsOf, '7012');
  // Undefined while no contract matches the number in the field; the card then holds the text box
  // alone.
  const contract = contractOf(request);
  const next = (
    <NextStep label={['Next', 'التالي']} value={['Your home', 'مسكنك']} text={['Next', 'التالي']} run={() => HF_Next(request)} />
  );
  // A known applicant has two steps. Others have three, since HF_Submit sends them to a page for
  // their contact details before the request goes out.
  return (
    <Page title={say([request.Service_Header_En ?? '', request.Service_Header_Ar ?? ''])} next={next}>
      <Steps at={1} of={isKnown(request) ? 2 : 3} title={['Which account is it?', 'ما رقم الحساب؟']} />
      <Card>
        <TextBox
          of={request}
          at="AccountNumber"
          keyboard="number"
          max={20}
          label={['Housing fee account', 'حساب رسوم السكن']}
          placeholder={['10 digits', '10 أرقام']}
          onChange={() => GetHFDetails(request)}
        />
        <Account of={request} />
      </Card>
      <Card>
        <TextBox
          of={request}
          at="EjariNumber"
          keyboard="number"
          max={20}
          label={['Tenancy contract (optional)', 'عقد الإيجار (اختياري)']}
          placeholder={['Its number', 'رقم العقد']}
          onChange={() => GetEjariDetails(request)}
        />
        {contract && (
          <Facts
            of={[
              [
                ['Registered by', 'جهة التسجيل'],
                [contract.RegisteredBy ?? '', contract.RegisteredByAr ?? ''],
              ],
            ]}
          />
        )}
      </Card>
      {service && (
        <ServiceDetails of={service} more={<FavouriteButton of={request} />}>
          <Button look="btnSecondary" icon="video" text={['How to apply', 'طريقة التقديم']} run={HowtoApply} />
        </ServiceDetails>
      )}
    </Page>
  );
});

/** By this the tenant sees whether the account is really theirs. */
const Account = screen(function Account(request: HousingFeeMain) {
  // The match is made anew on each drawing: if 1234567890 was found and its last digit is then
  // deleted, the numbers differ, and the facts disappear instead of standing beside another
  // number.
  const account = accountOf(request);
  if (!account) return null;
  // Names and address fall back to empty text, as firstOf has to split the names and each pair
  // needs a text for both languages.
  const {
    OwnerName = '',
    OwnerNameAr = '',
    BilledAmount,
    ContractAccountAddress = '',
    ContractAccountAddressAr = '',
    PremiseNo,
    TenancyContractEDate,
  } = account;
  // Only the first holder is shown: "A/B" gives "A", a name without a slash stays whole, and an
  // empty one stays empty.
  return (
    <Facts
      of={[
        [
          ['Account holder', 'صاحب الحساب'],
          [firstOf(OwnerName), firstOf(OwnerNameAr)],
        ],
        [['Monthly fee', 'الرسوم الشهرية'], BilledAmount, 'amount'],
        [
          ['Address', 'العنوان'],
          [ContractAccountAddress, ContractAccountAddressAr],
        ],
        [['Premise', 'رقم العقار'], PremiseNo],
        [['Tenant since', 'بداية الإيجار'], formatDate(TenancyContractEDate)],
      ]}
    />
  );
});
/** Of several holders. */
const firstOf = (names: string) => names.split('/')[0]!;
