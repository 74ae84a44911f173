/*
 * Tests the kit by drawing its components into a real document and acting on them as a person
 * would. Each test makes an object, draws with show, then finds elements by their spoken name and
 * presses, types or sends keys, and checks the object, the document or log. The container, the
 * root and the screen stack are shared, so show first takes down what the test before it left.
 */
import type { ReactNode } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { beforeEach, expect, test, vi } from 'vitest';
import { choice, create, domain, flag, number, one, registerTypes, text } from '../runtime/objects';
import { showFieldError } from '../runtime/screens/field';
import { questions } from '../runtime/screens/messages';
import { part } from '../runtime/screens/Screens';
import { ScreenContext } from '../runtime/screens/source';
import { back, setRootScreens, stack } from '../runtime/screens/stack';
import { Carousel, Chooser, DropDown, GroupBox, Popup, Slider, Tabs, TextBox } from '.';
import { ModalHost } from './Modal';
import { WebFrame } from './WebFrame';

const Pets = { Cat: ['Cat', 'قطة'], Dog: ['Dog', 'كلب'] } as const;
class Country extends domain('Test.Country') {
  Name = text;
}
class Form extends domain('Test.Form') {
  Name = text;
  Pet = choice(Pets);
  Country = one(() => Country);
  Open = flag;
  From = number;
  To = number;
}
registerTypes({ Country, Form });

/**
 * Gives flows, timers and redrawing 20 ms to settle.
 */
const pause = () => new Promise(done => setTimeout(done, 20));
const app = document.body.appendChild(document.createElement('div'));
let root: Root | undefined;
async function show(draw: () => ReactNode) {
  root?.unmount();
  // Has to come before stack[0] is read below, which is the screen the drawn parts belong to.
  setRootScreens('Home');
  root = createRoot(app);
  const Drawn = part(draw);
  root.render(
    <ScreenContext value={stack[0]!}>
      <Drawn />
      <ModalHost />
    </ScreenContext>,
  );
  // React draws a new root later, not within render, so the first elements have to be waited for.
  await vi.waitFor(() => expect(app.childElementCount).toBeGreaterThan(0));
}
/**
 * The last match wins: ModalHost is drawn after the screen, so a name in a popup is found before
 * the same one beneath it. A name that isn't there gives undefined despite the type, which the
 * first test relies on to see whether a list is open.
 */
const named = (name: string) =>
  [...app.querySelectorAll<HTMLElement>('[role], button, input')].findLast(
    ({ ariaLabel, textContent }) => (ariaLabel ?? textContent) === name,
  )!;
async function press(name: string) {
  named(name).click();
  await pause();
}
async function type(field: HTMLInputElement, typed: string) {
  // React remembers the value set through the element's own property and would then ignore the
  // input event as no change; the prototype's setter gets past that.
  Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!.call(field, typed);
  field.dispatchEvent(new Event('input', { bubbles: true }));
  await pause();
}
/**
 * Bubbles, so that handlers on a group around the element hear it. Unlike press and type it
 * doesn't wait, so a test pauses itself before a key that depends on the redrawn state.
 */
const key = (name: string, pressed: string) => named(name).dispatchEvent(new KeyboardEvent('keydown', { key: pressed, bubbles: true }));

let log: string[];
beforeEach(() => {
  log = [];
});

test('a choice is written by its key, and its flow waits for that of the field before it', async () => {
  const form = create(Form);
  await show(() => (
    <>
      <TextBox
        of={form}
        at="Name"
        label={['Name', '']}
        onChange={async () => {
          await pause();
          log.push('name');
        }}
      />
      <DropDown of={form} at="Pet" label={['Pet', '']} none={['None', '']} onChange={() => log.push(String(form.Pet))} />
    </>
  ));
  named('Name').focus();
  // Written straight to the object after focus, so the field's value differs from the one it was
  // entered with.
  form.Name = 'typed';
  // A click made by script moves no focus and so causes no blur: the drop-down itself has to see
  // to the flow of the field before it.
  await press('Pet: Choose');
  await pause();
  // The first round finds the list already open. Choosing Dog a second time changes nothing and
  // logs nothing, and None writes undefined, so three rounds leave two entries after 'name'.
  for (const [shown, choice] of [
    ['Choose', 'Dog'],
    ['Dog', 'Dog'],
    ['Dog', 'None'],
  ]) {
    if (!named('None')) await press(`Pet: ${shown}`);
    await press(choice!);
  }
  expect(log).toEqual(['name', 'Dog', 'undefined']);
});

test('a long list is searched without regard to marks; the popup around it stays as it was', async () => {
  const form = create(Form, { Open: true });
  // Three names with marks and eleven single letters make fourteen rows, a list long enough to
  // offer the search.
  const countries = ['عُمان', 'الأردن', 'Türkiye', ...'abcdefghijk'].map(Name => create(Country, { Name }));
  await show(() => (
    <Popup of={form} at="Open" label={['Filter', '']}>
      <Chooser of={form} at="Country" label={['Country', '']} from={countries}>
        {country => country.Name}
      </Chooser>
    </Popup>
  ));
  await pause();
  await press('Country: Choose');
  const found = () => [...app.querySelectorAll('[role=radio]')].map(row => row.textContent).join();
  // Typed without the vowel sign, without the hamza, and in small letters without the dots, each
  // finds its one row; a digit that no name holds finds none.
  for (const [typed, rows] of [
    ['عمان', 'عُمان'],
    ['الاردن', 'الأردن'],
    ['turk', 'Türkiye'],
    ['٧', ''],
  ]) {
    await type(named('Search') as HTMLInputElement, typed!);
    expect(found()).toBe(rows);
  }
  await type(named('Search') as HTMLInputElement, 'TÜR');
  await press('Türkiye');
  // Choosing a country closes the list alone: Open is still true until back() below closes the
  // popup and writes false.
  expect([form.Country, form.Open]).toEqual([countries[2], true]);
  back();
  await pause();
  expect([form.Open, app.textContent]).toEqual([false, '']);
});

test('whoever goes back out of a field is not told afterwards what was wrong with it', async () => {
  const form = create(Form);
  const check = async () => {
    log.push(`checked ${form.Name}`);
    await showFieldError(form, 'Name', ['Too short', '']);
  };
  await show(() => <TextBox of={form} at="Name" label={['Name', '']} onChange={check} />);
  named('Name').focus();
  await type(named('Name') as HTMLInputElement, 'A');
  // Taken down with a typed change still pending: its flow must run all the same, but its message
  // has no field left to belong to. Clearing root keeps the next show from unmounting it again.
  root!.unmount();
  root = undefined;
  await vi.waitFor(() => expect(log).toEqual(['checked A']));
  expect(questions).toHaveLength(0);
});

test('a long list opens at the present choice, and the arrows lead on from there', async () => {
  const countries = Array.from({ length: 100 }, (_, no) => create(Country, { Name: `Country ${no}` }));
  const form = create(Form, { Country: countries[70] });
  await show(() => (
    <Chooser of={form} at="Country" label={['Country', '']} from={countries}>
      {country => country.Name}
    </Chooser>
  ));
  await press('Country: Country 70');
  // The test gives no focus itself, so reaching row 71 shows that the list drew row 70 and put
  // focus on it when it opened.
  key('Country 70', 'ArrowDown');
  expect(document.activeElement).toBe(named('Country 71'));
});

test('the thumbs of a range keep to their steps and never pass each other', async () => {
  const form = create(Form, { From: 0.1, To: 0.3 });
  await show(() => <Slider of={form} at="From" until="To" to={1} step={0.1} label={['Age', '']} />);
  // One step takes 0.1 to 0.2. toBe compares exactly, so a sum with a rounding error, such as
  // 0.30000000000000004, would not pass.
  key('Age, from', 'ArrowRight');
  expect(form.From).toBe(0.2);
  await pause();
  // End aims for the scale's 1 but stops at To, 0.3; Home below is held in the same way by From,
  // which is 0.3 by then.
  key('Age, from', 'End');
  expect(form.From).toBe(0.3);
  await pause();
  key('Age, to', 'Home');
  expect(form.To).toBe(0.3);
});

test('what is not shown is not built', async () => {
  // Logs its name whenever it is drawn, so log tells what was built; the checks use a Set because
  // a part may be drawn more than once.
  const Part = part(({ name }: { name: string }) => (log.push(name), null));
  // Hides the outer helper of this name within the test; press still finds its elements by the
  // outer one.
  const named = (name: string) => <Part name={name} />;
  await show(() => (
    <>
      <GroupBox title="Folded">{named('folded')}</GroupBox>
      <Tabs label={['Tabs', '']} of={['a', 'b'].map(name => ({ text: [name, name], show: () => named(name) }))} />
      <Carousel of={['1', '2', '3']} label={['Slides', '']}>
        {named}
      </Carousel>
    </>
  ));
  await pause();
  await vi.waitFor(() => expect(new Set(log)).toEqual(new Set(['a', '1', '2']))); // the next slide a frame later
  await press('b');
  await press('Folded');
  // Slide 3 is still missing: opening the tab and the folded group builds only those two.
  expect(new Set(log)).toEqual(new Set(['a', '1', '2', 'b', 'folded']));
});

test('a page inside the app can be used before all of it has arrived', async () => {
  // A request that never settles can't report a failure, which would replace the loading box.
  vi.stubGlobal('fetch', () => new Promise(() => {}));
  await show(() => <WebFrame address="/map" label={['Map', '']} />);
  // The loading box draws nothing for its first 300 ms, so it is waited for, up to 5 seconds.
  const loading = await vi.waitFor(() => {
    const told = [...app.querySelectorAll('[role=status]')].find(({ textContent }) => textContent === 'Loading...');
    expect(told).toBeTruthy();
    return told!;
  }, 5000);
  // Both elements around the message must let presses through to the page beneath; one that held
  // them would block it.
  const above = [loading.parentElement!, loading.parentElement!.parentElement!];
  expect(above.map(element => getComputedStyle(element).pointerEvents)).toEqual(['none', 'none']);
});
