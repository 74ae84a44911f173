import * as model from '../../src/common/model';
import { isMobile } from '../../src/common/patterns';
import { send } from '../outbox';
import { answers } from '../serve';
import { belongings, type Session } from '../sessions';
import { newCode, useCode } from './codes';

/** The mobile number that a person or a device has proved to be theirs. */
const proved = belongings((): { mobile?: string } => ({}));
export const hasProved = (session: Session, mobile?: string) => !!mobile && proved(session).mobile === mobile;

const purpose = ({ device }: Session, mobile = '') => `mobile ${device} ${mobile}`;

/** Nobody floods a number with messages: so many go to each in a while. */
const most = 10;
const pause = 10 * 60_000;
const sent = new Map<string, number[]>();
function maySendTo(mobile: string) {
  const lately = (sent.get(mobile) ?? []).filter(at => at > Date.now() - pause);
  sent.set(mobile, [...lately, Date.now()].slice(0, most));
  return lately.length < most;
}

export const actions = answers(model, {
  SendOTP: ({ MobileNumber = '' }, session) => {
    if (!isMobile(MobileNumber) || !maySendTo(MobileNumber)) return false;
    const code = newCode(purpose(session, MobileNumber));
    send({ by: 'SMS', to: MobileNumber, text: [`${code} is your code. It is valid for five minutes.`, `رمز التحقق الخاص بك هو ${code}. وهو صالح لمدة خمس دقائق.`] });
    return true;
  },
  VerifyOTP_Varno: ({ MobileNumber = '', EnteredOTP }, session) => {
    const isRight = useCode(purpose(session, MobileNumber), EnteredOTP, session.device, MobileNumber);
    if (isRight) proved(session).mobile = MobileNumber;
    return isRight;
  },
});
