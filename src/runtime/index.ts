// What flows call.
import './server/exchange'; // gives the declared server actions their way to the server
export * from './objects';
export { clock } from './clock';
export { ACT_showNotificationErrorOccured, report, SessionEnded, start } from './flow';
export { counted, language, ltr, say, type Pair } from './language';
export { log } from './log';
export { complain } from './screens/field';
export { ask, message } from './screens/messages';
export { drawn, withProgress } from './screens/progress';
export { holds, open, type Screen } from './screens/stack';
export { secretSetting, signIn, signOut } from './server/sessionChange';
export { session, setting, type Role } from './server/session';
export { synchronise, synchronised } from './server/synchronise';
