/*
 * Takes a filled site plan request to its voucher. Either way of paying writes its kind into the
 * shared request object and sends it while progress shows. Sending first looks for a lacking paper
 * or courier detail, then asks the server, and on success replaces the form's screens with the
 * list of requests and the voucher on top.
 */
import Big from 'big.js';
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { areAllFine, isBlank, isFine, required, wrongMobile, wrongName } from '../../../common/forms';
import { create, message, open, setting, withProgress, type Pair, type Screen } from '../../../runtime';
import { stack } from '../../../runtime/screens/stack';
import { getRequiredDocs } from './documents';
import { payVoucher } from './mine';
import { Mymapresults, SubmitSitePlanRequest, type SitePlanInputDTO, type VoucherResponse } from './model';

/** Asks where a courier shall bring the plan, once one is wanted. */
export function NAV_DeliveryDetails(SitePlanInput: SitePlanInputDTO) {
  if (SitePlanInput.deliverByCourier) open('Zenmorida.PG_DeliveryDetails', SitePlanInput);
}
/**
 * A field that is fine yields a falsy value, any other its complaint. The keys must stay attribute
 * names of the request, because keepDelivery uses them to address the fields.
 */
const wrongDelivery = ({ Delivery_name, Delivery_mobile, Delivery_address }: SitePlanInputDTO) =>
  ({
    Delivery_name: wrongName(Delivery_name),
    Delivery_mobile: wrongMobile(Delivery_mobile),
    Delivery_address: isBlank(Delivery_address) && required,
  }) as const;
/** Goes back to the documents, once a courier would find the way. */
export function keepDelivery(SitePlanInput: SitePlanInputDTO, here: Screen) {
  const wrong = wrongDelivery(SitePlanInput);
  const fields = Object.keys(wrong) as (keyof typeof wrong)[];
  // The map judges all three fields before areAllFine weighs the results, so a wrong name doesn't
  // keep the address from being looked at.
  if (areAllFine(fields.map(at => isFine(SitePlanInput, at, wrong[at])))) here.close();
}

/** What the plan costs as it is asked for. */
export const costOf = ({ deliverByCourier }: SitePlanInputDTO) => ({
  plan: Big(setting('Zenmorida.SitePlan_Fee')),
  courier: Big(setting('Zenmorida.Courier_Fee')),
  total: Big(setting('Zenmorida.SitePlan_Fee')).plus(deliverByCourier ? setting('Zenmorida.Courier_Fee') : 0),
});

/**
 * Runs while the module loads, but only builds a function; the sender declared further down is
 * first needed when somebody pays.
 */
const paying = (PaymentType: 'now' | 'other', screenName: string) => (SitePlanInput: SitePlanInputDTO) => {
  SitePlanInput.PaymentType = PaymentType;
  SUB_SetScreenName_Firebase(screenName, 'Zenmorida', 'Zenmorida');
  return ACT_GetPaymentVoucherProgressBar(SitePlanInput);
};
export const ACT_PayNow = paying('now', 'RequestSiteplan_Pay');
export const ACT_PayOther = paying('other', 'RequestSiteplan_PayOthers');

const ACT_GetPaymentVoucherProgressBar = (SitePlanInput: SitePlanInputDTO) => withProgress(() => GetPaymentVoucherDetails(SitePlanInput));

/** The first thing that the request still lacks. */
function missingIn(request: SitePlanInputDTO): Pair | undefined {
  const document = getRequiredDocs(request).find(({ Doc }) => !Doc);
  if (document) return [`Please attach: ${document.Name_en}`, `يرجى إرفاق: ${document.Name_ar}`];
  // Delivery fields count only while a courier is wanted, so a half-filled address left from an
  // earlier choice doesn't block the request.
  const isLost = request.deliverByCourier && Object.values(wrongDelivery(request)).some(Boolean);
  return isLost ? ['Please tell the courier where to go.', 'يرجى إدخال عنوان التوصيل.'] : undefined;
}

const form = ['SelectSitePlanReqType', 'PG_UploadDocuments', 'PG_DeliveryDetails', 'PG_ShowMaps'].map(name => `Zenmorida.${name}`);

/** Sends the request. Its voucher stands over the list of all requests then, and none of the form is left. */
async function GetPaymentVoucherDetails(SitePlanInput: SitePlanInputDTO) {
  const missing = missingIn(SitePlanInput);
  if (missing) return void message(missing);
  const answer = await SubmitSitePlanRequest({ SitePlanInput, Documents: getRequiredDocs(SitePlanInput) });
  if (!answer) throw new Error('Nobody says what has become of the request');
  const { Message_en = '', Message_ar = '' } = answer;
  // Text in either language alone means a refusal. The form's screens stay open then, with what
  // was typed.
  if (Message_en || Message_ar) return void message([Message_en, Message_ar]);
  // Has to be collected before the list opens: PG_ShowMaps is itself among the form's names, so a
  // later look at the stack would find the new list and close it too.
  const filled = stack.filter(({ name }) => form.includes(name));
  open('Zenmorida.PG_ShowMaps', create(Mymapresults));
  open('Zenmorida.VoucherResponse', answer);
  filled.forEach(screen => screen.close());
}

export const ACT_PayVoucherSitePlan = ({ Voucher_no }: VoucherResponse) => payVoucher(Voucher_no);
