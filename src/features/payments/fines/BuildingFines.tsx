/*
 * Shows the building fines found for a plot or project number, by filling the shared Fines page
 * with this kind's source, facts and way to pay. The search object is the form from the fines
 * card, and the list is asked for anew when the page opens.
 */
import { screen, useSource } from '../../../kit';
import { ACT_BuildingFines_CallMF, ACT_PayBuildingFine } from './fines';
import { Fines } from './Fines';
import type { BuildingFines } from './model';

export default screen(function BuildingFinesFound(search: BuildingFines) {
  return (
    <Fines
      title={['Building Fine', 'غرامات المبنى']}
      about={[
        [['Parcel ID :', 'رقم الأرض :'], search.ParcelId],
        [['Project No: ', 'رقم معرف المشروع:'], search.ProjectNo],
      ]}
      of={useSource(ACT_BuildingFines_CallMF, search)}
      facts={({ FineNumber, EpayPvNumber, FineIssueDate }) => [
        [['Fine Number', 'رقم المخالفة'], FineNumber],
        [['Voucher Number', 'رقم سند الدفع'], EpayPvNumber],
        [['Fine Issue Date', 'تاريخ الإصدار'], FineIssueDate],
      ]}
      amount={({ FineAmount }) => FineAmount?.toFixed(2)}
      pay={ACT_PayBuildingFine}
    />
  );
});
