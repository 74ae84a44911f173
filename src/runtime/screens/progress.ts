import { observable, runInAction } from 'mobx';
import type { Pair } from '../language';

interface Overlay {
  readonly no: number;
  readonly text: Pair;
  /** Whether it blocks the screen beneath. */
  readonly modal: boolean;
}
/** Several can be up at once; the screen is free when all are down. */
export const overlays = observable.array<Overlay>([], { deep: false });

let shown = 0;
export function showProgress(text: Pair = ['Loading...', 'جار التحميل...'], modal = true) {
  const overlay = { no: ++shown, text, modal };
  runInAction(() => overlays.push(overlay));
  return overlay.no;
}
export function hideProgress(no: number) {
  const overlay = overlays.find(up => up.no === no);
  if (overlay) runInAction(() => overlays.remove(overlay));
}

/** Keeps a progress overlay up for as long as the work takes, however it ends. */
export async function withProgress<T>(work: () => Promise<T> | T, text?: Pair, modal = true): Promise<T> {
  const no = showProgress(text, modal);
  try {
    return await work();
  } finally {
    hideProgress(no);
  }
}

/** Returns when the screens show what the flow has written so far: a part hidden now and shown after it is built anew. */
export const nextRender = () => new Promise<void>(done => setTimeout(done));
