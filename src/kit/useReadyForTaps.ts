import { useEffect, useState } from 'react';
import { doubleTap } from '../runtime/screens/doubleTap';

/** The second half of a double tap must not press what the first half has brought up: that is ready a moment later. */
export function useReadyForTaps(what = '') {
  const [ready, setReady] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setReady(what), doubleTap);
    return () => clearTimeout(timer);
  }, [what]);
  return ready === what;
}
