import { useRef, useState } from 'react';
import { startFlow } from '../runtime/flow';
import { useScreen } from '../runtime/screens/source';
import type { Screen } from '../runtime/screens/stack';

/** A flow that is over sooner than this needn't be spoken of: to show it would only draw the control twice. */
const moment = 100;

/** Starts a control's flow, handed the screen that the control stands on; never a second time while it runs. */
export function useFlow(flow: (here: Screen) => unknown) {
  const here = useScreen();
  const running = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isBusy, showBusy] = useState(false);
  const begin = () => {
    if (running.current) return;
    running.current = setTimeout(() => showBusy(true), moment);
    void startFlow(() => flow(here)).finally(() => {
      clearTimeout(running.current);
      running.current = undefined;
      showBusy(false);
    });
  };
  return { begin, isBusy };
}
