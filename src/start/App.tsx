import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { Fragment, useEffect, useLayoutEffect, type ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import WalkthroughSlides from '../features/dashboard/introduction/WalkthroughSlides';
import { ModalHost } from '../kit/Modal';
import { Messages } from '../kit/Messages';
import { Progress } from '../kit/Progress';
import { useDrawn } from '../kit/useDrawn';
import { tellPageLanguage } from '../runtime/device/pageLanguage';
import { registerTypes } from '../runtime/objects';
import { followBack } from '../runtime/screens/back';
import { Beneath } from '../runtime/screens/Beneath';
import { withProgress } from '../runtime/screens/progress';
import { atHand, Screens } from '../runtime/screens/Screens';
import { isBlocked, isCovered, setRootScreens } from '../runtime/screens/stack';
import { findModelsIn } from '../runtime/server/models';
import { begin } from '../runtime/server/beginning';
import { session } from '../runtime/server/session';
import { look } from '../theme';
import { loadFonts } from '../theme/fonts';
import { BottomBar, places } from './BottomBar';
import { FirstStart } from './FirstStart';
import { Frame } from './Frame';
import Landing from './Landing';
import { startedUp } from './startUp';
import * as syncedModels from './syncedModels';

const announced = () => import('./announced');
findModelsIn(async () => (await announced()).models);
registerTypes(...Object.values(syncedModels));
/** The style classes that home doesn't wear come with the first screen that does. */
async function load(name: string) {
  const [{ screens }] = await Promise.all([announced(), import('../theme/rest')]);
  return screens[name as keyof typeof screens]() as Promise<{ default: ComponentType<{ of: any }> }>;
}

const [home, ...others] = places.map(place => place.screen);
atHand(home!, Landing);
atHand('Main.Walkthrough_HomeScreen', WalkthroughSlides); // who is new here sees it right after home

/** Begins while the app's own frame is still being drawn. */
const beginning = observable({ isOver: false, hasFailed: false });
async function open() {
  setRootScreens(home!, others);
  const typeface = loadFonts();
  const isOver = await withProgress(begin, undefined, false).then(
    () => true,
    () => false,
  );
  await typeface;
  runInAction(() => void Object.assign(beginning, { isOver, hasFailed: !isOver }));
}
/** Settled when there is something to show. */
export const begun = open();

/** Where the bottom bar leads is fetched while the person looks round at home. */
void startedUp.then(() => others.forEach(name => load(name).catch(() => {})));

/** What lies over what: the screens and the bottom bar, what holds the app, progress, messages. */
export const App = observer(() => {
  const isDrawn = useDrawn(); // home comes first, the bar's places a moment later
  useLayoutEffect(tellPageLanguage, []);
  useEffect(followBack, []);
  return (
    <Frame>
      <Beneath isCovered={isBlocked()} style={look('appScreens').container}>
        {beginning.isOver ? (
          <Fragment key={session.no}>
            <Screens load={load} />
            <BottomBar isEmpty={!isDrawn} />
          </Fragment>
        ) : (
          <FirstStart hasFailed={beginning.hasFailed} retry={open} />
        )}
      </Beneath>
      <Beneath isCovered={isCovered()} style={styles.over}>
        <ModalHost />
      </Beneath>
      <Progress />
      <Messages />
    </Frame>
  );
});
const styles = StyleSheet.create({ over: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
