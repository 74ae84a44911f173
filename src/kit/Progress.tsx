import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { questions } from '../runtime/screens/messages';
import { overlays } from '../runtime/screens/progress';
import { look } from '../theme';
import { ProgressBox } from './ProgressBox';

const patience = 300;

/**
 * The progress overlay: it blocks touches at once, but is drawn only after a moment, so that quick steps don't flash. While a
 * message waits for an answer, nothing is loading.
 */
export const Progress = observer(() => {
  const top = questions.length ? undefined : (overlays.findLast(overlay => overlay.modal) ?? overlays.at(-1));
  const [isLate, setLate] = useState(false);
  const isUp = !!top;
  useEffect(() => {
    if (!isUp) return setLate(false);
    const timer = setTimeout(() => setLate(true), patience);
    return () => clearTimeout(timer);
  }, [isUp]);
  if (!top) return null;
  return (
    <View
      style={[
        look('overlay').container,
        isLate && top.modal && look('overlayDimmed').container,
        { pointerEvents: top.modal ? 'auto' : 'none' },
      ]}
    >
      {isLate && <ProgressBox text={top.text} />}
    </View>
  );
});
