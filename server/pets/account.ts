import { randomUUID } from 'node:crypto';
import { LoginRoot, MF_Login_CallAPI } from '../../src/features/pets/model';
import { create } from '../../src/runtime/objects';
import { idOf } from '../accounts/residents';
import { answers } from '../serve';
import { belongings, isGuest, type Session } from '../sessions';

const tokenOf = belongings(() => randomUUID());
/** People get an account at the pet services with the one of the city; the newest is still on its way. */
const hasAccount = (session: Session) => !isGuest(session) && session.person?.id !== idOf('lina.noor');

/** Whether a call comes with the token of the person who makes it. */
export const isSignedIn = (session: Session, token?: string) => hasAccount(session) && token === tokenOf(session);

export const actions = answers(
  { MF_Login_CallAPI },
  {
    MF_Login_CallAPI: (_, session) =>
      hasAccount(session) ? create(LoginRoot, { Token: tokenOf(session), AppUserName: session.person!.name }) : undefined,
  },
);
