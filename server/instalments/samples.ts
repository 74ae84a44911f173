/*
 * Fills the store of requests with samples as soon as it is imported. The import of the payment
 * samples has to run first, because each voucher is looked up by its number while the loop runs.
 */
import { momentDaysAgo } from '../../src/common/days';
import '../payments/samples';
import type { Pair } from '../../src/runtime/language';
import { idOf } from '../accounts/residents';
import { createPdf } from '../documents/pdf';
import { voucherNumbered } from '../payments/vouchers';
import { documents } from './documents';
import { keepRequest, type File, type Status } from './requests';

interface Sample {
  of: string;
  status: Status;
  daysAgo: number;
  vouchers: string[];
  payments: number;
}
/**
 * The keys become the request numbers. They lie below the 51,001 with which newNumber starts, so
 * new requests don't overwrite them.
 */
const samples: { [number: string]: Sample } = {
  1001: { of: 'yousef.karam', status: 'Waiting for Approval', daysAgo: 9, vouchers: ['PV-2011', 'PV-2012'], payments: 4 },
  50388: { of: 'yousef.karam', status: 'Returned', daysAgo: 4, vouchers: ['PV-2013'], payments: 6 },
  50402: { of: 'yousef.karam', status: 'Draft', daysAgo: 2, vouchers: ['PV-2014'], payments: 6 },
  50231: { of: 'maryam.alhashimi', status: 'Waiting for Approval', daysAgo: 5, vouchers: ['PV-2021'], payments: 12 },
  49870: { of: 'maryam.alhashimi', status: 'Paid', daysAgo: 130, vouchers: ['PV-2022'], payments: 3 },
  49512: { of: 'maryam.alhashimi', status: 'Rejected', daysAgo: 140, vouchers: ['PV-2023'], payments: 3 },
};

const scan = (title: Pair, number: string): File => ({
  name: `${title[0]}.pdf`,
  // The PDF is made at each reading, not while loading; measuring a file's length makes it too.
  get content() {
    return createPdf({ title, number, rows: [[['Instalment request', 'طلب تقسيط'], number]] });
  },
});

// keepRequest only stores: unlike change, it leaves the state of the vouchers alone. What remains
// in about is status and payments.
for (const [number, { of, daysAgo, vouchers, ...about }] of Object.entries(samples)) {
  keepRequest({
    ...about,
    number,
    owner: idOf(of),
    period: 'Every_1_Month',
    paymentType: 'Cheque',
    vouchers: vouchers.map(voucher => voucherNumbered(voucher)!),
    files: new Map(
      Object.entries(documents)
        .filter(([, { isRequired }]) => isRequired)
        .map(([place, { name }]) => [place, scan(name, number)]),
    ),
    // Without a setter, filedOn can't be assigned, so it must stay out of what is passed to
    // change.
    get filedOn() {
      return momentDaysAgo(daysAgo); // samples don't go stale
    },
  });
}
