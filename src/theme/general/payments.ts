/*
 * Styles voucher cards, their texts and the boxes in which a way to pay is chosen. Cards come from
 * `card` and `panel`, while the payment boxes share `channel`, built once at load. The amount's
 * class is kept in `english` so that it can be exported as it is and also passed to `twins`.
 */
import { card, panel } from '../families';
import { box, merge, picture, twins, words, type ClassSet } from '../style';
import { hairline, ink, maroon, quiet, white } from '../variables';

/**
 * The height of 64 is only a minimum. A logo of 44 with 10 of padding and 1 of border on both
 * sides needs 44 + 20 + 2 = 66, and the box grows to that.
 */
const channel = box({
  backgroundColor: white,
  borderWidth: 1,
  borderColor: hairline,
  borderRadius: 14,
  padding: 10,
  minHeight: 64,
  alignItems: 'center',
  justifyContent: 'center',
});
const english: ClassSet = { voucherAmountCont: () => box({ alignItems: 'flex-end', alignSelf: 'flex-end' }) };

/** Vouchers and the ways to pay them. */
export const payments: ClassSet = {
  ...english,
  ...twins(english, 'voucherAmountContAR'),
  'defaultCard defaultScrollCard ScrollableVoucher': () => card(),
  defaultCardTitle: () => words({ fontSize: 17, fontWeight: 'bold', color: maroon }),
  VoucherTitleCard: () => panel('#fbf8f8'),
  allVoucherFont: () => words({ fontSize: 15, color: ink }),
  allVoucherText: () => words({ fontSize: 14, color: quiet }),
  voucherIcon: () => picture(36),
  bigFont: () => words({ fontSize: 28, fontWeight: 'bold', color: maroon }),
  smallFont: () => words({ fontSize: 12, color: quiet }),
  'paymentBox VKTAppleSamgpaymentBox ZIRAppleSamgpaymentBox': () => channel,
  'paymentBoxImg VKTAppleSamgpaymentBoxImg ZIRAppleSamgpaymentBoxImg': () => picture(96, 44),
  paymentBoxImg1: () => merge(picture(50), box({ alignItems: 'center', justifyContent: 'center' })),
  paymentBoxImg2: () => merge(picture(70, 50), box({ alignItems: 'center', justifyContent: 'center' })),
  paymentListView: () => box({ flexDirection: 'row', width: '100%', alignItems: 'center', justifyContent: 'center', alignSelf: 'center' }),
  TermUnderline: () => words({ textDecorationLine: 'underline', color: '#0086a3' }),
  // Pulls the text up by 20, over the space of whatever stands above it.
  negMartop: () => words({ marginTop: -20 }),
  pZicketsIcons: () => box({ alignItems: 'center', gap: 8 }),
  BorderBottomLinePZicket: () => box({ borderBottomWidth: 1, borderColor: hairline, paddingBottom: 12, marginBottom: 12 }),
};
