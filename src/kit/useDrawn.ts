import { useEffect, useState } from 'react';

/** False until the browser or phone has shown a part for the first time: what a person doesn't see at once can wait that long. */
export function useDrawn() {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setDrawn(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isDrawn;
}
