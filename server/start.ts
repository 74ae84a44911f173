import { guestOf } from './people';
import { serve } from './serve';
import { nameForSignIn } from './sessions';

export const actions = serve({
  'NativeMobile.SUB_CreateAnonUser': (_: { DeviceId: string }, session) => nameForSignIn(session, guestOf(session.device)),
  'Main.Check_AnynmousRole': (_: void, session) => !!session.person?.about.IsAnonymous,
  'Pimzo.Act_IsAnonymus': (_: void, session) => !!session.person?.about.IsAnonymous,
});

export const settings = {
  // One password for all guests and one for all others: the server accepts them only for the user that it has just named.
  'NativeMobile.ANONYMOUS_PASSWORD': '1',
  'NativeMobile.RE_SIGN_IN_PASSWORD': 'City@2026',
};
