/*
 * Shows a company's fines on the shared Fines page, which loads them by the trade licence number
 * in the search form. The amount is a decimal and is written with two places, so 150 reads 150.00.
 * Paying goes by the fine's OVIKVoucherNo, while the voucher number among the facts is
 * SourceSystemVoucherNumber.
 */
import { screen, useSource } from '../../../kit';
import { ACT_CompanyFines_CallMF, ACT_PayCoompanyFine } from './fines';
import { Fines } from './Fines';
import type { CompanyFines } from './model';

export default screen(function CompanyFinesFound(search: CompanyFines) {
  return (
    <Fines
      title={['Company Fines', 'غرامات الشركة']}
      about={[[['Trade License Number :', 'رقم الرخصة التجارية:'], search.TradeLicenseNumber]]}
      of={useSource(ACT_CompanyFines_CallMF, search)}
      facts={fine => [
        [['Fine Number', 'رقم المخالفة'], fine.FineNumber],
        [['Voucher Number', 'رقم سند الدفع'], fine.SourceSystemVoucherNumber],
        [['Fine Issue Date', 'تاريخ الإصدار'], fine.FineIssueDate],
        [['Fine Issue Time', 'وقت إصدار الغرامة'], fine.FineIssueTime],
        [['Trade name AR', 'الاسم التجاري بالعربية'], fine.TradeNameAR],
        [['Trade Name EN', 'الاسم التجاري بالإنجليزية'], fine.TradeNameEN],
        [['Source Sys. App. Ref.No.', 'الرقم المرجعي للطلب'], fine.SourceSystemAppRefNo],
      ]}
      amount={({ FineAmount }) => FineAmount?.toFixed(2)}
      pay={ACT_PayCoompanyFine}
    />
  );
});
