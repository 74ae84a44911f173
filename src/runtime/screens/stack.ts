import { observable, runInAction, when } from 'mobx';
import { SessionEnded } from '../flow';
import type { Pair } from '../language';
import { questions } from './messages';
import { overlays } from './progress';

/** All screens by their qualified names and the object that each one shows; the list of screens fills it in. */
export interface Screens {}
export type ScreensOf<List> = {
  [Name in keyof List]: List[Name] extends () => Promise<infer Module> ? ShownBy<Module> : ShownBy<List[Name]>;
};
type ShownBy<Module> = Module extends { default: (props: infer Props) => any }
  ? Props extends { of: infer Shown }
    ? Shown
    : undefined
  : any;
type Opening<Name extends keyof Screens> = undefined extends Screens[Name]
  ? [object?: Screens[Name], title?: Pair]
  : [object: Screens[Name], title?: Pair];

let opened = 0;
export class Screen {
  readonly no = ++opened;
  constructor(
    readonly name: string,
    readonly object: unknown,
    readonly title?: Pair,
  ) {}
  /** What leads to the step before, where the screen shows a form in steps: going back then doesn't close it. */
  private readonly stepBefore = observable.box<() => void>(undefined, { deep: false });
  /** Its layout says what didn't load, and offers to try again. */
  tellsFailures = false;
  setStepBefore(goThere: (() => void) | undefined) {
    runInAction(() => this.stepBefore.set(goThere));
  }
  get hasStepBefore() {
    return !!this.stepBefore.get();
  }
  back(count = 1) {
    const goThere = this.stepBefore.get();
    if (goThere) goThere();
    else this.close(count);
  }
  get isTop() {
    return stack.at(-1) === this;
  }
  get isOpen() {
    return stack.includes(this);
  }
  /** Home and the other screens of the bottom bar have no way back. */
  get isPlace() {
    return stack[0] === this || bar.has(this.name);
  }
  /** A screen of the bottom bar stands in place of everything above home, so that back never leads through old pages. */
  takePlace() {
    const between = stack.indexOf(this) - 1;
    if (between > 0 && bar.has(this.name)) runInAction(() => void stack.splice(1, between));
  }
  /** Takes this screen off, and count - 1 of those beneath it; never the first. */
  close(count = 1) {
    const at = stack.indexOf(this);
    const from = Math.max(1, at - count + 1);
    if (at > 0) runInAction(() => void stack.splice(from, at - from + 1));
  }
}

/** The open screens, the first one home. What lies beneath stays as it was, with its data. */
export const stack = observable.array<Screen>([], { deep: false });
const bar = new Set<string>();

/** Names home and the other screens of the bottom bar. */
export function setRootScreens(home: string, others: readonly string[] = []) {
  bar.clear();
  others.forEach(name => bar.add(name));
  runInAction(() => stack.replace([new Screen(home, undefined)]));
}
/** Begins anew on the home screen. */
export const restart = () => runInAction(() => stack.replace([new Screen(stack[0]!.name, undefined)]));

export function open<Name extends keyof Screens>(name: Name, ...[object, title]: Opening<Name>): Screen {
  return runInAction(() => {
    if (name === stack[0]?.name) stack.splice(1);
    else stack.push(new Screen(name, object, title));
    return stack.at(-1)!;
  });
}

/** The back gesture, the browser's back button, Escape and the app's own back control. */
export function back(count = 1) {
  if (!isBlocked()) stack.at(-1)?.back(count);
  else if (!isCovered()) modals.at(-1)?.back?.();
}
/** Whether something lies over the screens, or over all but messages: nobody goes back then, nor reaches a control beneath. */
export const isBlocked = () => isCovered() || modals.length > 0;
export const isCovered = () => overlays.some(overlay => overlay.modal) || questions.length > 0;
/** Returns when nothing is under way any more, and every message has been read. */
export const whenUncovered = () => when(() => !isCovered());

/** What holds the whole app (a lock, a consent, a forced update) lies over all screens. Going back takes off only what says how. */
export const modals = observable.array<{ back?(): void }>([], { deep: false });
/** Links from outside and routes that go on wait until nothing holds the app; they are not for whoever signs in meanwhile. */
export async function whenModalsClosed() {
  const [home] = stack;
  await when(() => !modals.length);
  if (home !== stack[0]) throw new SessionEnded();
}
