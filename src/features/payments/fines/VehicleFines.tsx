/*
 * Shows a vehicle's fines on the shared Fines page, loaded by plate number, source, type and
 * colour. The last three are chosen objects rather than text, so nameOf turns them into words for
 * the heading facts. Unlike the other two kinds, the amount comes as text and is shown as it came,
 * without toFixed. Paying goes by OVIKVoucherNo, the number also shown as the voucher.
 */
import { screen, useSource } from '../../../kit';
import { say } from '../../../runtime';
import { nameOf } from './card';
import { ACT_PayVehicleFine, ACT_VFines_CallMF } from './fines';
import { Fines } from './Fines';
import type { VeichleFines } from './model';

export default screen(function VehicleFinesFound(search: VeichleFines) {
  return (
    <Fines
      title={['Vehicle Fines', 'غرامات المركبة']}
      about={[
        [['Plate number', 'رقم اللوحة'], search.PlateNumber],
        [['Plate source', 'مصدر اللوحة'], nameOf(search.Veichle_Source)],
        [['Plate type', 'نوع اللوحة'], nameOf(search.Veichle_Type)],
        [['Plate colour', 'لون اللوحة'], nameOf(search.Veichle_Color)],
      ]}
      of={useSource(ACT_VFines_CallMF, search)}
      facts={fine => [
        [['Fine Number', 'رقم المخالفة'], fine.FineNumber],
        [['Voucher Number', 'رقم سند الدفع'], fine.OVIKVoucherNo],
        [['Fine Issue Date', 'تاريخ الإصدار'], fine.FineIssueDate],
        [['Fine Issue Time', 'وقت إصدار الغرامة'], fine.FineIssueTime],
        [['Trade Name', 'الاسم التجاري'], say([fine.TradeNameEN, fine.TradeNameAR])],
      ]}
      amount={({ FineAmount }) => FineAmount}
      pay={ACT_PayVehicleFine}
    />
  );
});
