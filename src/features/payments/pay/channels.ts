/*
 * Orders an inquiry's payment channels by gateway code and keeps the choice among them, which is
 * held twice: as a flag on each channel and as PaymentCode on the inquiry.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { isFine } from '../../../common/forms';
import { children } from '../../../runtime';
import { PaymentOptions, type VoucherInQuiryyDetails } from '../model';

/**
 * Codes are compared as text, not as numbers: '10' comes before '9'.
 */
export const GET_PaymentChannels = (inquiry: VoucherInQuiryyDetails) =>
  children(inquiry, PaymentOptions).sort(({ PaymentGatewayCode: a = '' }, { PaymentGatewayCode: b = '' }) => (a < b ? -1 : Number(a > b)));

/** Chooses a channel, or takes the choice back. */
export function OCH_PaymentSelectd(PaymentOp: PaymentOptions, inquiry: VoucherInQuiryyDetails) {
  SUB_SetScreenName_Firebase('Pay_ChannelSelection', 'Home', 'Home');
  // Worked out before the loop rewrites the flags. Choosing the channel that is already selected
  // gives undefined, which empties PaymentCode.
  const chosen = PaymentOp.IsSelected ? undefined : PaymentOp.PaymentGatewayCode;
  for (const channel of children(inquiry, PaymentOptions)) channel.IsSelected = channel.PaymentGatewayCode === chosen;
  inquiry.PaymentCode = chosen;
  isFine(inquiry, 'PaymentCode', false);
}
