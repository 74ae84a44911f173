import { registerRootComponent } from 'expo';
import { App, begun } from './src/start/App';

const show = () => registerRootComponent(App);
const moment = 150;

// A phone wants to know the app at once. A browser draws it once instead of twice when it waits until there is something to show.
if (process.env.EXPO_OS !== 'web') show();
else void Promise.race([begun, new Promise(late => setTimeout(late, moment))]).then(show);
