import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { speakLanguage } from '../runtime/device/speaks';
import { Screens } from '../runtime/screens/Screens';
import { settle } from '../runtime/screens/stack';
import { findModelsIn } from '../runtime/server/models';
import { begin, session } from '../runtime/server/session';
import { Holds } from '../kit/Hold';
import { Messages } from '../kit/Messages';
import { Progress } from '../kit/Progress';
import { Container } from '../kit/Container';
import { loadFonts } from '../theme/fonts';
import { BottomBar, places } from './BottomBar';
import { Frame } from './Frame';
import * as accounts from '../accounts/model';
import { know } from '../runtime/objects';
import { models } from './models';
import { NoServer, Waiting } from './NoServer';
import { screens } from './screens';

findModelsIn(models);
know(accounts);

/** Begins while the app's own frame is still being drawn. */
const start = observable({ state: 'beginning' as 'beginning' | 'open' | 'failed' });
async function open() {
  const [home, ...others] = places.map(place => place.screen);
  settle(home!, others);
  const state = await begin().then(
    () => 'open' as const,
    () => 'failed' as const,
  );
  runInAction(() => void (start.state = state));
}
/** Settled when there is something to show. */
export const begun = open();
loadFonts(); // nobody waits for the typeface

/** What lies over what: the screens, the bottom bar, what holds the app, progress, messages. */
export const App = observer(() => {
  useEffect(speakLanguage, []);
  return (
    <Frame>
      {start.state === 'beginning' && <Waiting />}
      {start.state === 'failed' && <NoServer retry={open} />}
      {start.state === 'open' && (
        <Container key={session.no} look="appScreens">
          <Screens registry={screens} />
          <BottomBar />
        </Container>
      )}
      <Holds />
      <Progress />
      <Messages />
    </Frame>
  );
});
