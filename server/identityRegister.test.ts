/*
 * Asks the register for one card with right and wrong details, from one device and then from many.
 * The counts of wrong guesses carry over from step to step, so the order of the calls matters.
 */
import { expect, test } from 'vitest';
import { holderOfCard } from './identityRegister';
import { addAccount } from './people';
import { beginSession } from './sessions';

const sara = { number: '784199012345671', born: '1990-04-25', gender: '2' };

test('number, birth date and sex together give a person, and guessing ends', () => {
  const session = beginSession('a-device-that-asks');
  addAccount({
    identity: { UserId: 'not.sara', IdType: '1', IdNumber: '784-1990-1234567-1' },
    personal: { MobileNo: '971500000000' },
    address: {},
  });
  expect(holderOfCard(sara, session)).toMatchObject({ firstName: ['Sara Ahmed', 'سارة أحمد'], mobile: '971510004567' });
  // Each of these spoils one detail and makes four wrong guesses; the loop after them adds six,
  // and the eleventh request is refused although its details are right.
  for (const wrong of [{ born: '1990-04-26' }, { gender: '1' }, { number: '784199012345672' }, { born: undefined }])
    expect(holderOfCard({ ...sara, ...wrong }, session)).toBeUndefined();
  for (let guesses = 4; guesses < 10; guesses++) holderOfCard({ ...sara, born: `1991-01-0${guesses}` }, session);
  expect(() => holderOfCard(sara, session)).toThrow();
  const comes = () => holderOfCard(sara, beginSession('another-device'))?.lastName[0];
  expect(comes()).toBe('Ali');
  // The card holder is born in April, so no date in May fits.
  const guess = (_: unknown, day: number) => holderOfCard({ ...sara, born: `1990-05-${day}` }, beginSession(`a new device ${day}`));
  expect(() => Array.from({ length: 11 }, guess)).toThrow(); // a new device for each guess
  expect(comes()).toBe('Ali'); // strangers keep nobody out who was there before
});
