import { parseAmount } from '../../../common/amounts';
import { personalDetails } from '../../../common/user';
import { child, children, create, log } from '../../../runtime';
import { fetchVoucherDetails_1_3 } from '../../instalments/model';
import {
  CAL_SearchRequest,
  DetailsInfo,
  DetailsInquiryInfo,
  JsonObject_PaymentOp,
  PaymentChannelDtl,
  PaymentOptions,
  VoucherDetails,
  VoucherInQuiryyDetails,
  type VoucherDetResponse,
} from '../model';
import { offerChannels } from '../pay/wallet';

/** Whether it is worth asking the server again, after so many failures. */
export const CALC_Retries = (reties: number) => reties <= 1;

/** Asks again when there was no answer, and then no more; several questions can share their failures. */
export async function askTwice<Answer>(ask: () => Promise<Answer | undefined>, failures = { count: 0 }): Promise<Answer | undefined> {
  do {
    const answer = await ask();
    if (answer) return answer;
    log.info(String(++failures.count));
  } while (CALC_Retries(failures.count));
  return undefined;
}

type About = Pick<VoucherInQuiryyDetails, 'ServiceNameEN' | 'ServiceNameAR'> &
  Partial<Pick<VoucherInQuiryyDetails, 'IsChaletBooking' | 'IsSubscription'>>;

export interface Payer {
  name?: string;
  email?: string;
  mobile?: string;
}

/** The voucher with this number, ready to be paid; nothing when the server finds none. */
export async function inquireFor(number: string | undefined, about: About, payer: Payer = personalDetails()) {
  const answer = await askTwice(() => CAL_SearchRequest({ searchValue: number }));
  if (!answer) return undefined;
  const inquiry = create(VoucherInQuiryyDetails, { ...about, PayeeName: payer.name, PayeeEmail: payer.email, PayeeMobile: payer.mobile });
  CopyVoucherResponseData(inquiry, answer);
  if (!children(inquiry, DetailsInquiryInfo).length) return undefined;
  await offerChannels(inquiry);
  return inquiry;
}

/** Adds what the server has answered; vouchers of the inquiry's instalment request are there already. */
export function CopyVoucherResponseData(inquiry: VoucherInQuiryyDetails, answer: VoucherDetResponse) {
  const inInstalments = children(inquiry.VoucherInQuiryyDetails_Installment_Request, fetchVoucherDetails_1_3).map(
    ({ EpayVoucherRefNo }) => EpayVoucherRefNo,
  );
  for (const line of children(child(answer, VoucherDetails), DetailsInfo)) {
    const { ServiceName, ServiceNameAR, Pvstatus, VoucherType, EpayVoucherNumber, VoucherAmount, SsPvRefNumner, SsAppRefNumber, Pvdate } =
      line;
    if (inInstalments.includes(EpayVoucherNumber)) continue;
    create(DetailsInquiryInfo, {
      ServiceName,
      ServiceNameAR,
      Pvstatus,
      VoucherType,
      EpayVoucherNumber,
      VoucherAmount,
      SsPvRefNumner,
      SsAppRefNumber,
      Pvdate,
      amount: parseAmount(VoucherAmount),
      DetailsInquiryInfo_VoucherInQuiryyDetails: inquiry,
    });
  }
  for (const { PaymentGatewayCode, PaymentGatewayName, IsSelected } of children(child(answer, PaymentChannelDtl), JsonObject_PaymentOp)) {
    create(PaymentOptions, { PaymentGatewayCode, PaymentGatewayName, IsSelected, PaymentOptions_VoucherInQuiryyDetails: inquiry });
    log.info(`${PaymentGatewayCode}\n${PaymentGatewayName}`);
  }
}
