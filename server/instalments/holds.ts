/*
 * Tells whether the session's person is on a fixed list of people with a bounced cheque, and gives
 * the message for them. The exported isHeld decides, and the action answers with the same result
 * as 'Y' or 'N'.
 */
import * as model from '../../src/features/instalments/model';
import { create } from '../../src/runtime/objects';
import { idOf } from '../accounts/residents';
import { answers } from '../serve';
import { ownerOf, type Session } from '../sessions';
import { checkToken } from './requests';

/** Whose cheque has bounced. */
export const bounced = [idOf('tariq.mansoor')];
export const isHeld = (session: Session) => bounced.includes(ownerOf(session));

export const actions = answers(model, {
  SUB_OVIKBounceCheque(_, session) {
    const answer = create(model.Root_BounceCheque);
    create(model.BounceCheque_History, { BounceChequeStatus: isHeld(session) ? 'Y' : 'N', BounceCheque_History_Root_BounceCheque: answer });
    return answer;
  },
  SUB_bouncechequeConfig({ auth }, session) {
    // What this returns isn't used, so it can refuse a token only by throwing.
    checkToken(auth, session);
    return create(model.BounceCheque_config, {
      ErrorMessage:
        'One of your cheques was returned by the bank. Please settle it at a service centre: then you can pay in instalments again.',
      ErrorMessagear: 'أعاد البنك أحد شيكاتك. يرجى تسويته في أحد مراكز الخدمة لتتمكن من الدفع بالتقسيط مجددًا.',
    });
  },
});
