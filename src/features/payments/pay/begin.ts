/*
 * Checks an inquiry and sends its vouchers to the gateway or the wallet, depending on PaymentCode.
 * Both ways answer true when they have dealt with the outcome themselves, and false when no
 * payment could be started. False leads to tellPaid, which looks for receipts and then shows them
 * or explains what can't be paid.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { areAllFine, isFine } from '../../../common/forms';
import { children, ltr, message, open, withProgress } from '../../../runtime';
import { isWebPage } from '../../../runtime/device/addresses';
import { deviceInformation } from '../../../runtime/device/information';
import { stack } from '../../../runtime/screens/stack';
import { DetailsInquiryInfo, PaymentOptions, type VoucherInQuiryyDetails } from '../model';
import { CAL_Payment, Call_AdvanceEnquiryDetails } from './model';
import { isOpen } from './line';
import { ValidatePayeeDetails } from './payer';
import { Get_AdvanceEnquiryDetails, leavePayment } from './return';
import { payWithWallet } from './wallet';

/** Hands a payment over to the city's gateway or to the phone's wallet. */
export async function ACT_GoPay(inquiry: VoucherInQuiryyDetails) {
  SUB_SetScreenName_Firebase('Go_Pay', 'Home', 'Home');
  // The checks sit in an array, so all of them run before areAllFine judges them, and one
  // complaint doesn't hide the next.
  const isReady = areAllFine([
    isFine(inquiry, 'PaymentCode', !inquiry.PaymentCode && ['Please choose how to pay.', 'يرجى اختيار طريقة الدفع.']),
    ValidatePayeeDetails(inquiry),
    isFine(
      inquiry,
      'TermsAndCond',
      !inquiry.TermsAndCond && ['Please accept the terms and conditions.', 'يرجى الموافقة على الشروط والأحكام.'],
    ),
  ]);
  if (!isReady) return;
  const lines = children(inquiry, DetailsInquiryInfo);
  const Vouchers = inquiry.IsPayment ? lines : lines.slice(0, 1); // a search shows its first voucher alone
  const isGoingOn = await withProgress(() =>
    inquiry.PaymentCode === '44' ? goToWallet(inquiry, Vouchers) : goToGateway(inquiry, Vouchers),
  );
  if (!isGoingOn) await tellPaid(inquiry, Vouchers);
}

async function goToGateway({ IsChaletBooking, IsSubscription }: VoucherInQuiryyDetails, Vouchers: DetailsInquiryInfo[]) {
  const response = await CAL_Payment({ Vouchers });
  if (!response) return false;
  // Stops before a screen is opened on an address that isn't a web page.
  if (!isWebPage(response.Pgredirecturl)) throw new Error('The gateway has named no page');
  const isBooking = IsChaletBooking || IsSubscription;
  open(isBooking ? 'Booking_Subscription.PaymentResponse_NewEdit_2' : 'SearchAndPay.PaymentResponse_NewEdit', response);
  return true;
}

async function goToWallet(inquiry: VoucherInQuiryyDetails, Vouchers: DetailsInquiryInfo[]) {
  // Relies on the chosen channel being marked with IsSelected as well as named by PaymentCode,
  // since only the code was checked before.
  const phone = children(inquiry, PaymentOptions).find(({ IsSelected }) => IsSelected)!;
  const status = await payWithWallet(Vouchers, phone);
  if (!status) return false;
  if (status === 'refused') {
    // A refusal returns true because it has been told here; false would start the search for
    // receipts. The message isn't awaited, so the progress needn't last as long as it does.
    void message(['The payment was not made. You have not been charged.', 'لم تتم عملية الدفع، ولم يُخصم منك أي مبلغ.']);
    return true;
  }
  // Nobody can say yet whether money has moved, so the server is asked about these voucher numbers
  // instead of promising either outcome.
  if (status === 'unknown') {
    await Get_AdvanceEnquiryDetails(numbersOf(Vouchers), await deviceInformation());
    return true;
  }
  leavePayment();
  open('SamsungApplePay.PaymentConfirmPage', status);
  return true;
}

/** As the gateway's link names them. */
const numbersOf = (vouchers: DetailsInquiryInfo[]) => vouchers.map(({ EpayVoucherNumber }) => EpayVoucherNumber).join(',');

/** They can't all be paid any more: whoever has paid them sees the receipts, anybody else what is left to pay. */
async function tellPaid(inquiry: VoucherInQuiryyDetails, Vouchers: DetailsInquiryInfo[]) {
  const numbers = numbersOf(Vouchers);
  const device = await deviceInformation();
  const receipts = await withProgress(() => Call_AdvanceEnquiryDetails({ VoucherStrring: numbers, UniQueID: device.UniqueId }));
  // Only a receipt for every voucher counts as paid by this person: two receipts for three
  // vouchers go on to the messages below.
  if (receipts?.length === Vouchers.length) return Get_AdvanceEnquiryDetails(numbers, device);
  if (!inquiry.IsPayment)
    return message([
      'This voucher can’t be paid any more. You have not been charged.',
      'لم يعد بالإمكان دفع هذا السند، ولم يُخصم منك أي مبلغ.',
    ]);
  const closed = Vouchers.filter(line => !isOpen(line));
  for (const line of closed) line.DetailsInquiryInfo_VoucherInQuiryyDetails = undefined;
  // With one of three vouchers closed, the inquiry keeps two and its screens stay open. With all
  // of them closed, every screen on this inquiry goes.
  if (closed.length === Vouchers.length) stack.filter(({ object }) => object === inquiry).forEach(screen => screen.close()); // others may still wait
  const left = closed.map(({ EpayVoucherNumber = '' }) => EpayVoucherNumber);
  // Earlier receipts for some of the vouchers rule out saying that nothing was charged, so the
  // text points to the history instead.
  const charged = receipts?.length
    ? ['Your payment history has what you have paid before.', 'تجد ما دفعته سابقًا في سجل المدفوعات.']
    : ['You have not been charged.', 'لم يُخصم منك أي مبلغ.'];
  return message([
    `Can’t be paid any more, and left out: ${left.join(', ')}. ${charged[0]}`,
    `لم يعد بالإمكان دفع ما يلي، فتمت إزالته: ${left.map(ltr).join('، ')}. ${charged[1]}`,
  ]);
}
