import { observable, runInAction } from 'mobx';
import { createContext, useContext, useEffect, useLayoutEffect, useReducer, useRef, useState } from 'react';
import { tick } from '../clock';
import { reportError, SessionEnded, startFlow } from '../flow';
import { log } from '../log';
import { atOnce } from './atOnce';
import { isOutdated } from './renewal';
import { enter, runDue, sourcesOn, type Scheduled } from './schedule';
import type { Screen } from './stack';

/** The screen that a part is drawn on. */
export const ScreenContext = createContext<Screen>(undefined as never);
export const useScreen = () => useContext(ScreenContext);

let made = 0;

/** A flow that brings what a part of a screen shows. */
class Source implements Scheduled {
  flow!: (...args: any[]) => unknown;
  args: unknown[] = [];
  result: unknown;
  redraw?: () => void;
  due?: 'new' | 'again';
  begun = 0;
  readonly place = ++made;

  constructor(readonly screen: Screen) {}

  /** Other arguments are another showing. */
  take(args: unknown[]) {
    this.args = args;
    this.due = 'new';
    this.show(undefined);
    runDue();
  }
  async run() {
    const { args } = this;
    let result: unknown;
    this.due = undefined;
    this.begun = tick();
    if (this.result === undefined) runInAction(() => void coming.add(this));
    let failure = false;
    try {
      if (!args.includes(undefined)) result = await this.flow(...args);
    } catch (error) {
      failure = !(error instanceof SessionEnded);
      if (failure && this.screen.tellsFailures && !isOutdated(error)) log.error(error);
      else reportError(error);
    }
    runInAction(() => {
      coming.delete(this);
      if (this.redraw) void (failure ? failed.add(this) : failed.delete(this)); // of what has gone nobody misses anything
    });
    this.begun = 0;
    const isNewest = args === this.args && !this.due; // else a newer run brings it
    if (isNewest) this.show(result);
    runDue();
  }
  private show(result: unknown) {
    if (Object.is(this.result, result)) return;
    this.result = result;
    if (!changed.size) queueMicrotask(redrawChanged);
    changed.add(this);
  }
}

/** Sources with new results: what shows them is drawn together. */
const changed = new Set<Source>();
function redrawChanged() {
  const shown = [...changed];
  changed.clear();
  atOnce(() => shown.forEach(source => source.redraw?.()));
}

const coming = observable.set<Scheduled>([], { deep: false });
const failed = observable.set<Scheduled>([], { deep: false });
const isOn = (screen: Screen) => (source: Scheduled) => source.screen === screen;
/** Whether something didn't load: the screen's layout offers to try again. */
export const hasFailed = (screen: Screen) => [...failed].some(isOn(screen));
/** Whether something is on its way that isn't there yet. */
export const isWaiting = (screen: Screen) => [...coming].some(isOn(screen));
/** Whether nothing is on its way any more either: what is still missing doesn't come. */
export const hasGivenUpLoading = (screen: Screen) => hasFailed(screen) && !isWaiting(screen);
/** Runs all that have brought nothing: a flow that does without an answer may have wanted for one too. */
export function loadAgain(screen: Screen) {
  const again = sourcesOn(screen).filter(({ result }) => result === undefined);
  runInAction(() => again.forEach(source => failed.delete(source))); // what they bring is on its way again
  for (const source of again) source.due = 'new';
  runDue();
}

/** What a flow gives for these arguments: nothing until it has run, and while an argument is missing. */
export function useSource<Args extends unknown[], Result>(
  flow: (...args: Args) => Result,
  ...args: { [K in keyof Args]: Args[K] | undefined }
): Awaited<Result> | undefined {
  const screen = useScreen();
  const [source] = useState(() => new Source(screen));
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  source.flow = flow;
  useLayoutEffect(() => {
    source.redraw = redraw;
    const leave = enter(source);
    return () => {
      leave();
      source.redraw = undefined;
      runInAction(() => void failed.delete(source));
    };
  }, [source]);
  useLayoutEffect(() => source.take(args), args);
  return source.result as Awaited<Result> | undefined;
}

/** An object that a part makes for itself, at once: a context, an empty form. */
export const useNew = <Made>(make: () => Made): Made => useState(make)[0];

/** Runs a flow each time when the person comes back to the screen; one that fails disturbs nobody. */
export function useOnReturn(flow: () => Promise<unknown>) {
  const { isTop } = useScreen();
  const was = useRef(isTop);
  useEffect(() => {
    if (isTop && !was.current)
      flow().catch(error => {
        if (!(error instanceof SessionEnded)) log.warning('Nothing new is known', error);
      });
    was.current = isTop;
  }, [isTop]);
}

/** Runs a flow once when the screen opens. */
export function useOnOpen(flow: (here: Screen) => unknown) {
  const here = useScreen();
  const [opening] = useState({ begun: false });
  useLayoutEffect(() => {
    if (opening.begun) return;
    opening.begun = true;
    void startFlow(() => flow(here));
  }, [opening, flow, here]);
}
