import { observable, reaction, runInAction } from 'mobx';
import { createContext, useContext, useEffect, useLayoutEffect, useReducer, useRef, useState } from 'react';
import { tick } from '../clock';
import { newestFlow, report, SessionEnded, start } from '../flow';
import { listeners, type News } from '../objects/commit';
import { log } from '../log';
import { atOnce } from './atOnce';
import { stack, type Screen } from './stack';

/** The screen that a part is drawn on. */
export const Here = createContext<Screen>(undefined as never);
export const useHere = () => useContext(Here);

const sources = new Set<Source>();
let made = 0;

/** A flow that brings what a part of a screen shows. */
class Source {
  flow!: (...args: any[]) => unknown;
  args: unknown[] = [];
  result: unknown;
  redraw = () => {};
  /** Whether it has to run: for another showing, or because something changed. */
  due?: 'new' | 'again';
  /** When the present run began, or 0. */
  begun = 0;
  /** Parents are made before what they hold. */
  readonly place = ++made;

  constructor(readonly screen: Screen) {}

  show(result: unknown) {
    if (Object.is(this.result, result)) return;
    this.result = result;
    if (!changed.size) queueMicrotask(redrawChanged);
    changed.add(this);
  }
  /** Other arguments are another showing. */
  take(args: unknown[]) {
    this.args = args;
    this.due = 'new';
    this.show(undefined);
    queueMicrotask(startDue);
  }
  async run() {
    const { args } = this;
    let result: unknown;
    this.due = undefined;
    this.begun = tick();
    let failure = false;
    try {
      if (!args.includes(undefined)) result = await this.flow(...args);
    } catch (error) {
      failure = !(error instanceof SessionEnded);
      if (failure && this.screen.tellsFailures) log.error(error);
      else report(error);
    }
    runInAction(() => void (failure ? failed.add(this) : failed.delete(this)));
    this.begun = 0;
    const isNewest = args === this.args && !this.due; // else a newer run brings it
    if (isNewest) this.show(result);
    queueMicrotask(startDue); // after the parts that show this result have been drawn
  }
  get objects() {
    return this.args.filter(arg => typeof arg === 'object');
  }
  get mayRun() {
    return this.due === 'new' || (this.due === 'again' && this.screen.isTop);
  }
}

/** Sources whose last run brought nothing: the screen's layout offers to try again. */
const failed = observable.set<Source>([], { deep: false });
export const hasFailed = (screen: Screen) => [...failed].some(source => source.screen === screen);
/** Runs all that have brought nothing: a flow that does without an answer may have wanted for one too. */
export function loadAgain(screen: Screen) {
  const again = [...sources].filter(source => source.screen === screen && source.result === undefined);
  runInAction(() => again.forEach(source => failed.delete(source))); // what they bring is on its way again
  for (const source of again) source.due = 'new';
  startDue();
}

/** Sources with new results: what shows them is drawn together. */
const changed = new Set<Source>();
function redrawChanged() {
  const shown = [...changed].filter(source => sources.has(source));
  changed.clear();
  atOnce(() => shown.forEach(source => source.redraw()));
}

/** Sources that take the same object run one after another, parents first; all others run side by side. */
function startDue() {
  const taken = new Set<unknown>();
  for (const source of [...sources].sort((a, b) => a.place - b.place)) {
    const waits = source.mayRun;
    if (waits && !source.begun && !source.objects.some(object => taken.has(object))) void source.run();
    if (waits || source.begun) source.objects.forEach(object => taken.add(object));
  }
}
reaction(
  () => stack.at(-1),
  () => queueMicrotask(startDue),
);

/**
 * What a source does to its own arguments while it runs wakes no source,
 * unless a person has started something since, or the server was asked before.
 */
function hear({ about, links, asked = Infinity }: News) {
  const running = [...sources].filter(source => source.begun);
  const person = newestFlow();
  if (running.length && !person) return;
  const own = new Set(running.filter(source => person < source.begun && asked > source.begun).flatMap(source => source.args));
  for (const source of sources) {
    // A single object stays the one it is: to bring it anew would empty a form being filled.
    const rows = !links && Array.isArray(source.result) ? source.result : [];
    if ([source.flow, ...source.args, ...rows].some(part => about.has(part) && !own.has(part))) source.due ??= 'again';
  }
  queueMicrotask(startDue);
}
listeners.add(hear);

/** What a flow gives for these arguments: nothing until it has run, and while an argument is missing. */
export function useSource<Args extends unknown[], Result>(
  flow: (...args: Args) => Result,
  ...args: { [K in keyof Args]: Args[K] | undefined }
): Awaited<Result> | undefined {
  const screen = useHere();
  const [source] = useState(() => new Source(screen));
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  source.flow = flow;
  useLayoutEffect(() => {
    source.redraw = redraw;
    sources.add(source);
    return () => {
      sources.delete(source);
      runInAction(() => void failed.delete(source));
    };
  }, [source]);
  useLayoutEffect(() => source.take(args), args);
  return source.result as Awaited<Result> | undefined;
}

/** An object that a part makes for itself, at once: a context, an empty form. */
export const useNew = <Made,>(make: () => Made): Made => useState(make)[0];

/** Runs a flow each time when the person comes back to the screen; one that fails disturbs nobody. */
export function useReturning(flow: () => Promise<unknown>) {
  const { isTop } = useHere();
  const was = useRef(isTop);
  useEffect(() => {
    if (isTop && !was.current) flow().catch(error => log.warning('Nothing new is known', error));
    was.current = isTop;
  }, [isTop]);
}

/** Runs a flow once when the screen opens. */
export function useOpening(flow: (here: Screen) => unknown) {
  const here = useHere();
  const [opening] = useState({ begun: false });
  useLayoutEffect(() => {
    if (opening.begun) return;
    opening.begun = true;
    void start(() => flow(here));
  }, [opening, flow, here]);
}
