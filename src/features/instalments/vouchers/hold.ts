import { child, create, message, withProgress } from '../../../runtime';
import {
  BounceCheque_config,
  BounceCheque_History,
  SUB_bouncechequeConfig,
  SUB_OVIKBounceCheque,
  type Installment_Request,
} from '../model';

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

/** Whether the person may go on to a request; if not, they read why. */
export async function mayPrepare(request: Installment_Request) {
  const hold = await withProgress(() => SUB_BounceCheque(request));
  if (!hold) await message(['API gateway encountered error!', 'تعذر الاتصال بالخدمة. يرجى المحاولة مرة أخرى.']);
  else if (hold.HoldRelease) await message([hold.ErrorMessage ?? '', hold.ErrorMessagear ?? '']);
  return !!hold && !hold.HoldRelease;
}
