import * as model from '../../src/common/model';
import { isMobile } from '../../src/common/patterns';
import { mayWriteTo, send } from '../outbox';
import { answers } from '../serve';
import { belongings, holderOf, type Session } from '../sessions';
import { newCode, useCode, validity } from './codes';

/** The mobile numbers that people have proved to be theirs: two forms can be open with one each. */
const proved = belongings(() => new Set<string>(), holderOf);
export const hasProved = (session: Session, mobile = '') => proved(session).has(mobile);

/** Proves a number with the code that was sent to it. */
export function prove(session: Session, mobile = '', typed?: string) {
  if (hasProved(session, mobile)) return true; // the answer may have got lost
  const isRight = useCode(purpose(session, mobile), typed, session.device, mobile);
  if (isRight) {
    proved(session).add(mobile);
    session.person?.proved.add(mobile);
  }
  return isRight;
}
const purpose = ({ device }: Session, mobile = '') => `mobile ${device} ${mobile}`;

export const actions = answers(model, {
  SendOTP: ({ MobileNumber = '' }, session) => {
    if (!isMobile(MobileNumber) || !mayWriteTo([MobileNumber], session.device)) return false;
    const code = newCode(purpose(session, MobileNumber));
    send({
      by: 'SMS',
      to: MobileNumber,
      text: [`${code} is your code. ${validity[0]}`, `رمز التحقق الخاص بك هو ${code}. ${validity[1]}`],
    });
    return true;
  },
  VerifyOTP_Varno: ({ MobileNumber, EnteredOTP }, session) => prove(session, MobileNumber, EnteredOTP),
});
