/*
 * Tests who can get a builder's card, and that it stays one card, seen only where it should be.
 * The actions are called directly with real sessions and forms; only the proof of the mobile
 * number is replaced, while the outbox is merely watched.
 */
import { expect, test, vi } from 'vitest';
import { Trevik_Login } from '../../src/features/buildersCard/model';
import { create } from '../../src/runtime/objects';
import * as mobile from '../accounts/mobile';
import * as outbox from '../outbox';
import { personNamed } from '../people';
import { beginSession, endDeviceSessions, type Session } from '../sessions';
import { actions } from '.';

const call = (name: string, session: Session, form?: Trevik_Login) =>
  actions[`TrevikCard.${name}`]!(form ? { Trevik_Login: form } : {}, session) as any;
/**
 * Number, birthday and gender together identify a person, so each row can spoil just one of them.
 */
const formOf = (EmiratesIDBlock2: string, DOB: string, gender: 'Male' | 'Female') =>
  create(Trevik_Login, { EmiratesIDBlock2, DOB, gender, EmailID: 'somebody@example.com' });
/**
 * Makes a new form each time, as the actions write into it and a form's id decides whether a mail
 * goes out.
 */
const sara = () => formOf('199012345671', '1990-04-25', 'Female');
/**
 * Reckoned from today, so the child stays a child whenever the tests run.
 */
const tenYearsAgo = new Date().getFullYear() - 10;

test.each([
  ['a citizen', sara(), 'Sara Ahmed Ali', '971510004567'],
  ['somebody from abroad', formOf('198560318277', '1985-08-03', 'Female'), 'Priya Raman Nair', undefined],
  ['a child', formOf(`${tenYearsAgo}12345679`, `${tenYearsAgo}-01-01`, 'Male'), 'Adam Omar Ali', undefined],
  ['nobody', formOf('199012345671', '1990-04-26', 'Female'), undefined, undefined],
])('whether %s can have a card, and where the code goes', (_, form, name, number) => {
  const session = beginSession('a phone that asks for a card');
  call('CAL_GetEmiratesDetails', session, form);
  expect([form.name, form.mobile]).toEqual([name, number]);
  // With the number taken as proved, only the person can be the reason for the refusal.
  vi.spyOn(mobile, 'hasProved').mockReturnValue(true);
  if (!number) expect(() => call('ProcessCard_Generation', session, form)).toThrow();
});

test('a card needs a proved number, is one for each person, and nobody else sees it', () => {
  const [session, other] = [beginSession('a phone with a card'), beginSession('a phone without one')];
  const proved = vi.spyOn(mobile, 'hasProved').mockReturnValue(false);
  const send = vi.spyOn(outbox, 'send');
  const form = sara();
  expect(() => call('ProcessCard_Generation', session, form)).toThrow();
  proved.mockReturnValue(true);
  const { Number } = call('ProcessCard_Generation', session, form);
  expect([call('ProcessCard_Generation', session, form).Number, send.mock.calls.length]).toEqual([Number, 1]); // its answer got lost
  // Another address on the same form means a second mail, but the card keeps its number.
  form.EmailID = 'corrected@example.com';
  expect([call('ProcessCard_Generation', session, form).Number, send.mock.calls.at(-1)![0].to]).toEqual([Number, form.EmailID]);
  expect([call('GetCard', session).Number, call('GetCard', other), call('Download_File', other)]).toEqual([Number, undefined, undefined]);
  endDeviceSessions('a phone with a card'); // somebody signs out
  expect(call('GetCard', beginSession('a phone with a card'))).toBe(undefined);
  // This card exists from the start and is found through the signed-in person, on whichever phone.
  expect(call('GetCard', beginSession('any phone', personNamed('hamad.alnakhli'))).HolderEn).toBe('Hamad Saif Al Nakhli');
});
