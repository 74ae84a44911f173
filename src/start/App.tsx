import { loadAsync } from 'expo-font';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { speakLanguage } from '../runtime/device/speaks';
import { Screens } from '../runtime/screens/Screens';
import { settle } from '../runtime/screens/stack';
import { findModelsIn } from '../runtime/server/models';
import { begin, session } from '../runtime/server/session';
import { Holds } from '../kit/Hold';
import { Messages } from '../kit/Messages';
import { Progress } from '../kit/Progress';
import { Container } from '../kit/Container';
import { fonts } from '../theme/fonts';
import { BottomBar, places } from './BottomBar';
import { Frame } from './Frame';
import { models } from './models';
import { NoServer } from './NoServer';
import { screens } from './screens';

findModelsIn(models);

/** What lies over what: the screens, the bottom bar, what holds the app, progress, messages. */
export const App = observer(() => {
  const [state, setState] = useState<'beginning' | 'open' | 'failed'>('beginning');
  const open = async () => {
    setState('beginning');
    const [home, ...others] = places.map(place => place.screen);
    settle(home!, others);
    await begin().then(
      () => setState('open'),
      () => setState('failed'),
    );
  };
  useEffect(() => {
    void open();
    void loadAsync(fonts); // nobody waits for the typeface
    return speakLanguage();
  }, []);
  return (
    <Frame>
      {state === 'failed' && <NoServer retry={open} />}
      {state === 'open' && (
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
