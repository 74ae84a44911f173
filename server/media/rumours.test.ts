/*
 * Asks for the rumours twice with the same root, as an app does when an answer got lost.
 */
import { expect, test } from 'vitest';
import { SmartCommunityRoot, type Category_NP } from '../../src/features/media/model';
import { create } from '../../src/runtime/objects';
import { beginSession } from '../sessions';
import { actions } from './rumours';

test('who asks again, because the answer got lost, doesn’t get every category twice', () => {
  // Both calls share this object, since its root is what remembers the first.
  const given = { Lang: 'en', Category_NPList: [], SmartCommunityRoot: create(SmartCommunityRoot) };
  const ask = () => actions['SmartCommunity.GET_AuthenticNews']!(given, beginSession('a phone on a bad line')) as Category_NP[];
  const first = ask();
  expect(first.map(({ CategoryName }) => CategoryName)).toEqual(['Health And Public Safety', 'Food Safety', 'Others']);
  // Compares identity, so equal but newly made categories would fail.
  expect(ask().every((category, i) => category === first[i])).toBe(true);
});
