import { useEffect, useState } from 'react';
import type { Later } from '../theme/pictures/later';

/** The drawings of a file, once it has loaded. */
export function useDrawings<Drawings>(file: Later<Drawings>): Drawings | undefined {
  const [, redraw] = useState(false);
  useEffect(() => { if (!file.drawings) void file.load().then(() => redraw(true)); }, [file]);
  return file.drawings;
}
