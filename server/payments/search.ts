/*
 * Finds vouchers for the app, either by a number that somebody types or by the person signed in.
 * Both searches hand what they find to tell, which builds one response with two branches: the
 * details of the vouchers, and the channels through which they can be paid.
 */
import * as model from '../../src/features/payments/model';
import { create } from '../../src/runtime/objects';
import { answers } from '../serve';
import { ownerOf } from '../sessions';
import { isOpen, vouchersFor, vouchersOf, type Voucher } from './vouchers';

const channels = [
  { PaymentGatewayCode: '11', PaymentGatewayName: 'Varno eGovernment' },
  { PaymentGatewayCode: '22', PaymentGatewayName: 'eDirham' },
  { PaymentGatewayCode: '44', PaymentGatewayName: 'Phone wallet' },
];

/** The vouchers, with the ways to pay them. */
function tell(vouchers: readonly Voucher[]) {
  const answer = create(model.VoucherDetResponse);
  const details = create(model.VoucherDetails, { VoucherDetails_VoucherDetResponse: answer });
  // The voucher's kind follows from its amounts: any fine above zero makes it 'REVCLMS', anything
  // else 'REVSRVC'.
  for (const { number, total, state, issuedOn, service, fine, reference } of vouchers) {
    create(model.DetailsInfo, {
      EpayVoucherNumber: number,
      VoucherAmount: total.toFixed(2),
      Pvstatus: state,
      Pvdate: issuedOn,
      ServiceName: service[0],
      ServiceNameAR: service[1],
      VoucherType: fine.gt(0) ? 'REVCLMS' : 'REVSRVC',
      SsPvRefNumner: number,
      SsAppRefNumber: reference,
      DetailsInfo_VoucherDetails: details,
    });
  }
  const ways = create(model.PaymentChannelDtl, { PaymentChannelDtl_VoucherDetResponse: answer });
  for (const channel of channels) create(model.JsonObject_PaymentOp, { ...channel, JsonObject_PaymentOp_PaymentChannelDtl: ways });
  return answer;
}

export const actions = answers(model, {
  CAL_SearchRequest({ searchValue }) {
    const vouchers = vouchersFor(searchValue);
    // Finding nothing gives undefined, not a response with an empty list.
    return vouchers.length ? tell(vouchers) : undefined;
  },
  // Guests get undefined. Others see only what they can still pay, without bookings or fines; here
  // an empty list still brings a response with the channels.
  Get_VoucherDetails_UserBased: (_, session) =>
    session.person?.about.IsAnonymous
      ? undefined
      : tell(vouchersOf(ownerOf(session)).filter(voucher => isOpen(voucher) && !voucher.isBooking && voucher.fine.eq(0))),
});
