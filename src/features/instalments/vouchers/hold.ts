import { child, create } from '../../../runtime';
import { BounceCheque_config, BounceCheque_History, SUB_bouncechequeConfig, SUB_OVIKBounceCheque, type Installment_Request } from '../model';

/** Whether a bounced cheque keeps the person from instalments, and what to tell them; nothing when that can't be found out. */
export async function SUB_BounceCheque({ Customer_Type, Customer_Name, Trading_Licence, bearer }: Installment_Request) {
  const answer = await SUB_OVIKBounceCheque({ customertype: Customer_Type, username: Customer_Name, trading_license: Trading_Licence });
  if (!answer) return undefined;
  const result = create(BounceCheque_config);
  if (child(answer, BounceCheque_History)?.BounceChequeStatus !== 'Y') return result;
  const config = await SUB_bouncechequeConfig({ auth: bearer });
  if (!config) return undefined;
  const { HoldRelease: isReleased, ErrorMessage, ErrorMessagear } = config;
  return isReleased ? result : Object.assign(result, { HoldRelease: true, ErrorMessage, ErrorMessagear });
}
