/*
 * Holds server actions to their declarations at both ends: the transport hands each call straight
 * to the functions made by answers(), with no network between. Fitting values must come back as
 * answers, and misfits must throw. The calls in wrong are there for the compiler alone.
 */
import { expect, test } from 'vitest';
import { answers } from '../../../server/serve';
import type { Session } from '../../../server/sessions';
import { setTransport } from './actions';
import { create, domain, flag, number, one, serverAction, some, text } from './index';

class Payment extends domain('Test.Payment') {
  Number = text;
}
const Payments = serverAction(
  'Test.Payments',
  { ReceiptNumber: text, isOwn: flag },
  some(() => Payment),
);
const Repeat = serverAction('Test.Repeat', { Payment: one(() => Payment), times: number }, text);
const model = { Payment, Payments, Repeat };

test('what doesn’t fit its declaration never reaches an answer', async () => {
  const actions = answers(model, {
    Payments: ({ ReceiptNumber }) => [create(Payment, { Number: ReceiptNumber })],
    Repeat: ({ Payment: payment, times = 1 }) => payment?.Number?.repeat(times),
  });
  setTransport(async (name, given) => actions[name]!(given, {} as Session));
  expect((await Payments({ ReceiptNumber: '7', isOwn: true }))?.[0]?.Number).toBe('7');
  expect(await Repeat({ Payment: create(Payment, { Number: '7' }), times: 2 })).toBe('77');

  // In turn: a number for a text, an undeclared key, a name that every object inherits but nobody
  // declared, a list, null and a bare text.
  for (const given of [
    { ReceiptNumber: 7, isOwn: true },
    { ReceiptNumber: '7', isOwn: true, more: 1 },
    { constructor: {} },
    [],
    null,
    'x',
  ]) {
    // The check throws at once rather than rejecting a promise, so nothing is awaited.
    expect(() => actions['Test.Payments']!(given, {} as Session)).toThrow();
  }
  // A plain object is no Payment, even though the key is declared.
  expect(() => actions['Test.Repeat']!({ Payment: {} }, {} as Session)).toThrow();
});

// These don't compile.
export const wrong = () => [
  // @ts-expect-error a number is no text
  Payments({ ReceiptNumber: 7, isOwn: true }),
  // @ts-expect-error a misspelt name
  Payments({ RecieptNumber: '7', isOwn: true }),
  // @ts-expect-error another answer
  answers(model, { Payments: () => true }),
  // @ts-expect-error an action that nobody declared
  answers(model, { Payment5: () => [] }),
];
