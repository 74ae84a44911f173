import { useEffect, useReducer } from 'react';
import type { Later } from '../theme/pictures/later';

/** The drawings of a file, once it has loaded. */
export function useDrawings<Drawings>(file: Later<Drawings>): Drawings | undefined {
  const { drawings } = file;
  const [, redraw] = useReducer((times: number) => times + 1, 0);
  useEffect(() => {
    if (!drawings) void file.load().then(redraw);
  }, [file, drawings]);
  return drawings;
}
