// What flows call.
import './server/exchange'; // gives the declared server actions their way to the server
export * from './objects';
export { clock } from './clock';
export { ACT_showNotificationErrorOccured, reportError, SessionEnded, startFlow } from './flow';
export { counted, language, ltr, say, type Pair } from './language';
export { log } from './log';
export { showFieldError } from './screens/field';
export { ask, message } from './screens/messages';
export { nextRender, withProgress } from './screens/progress';
export { modals, open, type Screen } from './screens/stack';
export { secretSetting, signIn, signOut } from './server/sessionChange';
export { session, setting, type Role } from './server/session';
export { synchronise, synchronised } from './server/synchronise';
