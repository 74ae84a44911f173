import type { Pair } from '../runtime/language';
import { doubleTap } from '../runtime/screens/doubleTap';
import { guardLastPress } from '../runtime/screens/press';
import { IconButton } from './IconButton';

interface Props {
  label: Pair;
  run: () => unknown;
}
let removed = 0;

/** Takes something out. The second half of a double tap takes out nothing more, and in a browser doesn't press what has come up there. */
export function Bin({ label, run }: Props) {
  async function remove() {
    if (Date.now() - removed < doubleTap) return;
    await run();
    removed = Date.now();
    guardLastPress();
  }
  return <IconButton icon="trash-2" label={label} run={remove} />;
}
