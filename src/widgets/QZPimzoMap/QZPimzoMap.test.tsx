/*
 * Mounts the map widget in a bare page with a faked `fetch`, and checks which list ends up on the
 * map and when a failure is told. The map itself is replaced by a stub that only records the
 * titles it is given. Each request waits until a test answers it by its path, so the tests decide
 * the order in which answers arrive.
 */
import { act as drawing } from 'react';
import { createRoot } from 'react-dom/client';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { create, domain, text } from '../../runtime/objects';
import { questions } from '../../runtime/screens/messages';
import { ScreenContext } from '../../runtime/screens/source';
import { bind } from '../widget';
import { QZPimzoMap } from '.';

/**
 * `vi.mock` is lifted above the imports, so what its factory uses must be lifted too.
 */
const shown = vi.hoisted(() => ({ titles: [] as (string | undefined)[] }));
vi.mock('../map/CityMap', () => ({
  CityMap: ({ places }: { places: { title?: string }[] }) => {
    shown.titles = places.map(place => place.title);
    return null;
  },
}));

class Lists extends domain('Test.Lists') {
  All = '/all';
  Shops = '/shops';
  Clinics = '/clinics';
  Nothing = text;
}
/**
 * Holds one open answer per path; asking the same path again replaces the earlier one.
 */
const answers: Record<string, (body: unknown) => void> = {};
/**
 * One coordinate is a number and the other a string, as the directory mixes them.
 */
const entry = (englishName: string, xcoordinate: unknown = 25.2) => ({ id: 1, englishName, xcoordinate, ycoordinate: '55.3' });
const page = document.createElement('div');
let root: ReturnType<typeof createRoot>;

beforeEach(async () => {
  vi.useFakeTimers();
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  vi.stubGlobal('fetch', async (address: string) => ({
    json: () => new Promise(answered => (answers[new URL(address).pathname] = answered)),
  }));
  const lists = create(Lists);
  const texts = {
    allOption: 'All',
    petOption: 'Shops',
    clinicOption: 'Clinics',
    varnoText: '',
    hourText: '',
    moreDetailText: '',
    serviceError: 'Not reachable',
  };
  root = createRoot(page);
  await drawing(() =>
    root.render(
      <ScreenContext value={{} as never}>
        <QZPimzoMap
          allServiceURL={bind(lists, 'All')}
          petServiceURL={bind(lists, 'Shops')}
          clinicsServiceURL={bind(lists, 'Clinics')}
          mapLocale="EN"
          provider="google"
          mapType="standard"
          {...texts}
        />
      </ScreenContext>,
    ),
  );
  // The widget waits 1000 ms before its first request, so `/all` stands open when a test begins.
  await drawing(() => vi.advanceTimersByTimeAsync(1000));
});
afterEach(async () => {
  await drawing(() => root.unmount());
  questions.clear();
  vi.useRealTimers();
  vi.unstubAllGlobals();
});
const tap = (caption: string) =>
  drawing(async () => [...page.querySelectorAll<HTMLElement>('[role=radio]')].find(each => each.textContent!.trim() === caption)!.click());
const answer = (list: string, body: unknown) => drawing(async () => answers[list]!(body));

test('the answer to an earlier filter comes too late', async () => {
  await tap('Clinics');
  await tap('Shops');
  await answer('/shops', { organizations: [entry('Happy Tails'), entry('Nowhere', 'north')] });
  // Request 1 was `/all`, 2 `/clinics` and 3 `/shops`; only the answer to 3 may still change the
  // map.
  await answer('/clinics', { organizations: [entry('Oasis Clinic')] });
  expect(shown.titles).toEqual(['Happy Tails']);
});

test('an empty list is no failure, an answer without a list is one', async () => {
  await answer('/all', { organizations: [] });
  expect(questions).toHaveLength(0);
  await tap('All');
  // The second tap made a new request, so this answers that one and not the first.
  await answer('/all', {});
  expect(questions.map(question => question.text[0])).toEqual(['Not reachable']);
});
