/*
 * Checks how the assistant's plain text turns into messages, answers and links. The first tests go
 * through processBotMessage, the later ones through piecesOf, and the last one measures both.
 */
import { expect, test } from 'vitest';
import { piecesOf } from './links';
import { processBotMessage } from './rules';

/**
 * Gives undefined both when there is no message and when it offers no answers.
 */
const replies = (text: string, language: 'en' | 'ar' = 'en') =>
  processBotMessage(text, language)?.quickReplies?.values.map(({ value }) => value);
/**
 * One option to a line, because processOptions reads line by line.
 */
const options = (...names: string[]) => names.map(name => `<option>${name}</option>`).join('\n');

// The pattern for both ways allows just one line break between "00" and "0". With an empty line
// between them it fails, and the next pattern finds "0" alone.
test.each([
  ['both ways back', 'Type "00" for the previous menu\nor “0” for the main menu', ['Previous Menu', 'Main Menu']],
  ['the way to the main menu, when a line stands between', "'00' leads back\n\n'0' leads home", ['Main Menu']],
  ['one step back', 'Type (00)', ['Previous Menu']],
  ['no way back', 'It costs 100 AED', undefined],
])('%s', (_, text, ways) => expect(replies(text)).toEqual(ways));

test('options become answers to tap, the Arabic ones pair by pair', () => {
  const names = ['1', '2', '3', '4', '5'];
  expect(processBotMessage(`Choose one:\n${options(...names)}`, 'en')!.text).toBe('Choose one:');
  expect(replies(`Choose one:\n${options(...names)}`)).toEqual(names);
  expect(replies(`Choose one:\n${options(...names)}`, 'ar')).toEqual(['2', '1', '4', '3', '5']);
  // Options that are ways back themselves become the labels of the menus.
  expect(replies(options('"00"', '"0"'), 'ar')).toEqual(['للقائمة السابقة', 'قائمة']);
});

// 80070 has only two digits after 800, too few for the toll-free pattern, so that link stays
// whole.
test.each([
  ['See <a href="https://www.city.example/maps/@25.2,55.3?to=971501234567">the way</a>', undefined],
  ['Call <a href="tel:80070">us</a> or <a href="tel:+97140002470">them</a>', 'Call <a href="tel:80070">us</a> or +97140002470'],
  ['<a href="mailto:info@city.example">Write to us</a>', 'mailto:info@city.example'],
  ['See https://city.example and https://city.example again', 'See https://city.example and https://city.example again'],
])('a number or mail address stands there itself, a web page by its name: %s', (text, reduced = text) =>
  expect(processBotMessage(text, 'en')!.text).toBe(reduced),
);

// Numbers joined by hyphens or of a wrong length stay plain, and invisible direction marks round a
// number don't hide it.
test.each([
  ['Call +971 4 0002470, or 0510007788.', ['tel:+97140002470', 'tel:0510007788']],
  ['Request 24-118204, plot 3460123, card 784-1988-4517263-1, barcode 2901004000172', []],
  ['(see www.city.example/a?b=1) mailto:info@city.example', ['https://www.city.example/a?b=1', 'mailto:info@city.example']],
  ['Go to <a href=\'http://localhost/sites\' target="_blank">the site</a>, javascript:alert(1) <b>now</b>', ['http://localhost/sites']],
  ['اتصل على \u2066800900\u2069.', ['tel:800900']],
])('what leads somewhere can be tapped: %s', (text, addresses) => {
  const pieces = piecesOf(text);
  expect(pieces.flatMap(({ address }) => address ?? [])).toEqual(addresses);
  // No character may get lost between the pieces; only "mailto:" is taken off the words.
  if (!text.includes('<a')) expect(pieces.map(({ words }) => words).join('')).toBe(text.replace('mailto:', ''));
});

test('a hostile text takes no time', () => {
  const begun = process.cpuUsage(); // a busy machine takes its time
  for (const text of ['<a '.repeat(10_000), `${'a'.repeat(50_000)}@`, ')'.repeat(20_000) + 'x', '1 '.repeat(10_000)]) {
    processBotMessage(text, 'en');
    piecesOf(text);
  }
  // Processor time is in microseconds: two seconds for all four texts together.
  expect(process.cpuUsage(begun).user).toBeLessThan(2_000_000);
});
