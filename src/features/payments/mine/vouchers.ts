/*
 * Gathers what a signed-in person owes from three sources into one inquiry and opens the list of
 * vouchers on it. Unsettled vouchers come first, then the answer for the user's name, then the
 * fines, each adding to the same inquiry. The fines come last because they are compared with the
 * lines already there. With no lines at the end, a message takes the place of the screen.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { ACT_GetCurrentPortalUser, personalDetails } from '../../../common/user';
import { children, create, message, open, withProgress } from '../../../runtime';
import { fetchVoucherDetails_1_3, SUB_UnsettledVouchers } from '../../instalments/model';
import { DetailsInquiryInfo, Get_VoucherDetails_UserBased, PaymentOptions, VoucherInQuiryyDetails } from '../model';
import { askTwice, CopyVoucherResponseData } from '../search/inquiry';
import { JsonObject_QZFinesUser, MF_QZFines_EmiratesID, type Results } from './model';

/** The signed-in person's vouchers and fines that wait for payment. */
export async function GetUserBased_VoucherDetails() {
  SUB_SetScreenName_Firebase('PayFines', 'Dashboard', 'Dashboard');
  const user = ACT_GetCurrentPortalUser();
  if (!user) return message(['Please Login to Zef', 'يرجى تسجيل الدخول لعرض سندات الدفع.']);
  const inquiry = await withProgress(async () => {
    const { name, email, mobile } = personalDetails();
    const gathered = create(VoucherInQuiryyDetails, { PayeeName: name, PayeeEmail: email, PayeeMobile: mobile });
    // Both calls of askTwice get this same object, so the count carries over from the first
    // question to the second.
    const failures = { count: 0 }; // one repeat for both questions
    await askTwice(() => SUB_Unsettled(gathered), failures);
    // The name to ask with depends on how the person signed in: UAEPASS has its own user ID, other
    // channels use the portal name.
    const answer = await askTwice(
      () => Get_VoucherDetails_UserBased({ UserName: user.loginChannel === 'UAEPASS' ? user.UAEPassUserID : user.PotalUserName }),
      failures,
    );
    if (answer) CopyVoucherResponseData(gathered, answer);
    const fines = await MF_QZFines_EmiratesID();
    if (fines) Copy_QZFines_voucher(fines, gathered);
    // Makes sure there is a channel to pay with. PayWith has an entry for code '11', and ACT_GoPay
    // sends it to the gateway.
    if (!children(gathered, PaymentOptions).length)
      create(PaymentOptions, { PaymentGatewayCode: '11', PaymentOptions_VoucherInQuiryyDetails: gathered });
    return gathered;
  });
  if (!children(inquiry, DetailsInquiryInfo).length)
    return message(['No Approved Vouchers available for Payment', 'لا توجد سندات دفع معتمدة']);
  open('SearchAndPay.VoucherInQuiryyDetails_NewEdit', inquiry, ['Voucher Details', 'تفاصيل الدفع']);
}

/** Adds the unsettled vouchers, and the request for those that may be paid in instalments. */
export async function SUB_Unsettled(inquiry: VoucherInQuiryyDetails) {
  const request = await SUB_UnsettledVouchers();
  // False tells the caller that no request came. Nothing has been added by then, so asking again
  // can't double the lines; a request without vouchers still counts as an answer.
  if (!request) return false;
  inquiry.VoucherInQuiryyDetails_Installment_Request = request;
  for (const {
    EpayVoucherRefNo,
    ServiceName,
    ServiceNameAR,
    VoucherAmount,
    AmountDecimal,
    VoucherStatus,
    VoucherType,
    InstallmentEligibility,
  } of children(request, fetchVoucherDetails_1_3)) {
    // The status is respelled to match the key in VoucherStates: 'APPROVED' becomes 'Approved',
    // other values stay. Anything but 'Y' means no instalments.
    create(DetailsInquiryInfo, {
      EpayVoucherNumber: EpayVoucherRefNo,
      ServiceName,
      ServiceNameAR,
      VoucherAmount,
      amount: AmountDecimal,
      VoucherType,
      Pvstatus: VoucherStatus === 'APPROVED' ? 'Approved' : VoucherStatus,
      Installments: InstallmentEligibility === 'Y',
      DetailsInquiryInfo_VoucherInQuiryyDetails: inquiry,
    });
  }
  return true;
}

/** Adds the fines that aren't among the vouchers yet. */
export function Copy_QZFines_voucher(fines: Results, inquiry: VoucherInQuiryyDetails) {
  const known = children(inquiry, DetailsInquiryInfo).map(({ EpayVoucherNumber }) => EpayVoucherNumber);
  for (const { OVIKVoucherNo, FineAmount, FineStatus, FineIssueDate, ServiceName, ServiceNameAR } of children(
    fines,
    JsonObject_QZFinesUser,
  )) {
    if (known.includes(OVIKVoucherNo)) continue;
    // Remembering the number also catches repeats within the fines: with V1 known, the fines V1,
    // F2, F2 add one line, F2. A fine without a number isn't remembered, so two of them don't
    // count as the same.
    if (OVIKVoucherNo) known.push(OVIKVoucherNo);
    create(DetailsInquiryInfo, {
      ServiceName,
      ServiceNameAR,
      Pvstatus: FineStatus,
      EpayVoucherNumber: OVIKVoucherNo,
      VoucherAmount: FineAmount?.toString(),
      amount: FineAmount,
      Pvdate: FineIssueDate,
      DetailsInquiryInfo_VoucherInQuiryyDetails: inquiry,
    });
  }
}
