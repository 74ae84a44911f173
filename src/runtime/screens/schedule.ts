import { reaction } from 'mobx';
import { newestFlow } from '../flow';
import { listeners, type News } from '../objects/commit';
import { stack, type Screen } from './stack';

// Decides when the data sources of the screens run.

/** What the schedule has to know of a source. */
export interface Scheduled {
  readonly screen: Screen;
  readonly flow: unknown;
  readonly args: readonly unknown[];
  readonly result: unknown;
  /** Parents are made before what they hold. */
  readonly place: number;
  /** Whether it has to run: for another showing, or because something changed. */
  due?: 'new' | 'again';
  /** When the present run began, or 0. */
  readonly begun: number;
  run(): Promise<void>;
}

const sources = new Set<Scheduled>();
export const sourcesOn = (screen: Screen) => [...sources].filter(source => source.screen === screen);

/** The schedule looks after a source until the returned function is called. */
export function enter(source: Scheduled) {
  sources.add(source);
  return () => void sources.delete(source);
}

/** Runs what is due, after the parts that have something new to show have been drawn. */
export const runDue = () => queueMicrotask(startDue);

/** Sources that take the same object run one after another, parents first; all others run side by side. */
function startDue() {
  const taken = new Set<unknown>();
  for (const source of [...sources].sort((a, b) => a.place - b.place)) {
    const objects = source.args.filter(arg => typeof arg === 'object');
    const waits = mayRun(source);
    if (waits && !source.begun && !objects.some(object => taken.has(object))) void source.run();
    if (waits || source.begun) objects.forEach(object => taken.add(object));
  }
}
/** What has changed beneath another screen comes when its own is on top again. */
const mayRun = ({ due, screen }: Scheduled) => due === 'new' || (due === 'again' && screen.isTop);
reaction(() => stack.at(-1), runDue);

/**
 * The rule of waking: a source runs again after news of its flow, of something that it takes, or of a row in the list that
 * it brought. What sources do to their own arguments while they run is no news, or they would run for ever; unless a person
 * has started something since, or the server was asked before.
 */
function wake(news: News) {
  const running = [...sources].filter(({ begun }) => begun);
  const person = newestFlow();
  if (running.length && !person) return; // nobody else is at work
  const { about, asked = Infinity } = news;
  const own = new Set(running.filter(({ begun }) => person < begun && asked > begun).flatMap(({ args }) => args));
  for (const source of sources) {
    if (wakersOf(source, news).some(part => about.has(part) && !own.has(part))) source.due ??= 'again';
  }
  runDue();
}
listeners.add(wake);

/** A single object that a source brought stays the one it is: to bring it anew would empty a form being filled. */
const wakersOf = ({ flow, args, result }: Scheduled, { links }: News) => [
  flow,
  ...args,
  ...(!links && Array.isArray(result) ? result : []),
];
