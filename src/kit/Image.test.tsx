/*
 * Tests Image and Icon by drawing them into one shared root: a drawing that loads later, an
 * address that fails, and an arrow that turns with the language. show and speak wrap drawing and
 * language changes in act, so that React has settled before the page is read.
 */
import { runInAction } from 'mobx';
import { act, type ReactNode } from 'react';
import { createRoot } from 'react-dom/client';
import { afterEach, expect, test, vi } from 'vitest';
import { language } from '../runtime/language';
import { pictures } from '../theme/pictures';
import { Icon } from './Icon';
import { Image } from './Image';

// React warns about updates in act unless the environment sets this flag.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
const page = document.body.appendChild(document.createElement('div'));
const root = createRoot(page);
const show = (content: ReactNode) => act(async () => root.render(content));
const speak = (code: 'en' | 'ar') =>
  act(async () =>
    runInAction(() => {
      language.code = code;
    }),
  );
// The language is shared by the tests, so a test that speaks Arabic must not leave it to the next.
afterEach(() => speak('en'));

test('a picture from another file appears, and is spoken in the language of the app', async () => {
  await speak('ar');
  await show(<Image name="Park" label={['Parks', 'الحدائق']} />);
  // Waiting inside act lets the redraw that follows the load happen before the query.
  await act(() => pictures.Park.load());
  expect(page.querySelector('[role=img][aria-label="الحدائق"] svg')).toBeTruthy();
});

test('an address that gives no picture leaves a calm box', async () => {
  const failed = vi.fn();
  await show(<Image source="https://city.example/gone.png" onError={failed} />);
  await act(async () => page.querySelector('img')!.dispatchEvent(new Event('error')));
  expect(failed).toHaveBeenCalledOnce();
  expect(page.querySelector('img')).toBeNull();
});

test('an arrow along the line of reading turns round in Arabic', async () => {
  await show(<Icon name="arrow-left" directional />);
  const turned = () => getComputedStyle(page.querySelector('svg')!).transform;
  expect(turned()).not.toContain('scaleX(-1)');
  await speak('ar');
  expect(turned()).toContain('scaleX(-1)');
});
