/*
 * Exercises screens, sources, messages and form fields together in one mounted React root, with
 * real timers. A test hands its drawing to showHome, which opens it as screen A; drawings.B and
 * drawings.C hold what open puts above it. Flows push words to the shared log, and happened()
 * empties it, so an assertion covers just what came since the last reading. The stack, the
 * questions and the overlays are module state that outlives a test: showHome resets the first,
 * beforeEach the other two.
 */
import { runInAction } from 'mobx';
import { useState } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { beforeEach, expect, test, vi } from 'vitest';
import { Button } from '../../kit/Button';
import { List } from '../../kit/List';
import { Messages } from '../../kit/Messages';
import { Tap } from '../../kit/Tap';
import { Text } from '../../kit/Text';
import { TextBox } from '../../kit/TextBox';
import { tick } from '../clock';
import { startFlow } from '../flow';
import { children, commit, create, domain, flag, one, refresh, registerTypes, text } from '../objects';
import { tell } from '../objects/commit';
import { Peer } from '../objects/packet';
import { isTyping } from './field';
import { ask, message, questions } from './messages';
import { overlays, withProgress } from './progress';
import { part, screen, Screens } from './Screens';
import { hasFailed, hasGivenUpLoading, useScreen, useSource } from './source';
import { back, open as openTyped, setRootScreens, stack, type Screen } from './stack';

class Search extends domain('Test.Search') {
  Key = text;
  Other = text;
  Show = flag;
  Count = 0;
}
class Hit extends domain('Test.Hit') {
  Name = text;
  /**
   * children(of, Hit) finds hits through this link, so a Hit made with Search set appears in that
   * search's list.
   */
  Search = one(() => Search);
}
registerTypes({ Search, Hit });

const open = openTyped as (name: string, of?: unknown) => void;
const pause = (time = 0) => new Promise(done => setTimeout(done, time));

/** What happened, in order. */
const log: string[] = [];
const happened = () => log.splice(0).join(' ');

type Draw = (of: any) => React.ReactNode;
const drawings: Record<string, ReturnType<typeof screen<any>>> = {};
/**
 * The drawing is looked up at each render, not when the module loads, so a module loaded once
 * still draws what the current test has put there.
 */
const registry = Object.fromEntries(
  ['A', 'B', 'C'].map(name => [
    name,
    async () => ({
      default: (props: { of: unknown }) => {
        const Part = drawings[name]!;
        return <Part {...props} />;
      },
    }),
  ]),
);
const app = document.body.appendChild(document.createElement('div'));
let root: Root | undefined;
/**
 * The old root goes first, so the previous test's sources leave before the stack is replaced.
 * Screens load by promise, hence the wait for the first drawing; the 20 ms after it let short
 * flows bring their results before the test looks.
 */
async function showHome(draw: Draw) {
  let isDrawn = false;
  drawings.A = screen(of => {
    isDrawn = true;
    return draw(of);
  });
  root?.unmount();
  setRootScreens('A');
  root = createRoot(app);
  root.render(
    <>
      <Screens load={name => registry[name]!()} />
      <Messages />
    </>,
  );
  await vi.waitFor(() => expect(isDrawn).toBe(true));
  await pause(20);
}
/**
 * Screens beneath stay in the page but are inert, so the last layer that isn't inert is the top
 * one.
 */
const shown = () => [...app.querySelectorAll<HTMLElement>('[tabindex="-1"]')].findLast(layer => !layer.inert)!.textContent;
/**
 * A name matches a control's whole text or its aria-label. Controls within something inert don't
 * count, and among equals the last in the document wins; when there is none the call throws and
 * the test fails.
 */
function press(name: string) {
  const controls = [...app.querySelectorAll<HTMLElement>('button,[tabindex="0"]')].filter(control => !control.closest('[inert]'));
  controls.findLast(control => control.textContent === name || control.ariaLabel === name)!.click();
}

beforeEach(() => {
  happened();
  runInAction(() => {
    questions.clear();
    overlays.clear();
  });
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

test('a source runs once for each showing, and again for what was committed, not for what was written', async () => {
  const search = create(Search, { Key: 'a' });
  const find = async (of: Search) => {
    log.push('run' + of.Key);
    // Counted during the run, so the text on screen tells how many runs there were: 1 after the
    // first, 2 after the commit.
    of.Count++;
    await pause();
    of.Other = 'found' + of.Count;
    commit(of);
    return [create(Hit, { Name: of.Key + '1' })];
  };
  await showHome(function Home() {
    const [, draw] = useState(0);
    const hits = useSource(find, search);
    return (
      <>
        <Text>{search.Count} </Text>
        <List of={hits}>{hit => <Text text={hit.Name} />}</List>
        <Tap label={['draw', '']} run={() => draw(n => n + 1)} />
      </>
    );
  });
  expect([shown(), happened()]).toEqual(['1 a1', 'runa']);
  // A redraw passes the same object, so the arguments are unchanged and take() isn't called again;
  // the new Key is only written, not committed. Neither may run the source.
  press('draw');
  search.Key = 'b';
  await pause(10);
  expect(happened()).toBe('');
  await startFlow(() => commit(search));
  await pause(10);
  expect([shown(), happened()]).toEqual(['2 b1', 'runb']);
  refresh(find);
  await pause(10);
  expect(happened()).toBe('runb');
});

test('another argument is another showing; the late answer of the former one is dropped', async () => {
  // showHome returns about 20 ms into the slow run, so its answer at 30 ms comes after the switch
  // to quick. By then the source holds another args array, so that run finds it isn't the newest
  // and doesn't show its result.
  const [slow, quick] = [create(Search, { Key: 'slow', Count: 30 }), create(Search, { Key: 'quick', Count: 1 })];
  const find = async (of: Search) => {
    log.push(of.Key!);
    await pause(of.Count);
    return of;
  };
  await showHome(function Home() {
    const [of, show] = useState(slow);
    const found = useSource(find, of);
    return (
      <Tap label={['other', '']} run={() => show(quick)}>
        <Text text={found?.Key ?? '-'} />
      </Tap>
    );
  });
  press('other');
  await pause(60);
  expect([happened(), shown()]).toEqual(['slow quick', 'quick']);
});

test('sources on one object run one after another, parents first; others side by side; a missing argument runs none', async () => {
  const [shared, own] = [create(Search), create(Search)];
  const source = (name: string, time: number) => async (_: Search) => {
    log.push(name + '(');
    await pause(time);
    log.push(name + ')');
    return name === 'parent' ? shared : undefined;
  };
  const flows = { parent: source('parent', 20), child: source('child', 1), other: source('other', 1), never: source('never', 1) };
  // React runs a child's layout effects before its parent's, so this source enters first; the
  // expected log still has the parent's run first.
  const Child = screen(function Child() {
    useSource(flows.child, shared);
    return null;
  });
  await showHome(function Home() {
    useSource(flows.parent, shared);
    const nothing = useSource(flows.other, own);
    // The other flow returns undefined, so this argument stays missing and run() skips the call:
    // never leaves no word in the log.
    useSource(flows.never, nothing as Search | undefined);
    return <Child of={undefined} />;
  });
  await pause(50);
  // child waits for parent because both are on shared; other is on own and finishes its 1 ms
  // within the parent's 20.
  expect(happened()).toBe('parent( other( other) parent) child( child)');
});

test('what sources do to what they are given wakes no source, though an older flow still waits', async () => {
  const search = create(Search);
  // A commit from a person's flow wakes both sources, as the end of the test shows. If a run's own
  // commit or tell did so too, the two would wake each other without end.
  const fill = async (of: Search) => {
    log.push('run');
    await pause();
    commit(of);
    await pause();
    tell({ about: new Set([of]), links: true, asked: tick() });
    return of;
  };
  drawings.B = screen(() => {
    useSource(fill, search);
    useSource(fill, search);
    return null;
  });
  await showHome(() => <Text text="home" />);
  // Nobody answers this message, so the flow that opened B is still under way during the runs
  // below.
  void startFlow(async () => {
    open('B');
    await message(['read', '']);
  });
  const ranTwice = async () => {
    await vi.waitFor(() => expect(log.length).toBe(2));
    await pause(50); // and no more
    expect(happened()).toBe('run run');
  };
  await ranTwice();
  void startFlow(() => commit(search)); // a person's commit wakes each once
  await ranTwice();
});

test('a form that its source made stays the same when it is committed', async () => {
  // Each call makes another object, so a second run would swap the form for a new one and lose
  // what was typed.
  const make = () => {
    log.push('made');
    return create(Search, { Key: 'typed' });
  };
  await showHome(function Home() {
    const form = useSource(make);
    return (
      <Tap label={['save', '']} run={() => commit(form!)}>
        <Text text={form?.Key} />
      </Tap>
    );
  });
  press('save');
  await pause(20);
  expect([happened(), shown()]).toEqual(['made', 'typed']);
});

test('a source that fails tells it once; one that closes its own screen closes that one; home stays', async () => {
  await showHome(function Home() {
    // Home leaves tellsFailures off, so run() hands the error to reportError, and it arrives as
    // one message.
    useSource(async () => {
      throw new Error('x');
    });
    return <Text text="home" />;
  });
  expect(questions.length).toBe(1);
  questions[0]!.answer(0);
  const leave = async (here: Screen) => {
    await message(['gone', '']);
    here.close();
  };
  drawings.B = screen(function B() {
    useSource(leave, useScreen());
    return <Text text="B" />;
  });
  drawings.C = screen(() => <Text text="C" />);
  open('B');
  await pause(10);
  open('C');
  await pause(10);
  back(); // not under a message
  questions[0]!.answer(0);
  await pause(10);
  // back() did nothing while the question was open, else C would be gone. The answer then let B
  // close itself at index 1, from beneath C.
  expect(stack.map(({ name }) => name).join('')).toBe('AC');
  // With C at index 1 and a count of 5, close starts at max(1, 1 - 5 + 1) = 1 and takes off one
  // screen, so home stays.
  back(5);
  expect(stack.length).toBe(1);
});

test('nobody misses what failed only after it had gone', async () => {
  let fail = () => {};
  const Part = part(() => {
    // Pending until fail() rejects it, after Part has left. redraw is undefined by then, so run()
    // doesn't add the source to the failed ones; otherwise home would count as failed for
    // something it no longer shows.
    useSource(() => new Promise((_, reject) => (fail = () => reject(new Error('late')))));
    return null;
  });
  let home: Screen | undefined;
  await showHome(function Home() {
    const [isOpen, show] = useState(true);
    home = useScreen();
    home.tellsFailures = true;
    return (
      <Tap label={['close', '']} run={() => show(false)}>
        {isOpen && <Part />}
      </Tap>
    );
  });
  press('close');
  await pause(20);
  fail();
  await pause();
  expect(hasFailed(home!)).toBe(false);
});

test('what is still on its way isn’t called failed because something else has', async () => {
  let arrive = () => {};
  let home: Screen | undefined;
  await showHome(function Home() {
    home = useScreen();
    home.tellsFailures = true;
    useSource(() => Promise.reject(new Error('lost')));
    const late = useSource(() => new Promise<string>(done => (arrive = () => done('there'))));
    // Giving up needs a failure and nothing on its way. One source has failed, but the other is
    // still coming, so the text isn't 'failed' yet.
    return <Text text={late ?? (hasGivenUpLoading(home) ? 'failed' : 'coming')} />;
  });
  expect(shown()).toBe('coming');
  arrive();
  await vi.waitFor(() => expect(shown()).toBe('there'));
  // Nothing is waited for now and the failure remains, so this is true although the late result is
  // there; the drawing therefore has to look at late first.
  expect(hasGivenUpLoading(home!)).toBe(true);
});

test('a screen beneath stays as it was, but learns of a commit when it is shown again', async () => {
  const search = create(Search);
  const load = async (of: Search) => {
    log.push('load');
    return of;
  };
  await showHome(function Home() {
    useSource(load, search);
    return null;
  });
  drawings.B = screen(() => null);
  open('B');
  await pause(10);
  await startFlow(() => commit(search));
  await pause(10);
  // The one load is from the first showing; the commit made while B lay on top has added none
  // until back() uncovers home.
  expect(happened()).toBe('load');
  back();
  await pause(10);
  expect(happened()).toBe('load');
});

test('a server answer changes the instances on screen, brings lists anew, and leaves what was typed since', async () => {
  const search = create(Search, { Key: 'k' });
  const hits = async (of: Search) => {
    log.push('hits');
    return children(of, Hit);
  };
  await showHome(function Home() {
    return (
      <>
        <TextBox of={search} at="Key" label={['Key', '']} labelHidden />
        <List of={useSource(hits, search)}>{hit => <Text text={hit.Name} />}</List>
      </>
    );
  });
  // This app is a peer and hides the page element of the same name; shown() still reads the
  // element.
  const [app, server] = [new Peer(), new Peer()];
  const travel = <T,>(what: T): T => JSON.parse(JSON.stringify(what));
  const theirs = (server.unpack(travel(app.pack({ search }))) as { search: Search }).search;
  expect([theirs === search, theirs.Key]).toEqual([false, 'k']);

  theirs.Key = 'server';
  theirs.Other = 'set';
  // The hits link to the server's copy, and packing that copy takes them along.
  const [x] = ['x', 'y'].map(Name => create(Hit, { Name, Search: theirs }));
  const answer = travel(server.pack(theirs));
  expect(answer.objects[0]![2]).toEqual({ Key: 'server', Other: 'set' }); // only what the other side doesn't have
  search.Key = 'typed';
  happened();
  // asked: 0 dates the question before the typing, so the typed Key stays while Other, untouched
  // here, is taken over. The answer lands in the same instance, so what is drawn keeps its object.
  await startFlow(() => expect(app.unpack(answer, { asked: 0, isTyping })).toBe(search));
  await pause(10);
  expect([search.Key, search.Other, shown(), happened()]).toEqual(['typed', 'set', 'xy', 'hits']);

  const idOf = (name: string) => answer.objects.find(([, , { Name }]) => Name === name)![0];
  await startFlow(() => app.unpack({ value: null, objects: [], gone: [idOf(x!.Name!)], no: Date.now() }));
  await pause(10);
  expect(shown()).toBe('y');
});

test('overlays come down however a flow ends; messages queue and are awaited; the inner tap wins and fires once', async () => {
  await showHome(() => (
    <Tap holdsControls run={() => void log.push('outer')}>
      <Button
        text="inner"
        run={() =>
          withProgress(async () => {
            log.push('inner');
            if (await ask(['sure?', ''])) throw new Error('no');
          })
        }
      />
    </Tap>
  ));
  // The second press comes in the same turn as the first, the third while the question is open:
  // one inner is logged, and no outer although the button lies within the Tap.
  press('inner');
  press('inner');
  await pause(5);
  press('inner');
  expect([happened(), overlays.length]).toEqual(['inner', 1]);
  void message(['second', '']);
  // A truthy answer makes the flow throw, and the overlay must come down all the same. The error's
  // own message queues behind 'second'.
  questions[0]!.answer(1);
  await pause(5);
  expect([overlays.length, app.textContent!.includes('second')]).toEqual([0, true]);
  questions[0]!.answer(0);
  await pause(5);
  expect(app.textContent).toContain('Service unavailable');
});

test('the change flow of a field ends before the flow of a button starts', async () => {
  const search = create(Search);
  const changed = async () => {
    log.push('change(');
    await pause(10);
    log.push(')');
  };
  await showHome(() => (
    <>
      <TextBox of={search} at="Key" label={['Key', '']} onChange={changed} />
      <Tap label={['go', '']} run={() => void log.push('go')} />
    </>
  ));
  app.querySelector('input')!.focus();
  search.Key = 'typed';
  // click() called from a script doesn't move the focus, so the browser alone wouldn't end the
  // editing of the field here.
  press('go');
  press('go');
  await vi.waitFor(() => expect(log).toContain('go'));
  await pause(20);
  expect(happened()).toBe('change( ) go');
});

test('what the change flow of a field asks can be answered', async () => {
  const search = create(Search);
  // The change flow waits for its message. If the OK button in turn waited for the change flow, as
  // other buttons do, neither would ever end.
  await showHome(() => <TextBox of={search} at="Key" label={['Key', '']} onChange={() => message(['Wrong', 'خطأ'])} />);
  app.querySelector('input')!.focus();
  search.Key = 'typed';
  app.querySelector('input')!.blur();
  await vi.waitFor(() => expect(app.textContent).toContain('Wrong'));
  press('OK');
  await vi.waitFor(() => expect(questions).toHaveLength(0));
});

test('a component that reads attributes without following them is named', async () => {
  const search = create(Search, { Show: true });
  // A plain component, not wrapped by screen or part: its read happens in its own render, outside
  // what the surrounding screen follows.
  const Forgot = () => <Text text={String(search.Show)} />;
  await showHome(() => <Forgot />);
  expect(vi.mocked(console.error).mock.calls.join()).toContain('Test.Search.Show is read by');
});
