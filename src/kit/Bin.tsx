import type { Pair } from '../runtime/language';
import { doubleTap } from '../runtime/screens/doubleTap';
import { IconButton } from './IconButton';

interface Props {
  label: Pair;
  run: () => unknown;
}
let removed = 0;

/** Takes a row out of a list. The next one then moves under the finger: a double tap takes out one. */
export function Bin({ label, run }: Props) {
  async function remove() {
    if (Date.now() - removed < doubleTap) return;
    await run();
    removed = Date.now();
  }
  return <IconButton icon="trash-2" label={label} run={remove} />;
}
