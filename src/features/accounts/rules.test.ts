import { expect, test } from 'vitest';
import { asMobile, isEmail, isIdentityCard, isMobile, isPassword, isUserId } from './rules';

test.each([
  [isMobile, ['971501234567'], ['+971501234567', '00971501234567', '97150123456', '9715012345678', '971 50 1234567', 'call 971501234567', '']],
  [isEmail, ['a.b+c@mail.example', "o'neil@sub-domain.city.example"], ['a@b', 'a..b@mail.example', 'a@-x.example', 'see a@mail.example', 'a@mail.example, b@mail.example', '']],
  [isIdentityCard, ['784-1988-1234567-1'], ['784198812345671', '784-1988-123456a-1', ' 784-1988-1234567-1']],
  [isUserId, ['noor.s', 'N_1.23', 'a'.repeat(30)], ['noor', 'noor saleh', 'noor.saleh_', 'noor-saleh', 'a'.repeat(31)]],
  [isPassword, ['Noor@2026', 'aB3$5678', 'aB3$56789012', 'aB3$#6789'], ['aB3$567', 'aB3$567890123', 'ab3$5678', 'AB3$5678', 'aBc$defg', 'aB3#5678', 'aB3$ 5678']],
])('%o takes the whole text or nothing', (isFine, right, wrong) => {
  expect(right.filter(text => !isFine(text))).toEqual([]);
  expect(wrong.filter(isFine)).toEqual([]);
});

test.each(['+971 50 123 4567', '00971501234567', '050-1234567', '971501234567'])('%s is a mobile number', typed => {
  expect(asMobile(typed)).toBe('971501234567');
});
test('what is no mobile number stays as it was typed', () => {
  expect(asMobile('04 321 7788')).toBe('04 321 7788');
});
