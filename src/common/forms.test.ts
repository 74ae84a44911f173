/*
 * Tests the form rules: the checks on mobile numbers, e-mail addresses, identity cards and names,
 * the tidying of typed mobile numbers, and how a field's complaint comes and goes. Most cases are
 * plain calls on a text; the last test shows fields of a small form and reads their complaints
 * back.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { clock, create, domain, flag, text } from '../runtime';
import { fieldError, showField } from '../runtime/screens/field';
import { areAllFine, asMobile, isEmail, isFine, isIdentityCard, isMobile, isName, required, wrongEmail } from './forms';

// Each row holds a check, the texts it must accept and the texts it must refuse.
test.each([
  [
    isMobile,
    ['971501234567'],
    ['+971501234567', '00971501234567', '97150123456', '9715012345678', '971 50 1234567', 'call 971501234567', ''],
  ],
  [
    isEmail,
    ['a.b+c@mail.example', 'sara@studio.design', "o'neil@sub-domain.city.example"],
    ['a@b', 'a@mail.c', 'a..b@mail.example', 'a@-x.example', 'see a@mail.example', 'a@mail.example, b@mail.example', ''],
  ],
  [isIdentityCard, ['784-1988-1234567-1'], ['784198812345671', '784-1988-123456a-1', ' 784-1988-1234567-1']],
  [isName, ['Maryam Al-Hashimi', 'Seán O’Neil Jr.', 'مريم الهاشمي', 'Đỗ Thị'], ['', '  ', 'Noor2', 'نور٢', 'noor@home', '<b>Noor']],
])('%o takes the whole text or nothing', (isFine, right, wrong) => {
  expect(right.filter(text => !isFine(text))).toEqual([]);
  // filter also passes the index and the list, so a check used here can't have a second parameter
  // with a meaning of its own.
  expect(wrong.filter(isFine)).toEqual([]);
});

test('an identity card is right on a phone whose own clock is years behind', () => {
  // The phone says 1990 and the app's clock 2026: 2005 passes and 2027 fails only if the year is
  // held against clock.now.
  vi.useFakeTimers({ now: new Date('1990-01-01') });
  vi.spyOn(clock, 'now').mockReturnValue(new Date('2026-12-24'));
  // Runs even when an expectation fails, so later tests get the real time back.
  onTestFinished(() => void (vi.useRealTimers(), vi.restoreAllMocks()));
  expect(['784-2005-1234567-1', '784-2027-1234567-1'].map(isIdentityCard)).toEqual([true, false]);
});

test('a long text is judged at once', () => {
  const started = performance.now();
  // Up to 100,002 characters of repeated dots or hyphens, on which a pattern that backtracks
  // heavily would go far beyond the half second.
  for (const long of ['a'.repeat(50_000), 'a.'.repeat(50_000), `a@${'a.'.repeat(50_000)}`, `a@${'a-'.repeat(50_000)}`])
    expect(isEmail(long)).toBe(false);
  expect(performance.now() - started).toBeLessThan(500);
});

test.each(['+971 50 123 4567', '00971501234567', '050-1234567', '971501234567'])('%s is a mobile number', typed => {
  expect(asMobile(typed)).toBe('971501234567');
});
test('what is no mobile number stays as it was typed', () => {
  expect(asMobile('04 321 7788')).toBe('04 321 7788');
});

class Form extends domain('Trial.Form') {
  Name = text;
  Email = text;
  Terms = flag;
}

test('every wrong field says so, until it is fine', () => {
  const form = create(Form, { Email: 'noor', Terms: true });
  // Each call returns the function that ends the showing, and the last line of the test runs them.
  const leave = [showField(form, 'Name'), showField(form, 'Email')];
  expect(
    areAllFine([isFine(form, 'Name', required), isFine(form, 'Email', wrongEmail(form.Email)), isFine(form, 'Terms', undefined)]),
  ).toBe(false);
  expect([fieldError(form, 'Name'), fieldError(form, 'Email')?.[0]]).toEqual([required, 'Please enter a valid e-mail address.']);
  // A verdict of false clears the earlier complaint, so callers can write a condition, && and the
  // text.
  expect(areAllFine([isFine(form, 'Name', false), isFine(form, 'Email', false)])).toBe(true);
  expect([fieldError(form, 'Name'), fieldError(form, 'Email')]).toEqual([undefined, undefined]);
  for (const end of leave) end();
});
