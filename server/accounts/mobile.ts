import * as model from '../../src/common/model';
import { isMobile } from '../../src/common/patterns';
import { send } from '../outbox';
import { answers } from '../serve';
import { belongings, type Session } from '../sessions';
import { countWrong, mayTry } from '../tries';
import { newCode, useCode } from './codes';

/** The mobile number that a person or a device has proved to be theirs. */
const proved = belongings((): { mobile?: string } => ({}));
export const hasProved = (session: Session, mobile?: string) => !!mobile && proved(session).mobile === mobile;

const purpose = ({ device }: Session, mobile = '') => `mobile ${device} ${mobile}`;

export const actions = answers(model, {
  SendOTP: ({ MobileNumber = '' }, session) => {
    const messages = `messages to ${MobileNumber}`; // nobody floods a number with them
    if (!isMobile(MobileNumber) || !mayTry(messages)) return false;
    countWrong(messages);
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
