import { registerRootComponent } from 'expo';
import { runInAction } from 'mobx';
import { language, open } from '../../src/runtime';
import { stack } from '../../src/runtime/screens/stack';
import { App } from '../../src/start/App';
import { screens } from '../../src/start/announced';
import * as files from './files';
import { given } from './given';
import * as maps from './maps';
import * as moments from './moments';
import * as parts from './parts';
import * as samples from './samples';

// The app, and in it the widgets on screens of their own, before the features place them. A walk opens one with
// bench.show('Scanner') and finds in bench.given what the widget wrote.

const bench = Object.entries({ ...files, ...maps, ...moments, ...parts, ...samples }).map(([name, made]) => [
  name,
  async () => ({ default: made }),
]);
Object.assign(screens, Object.fromEntries(bench));
/** Says all that is shown in another language, on the spot. */
const speak = (code: typeof language.code) => runInAction(() => void (language.code = code));
const shown = () => stack.at(-1)?.name;
Object.assign(window, { bench: { show: open, speak, shown, given } });
registerRootComponent(App);
