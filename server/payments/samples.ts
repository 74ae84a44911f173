/*
 * Fills the voucher store with examples as soon as it is imported. Each entry of the table is
 * turned into a voucher by keepVoucher, and the loop then adjusts what keepVoucher sets for
 * everything new: the date of issue, the state and the receipt. Ages are kept in days and turned
 * into dates on reading, so the examples keep their age however long the server runs.
 */
import { momentDaysAgo } from '../../src/common/days';
import type { VoucherState } from '../../src/features/payments/model';
import type { Pair } from '../../src/runtime/language';
import { idOf } from '../accounts/residents';
import { placeNumbered } from '../beachpark/places';
import { keepVoucher, voucherFor } from './vouchers';
import { wasteFines } from './wasteFines';

interface Sample {
  /**
   * The sign-in name of the owner. Without one the voucher is on nobody's list, and can be found
   * only by its number or reference.
   */
  of?: string;
  for: Pair;
  /** Price, fine and fees. */
  costs: [price: string, fine: string, fees: string];
  /** How many days ago it was issued. */
  issued: number;
  reference?: string;
  mayBeInstalments?: true;
  isBooking?: true;
  state?: VoucherState;
  /**
   * Wins over state: an entry with both would end up 'Paid'.
   */
  paid?: [receipt: string, daysAgo: number];
}
/**
 * The catalogue's fee already includes the service fees, so voucherFor takes them out of the
 * price: a fee of 330 would give a price of '310' and fees of '20', again 330 in total.
 */
function ofService(number: string): Pick<Sample, 'for' | 'costs'> {
  const { service, price, fees } = voucherFor(number);
  return { for: service, costs: [price, '0', fees] };
}
/**
 * The place must exist and have a fare, as both are read without a check while the module loads.
 */
function ofPlace(number: number): Pick<Sample, 'for' | 'costs'> {
  const { name, details } = placeNumbered(number)!;
  return { for: name, costs: [details.fare!, '0', '0'] };
}
/**
 * Puts the amount in the middle: waste beside a container gives ['0', '180', '0']. A fine above
 * zero is also what makes the search report the voucher as a claim and leave it off a person's own
 * list.
 */
const asFine = ([offence, fine]: readonly [Pair, number]): Pick<Sample, 'for' | 'costs'> => ({
  for: offence,
  costs: ['0', String(fine), '0'],
});

/**
 * A minute as a fraction of a day, the unit of issued: 14 * minute is 14 minutes ago.
 */
const minute = 1 / 24 / 60;
// oxfmt-ignore
const samples: { [number: string]: Sample } = {
  'V-1001': { ...ofService('198'), issued: 2 },
  'V-1002': { ...ofService('103'), issued: 31, paid: ['R-700112', 30] },

  'V-1011': { of: 'maryam.alhashimi', ...ofService('103'), issued: 3, reference: '24-118077', mayBeInstalments: true },
  'V-1012': { of: 'maryam.alhashimi', ...ofService('160'), issued: 57, reference: '24-113127', mayBeInstalments: true },
  'PV-3031': { of: 'maryam.alhashimi', ...asFine(wasteFines.besideContainer), issued: 6, reference: 'F-320931' },
  'PV-2021': { of: 'maryam.alhashimi', for: ['Hall for a wedding', 'قاعة أفراح'], costs: ['4780', '0', '20'], issued: 8, mayBeInstalments: true, state: 'In Instalments' },
  'PV-2022': { of: 'maryam.alhashimi', for: ['Garden wall permit', 'ترخيص بناء سور حديقة'], costs: ['1230.50', '0', '20'], issued: 134, mayBeInstalments: true, paid: ['R-700147', 5] },
  'PV-2023': { of: 'maryam.alhashimi', for: ['Advertising board', 'لوحة إعلانية'], costs: ['580', '0', '20'], issued: 142, paid: ['R-698840', 130] },
  'V-4001': { of: 'maryam.alhashimi', ...ofPlace(104), issued: 14 * minute, reference: 'CH-30418', isBooking: true },
  'V-4002': { of: 'maryam.alhashimi', for: ['Park subscription', 'اشتراك الحديقة'], costs: ['800', '0', '0'], issued: 38 * minute, reference: 'SB-20977', isBooking: true },

  'V-4003': { of: 'grace.wanjiru', ...ofPlace(109), issued: 6, reference: 'CH-30377', isBooking: true, paid: ['R-700145', 6] },
  'V-4004': { of: 'grace.wanjiru', ...ofPlace(121), issued: 6, reference: 'FA-11204', isBooking: true, paid: ['R-700146', 6] },

  'PV-2001': { of: 'yousef.karam', for: ['Building permit for a workshop', 'ترخيص بناء ورشة'], costs: ['7000', '0', '300'], issued: 10, mayBeInstalments: true },
  'PV-2002': { of: 'yousef.karam', for: ['Goods stored on the pavement', 'تخزين بضائع على الرصيف'], costs: ['0', '5000', '0'], issued: 17, reference: 'F-320755', mayBeInstalments: true },
  'PV-2003': { of: 'yousef.karam', for: ['Advertising board', 'لوحة إعلانية'], costs: ['600', '0', '20'], issued: 12 },
  'PV-2004': { of: 'yousef.karam', for: ['Use of municipal land', 'استخدام أرض تابعة للبلدية'], costs: ['1000', '0', '0'], issued: 5, mayBeInstalments: true },
  'PV-2011': { of: 'yousef.karam', for: ['Workshop inspection', 'تفتيش ورشة'], costs: ['1000', '0', '70'], issued: 15, mayBeInstalments: true, state: 'In Instalments' },
  'PV-2012': { of: 'yousef.karam', for: ['Dust filter approval', 'اعتماد مرشح غبار'], costs: ['500', '0', '45'], issued: 15, mayBeInstalments: true, state: 'In Instalments' },
  'PV-2013': { of: 'yousef.karam', for: ['Wood store permit', 'ترخيص مخزن أخشاب'], costs: ['2380', '0', '20'], issued: 9, mayBeInstalments: true, state: 'In Instalments' },
  'PV-2014': { of: 'yousef.karam', for: ['Crane on the street', 'رافعة في الشارع'], costs: ['1780', '0', '20'], issued: 4, mayBeInstalments: true },

  'PV-2031': { of: 'tariq.mansoor', for: ['Parking area for two lorries', 'موقف لشاحنتين'], costs: ['2980', '0', '20'], issued: 20, mayBeInstalments: true },
  'PV-3001': { of: 'tariq.mansoor', ...asFine(wasteFines.fromVehicle), issued: 9, reference: 'F-320812' },
  'PV-3002': { of: 'tariq.mansoor', for: ['Vehicle washed on the street', 'غسل مركبة في الشارع'], costs: ['0', '250', '0'], issued: 7, reference: 'F-320840' },

  'PV-3011': { of: 'bassam.haddad', for: ['Kitchen without a hygiene plan', 'مطبخ دون خطة نظافة'], costs: ['0', '1000', '0'], issued: 28, reference: 'F-320633' },
  'PV-3012': { of: 'bassam.haddad', for: ['Late licence renewal', 'التأخر في تجديد الرخصة'], costs: ['0', '250.50', '0'], issued: 22, reference: 'F-320702' },
  'PV-3021': { for: ['Building waste on the street', 'مخلفات بناء في الشارع'], costs: ['0', '2000', '0'], issued: 33, reference: 'F-320588' },

  'V-1021': { of: 'sultan.almarri', ...ofService('7000'), issued: 41, reference: '81001', paid: ['R-699871', 40] },
  'V-1022': { of: 'sultan.almarri', ...ofService('7000'), issued: 3, reference: '81002' },
};

// The names taken out here need some change first; the rest, such as reference and isBooking, goes
// to keepVoucher as it stands.
for (const [
  number,
  {
    of,
    for: service,
    costs: [price, fine, fees],
    issued,
    state,
    paid,
    ...about
  },
] of Object.entries(samples)) {
  const owner = of && idOf(of);
  // Keeps the given number instead of drawing one. makeVoucher counts on from V-5001 and PV-7001,
  // and pay from R-710001, so numbers in the table have to stay below these; a voucher made later
  // with the same number would replace the sample in the store.
  const voucher = keepVoucher(number, { ...about, service, price, fine, fees, owner });
  // keepVoucher has stored the present moment as a plain value; this puts a getter in its place,
  // worked out anew at each read.
  Object.defineProperty(voucher, 'issuedOn', { get: () => momentDaysAgo(issued) }); // samples don't go stale
  // keepVoucher leaves each voucher 'Approved'. One set to 'In Instalments' is no longer open, so
  // pay refuses it.
  if (state) voucher.state = state;
  if (!paid) continue;
  const [receipt, daysAgo] = paid;
  voucher.state = 'Paid';
  // Written directly, not through pay, which would stamp the present moment and draw a new receipt
  // number. There is no device, so these receipts are matched by payer; without an owner,
  // receiptsOf lists them for nobody.
  voucher.receipt = {
    number: receipt,
    payer: owner,
    get on() {
      return momentDaysAgo(daysAgo);
    },
  };
}
