import { useRef, useState } from 'react';
import { start } from '../runtime/flow';
import { useHere } from '../runtime/screens/source';
import type { Screen } from '../runtime/screens/stack';

/** Starts a control's flow, handed the screen that the control stands on; never a second time while it runs. */
export function useFlow(flow: (here: Screen) => unknown) {
  const here = useHere();
  const isRunning = useRef(false);
  const [isBusy, showBusy] = useState(false);
  const begin = () => {
    if (isRunning.current) return;
    isRunning.current = true;
    showBusy(true);
    void start(() => flow(here)).finally(() => {
      isRunning.current = false;
      showBusy(false);
    });
  };
  return { begin, isBusy };
}
