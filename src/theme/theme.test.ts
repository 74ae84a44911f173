/*
 * Pins down what the theme promises: the factor for texts, the class of a window, and how style
 * classes are merged, overridden and looked up. Most checks go through look, which takes names
 * parted by spaces, while made takes a single entry of AppTheme.
 */
import { expect, test, vi } from 'vitest';
import { AppTheme, lay } from './appTheme';
import './rest';
import { look } from './look';
import { made } from './style';
import { checkSwitch } from './presets';
import { textFactor } from './textSizes';
import { unwornClasses } from './unworn';

// Runs while the file loads, before any test body. The app doesn't load these sets, so without
// this step the names in them would go unchecked.
lay(...unwornClasses);

// The rows stand on both sides of each limit: 360 wide is narrow at ratio 3 but not at 2, and
// heights part at 667 and after 735. A ratio without factors, such as 2.75, gives 1, and a missing
// window counts as endlessly large.
test.each([
  // pixel ratio, window width, window height, factor
  [2, 359, 640, 0.95],
  [2, 360, 640, 1],
  [2, 400, 667, 1.15],
  [2, 400, 735, 1.15],
  [2, 400, 736, 1.25],
  [3, 360, 800, 1],
  [3, 361, 666, 1.15],
  [3, 400, 700, 1.2],
  [3, 400, 800, 1.27],
  [3.5, 360, 800, 1],
  [3.5, 400, 800, 1.4],
  [2.75, 400, 800, 1],
  [3, undefined, undefined, 1.27],
])('at pixel ratio %d in a window of %s by %s, texts are drawn %d times as large', (density, width, height, factor) => {
  expect(textFactor(density, width, height)).toBe(factor);
});

// A width of 360.4 still belongs with 360, but 360.5 already with 361. Above 1024 there is no
// class.
test.each([
  [360, 'SD'],
  [360.4, 'SD'],
  [360.5, 'HD'],
  [414, 'HD'],
  [415, 'XHD'],
  [600, 'XHD'],
  [601, 'XXHD'],
  [768, 'XXHD'],
  [769, 'XXXHD'],
  [1024, 'XXXHD'],
  [1025, undefined],
])('a window %d wide is of the class %s', (width, screenClass) => {
  expect(checkSwitch(width)).toBe(screenClass);
});

test('where the design gives a name twice, both looks are merged or the later one stands alone', () => {
  expect(made(AppTheme.borderBottom!).container).toMatchObject({
    borderColor: 'rgb(212,212,212)',
    borderBottomWidth: 3,
    paddingBottom: 5,
    borderBottomColor: 'black',
  });
  // toEqual allows no further properties, so this also shows that nothing of the earlier look is
  // left.
  expect(made(AppTheme.CardTxtLoginPageUnSelectedText!)).toEqual({ text: { fontWeight: 'normal', lineHeight: 30 } });
});

test('a field has room for the dots below Arabic letters', () => {
  const { fontSize, lineHeight } = look('TextBox').input!;
  // parseFloat drops a unit such as rem, so the quotient holds only while both values have the
  // same unit.
  expect(parseFloat(String(lineHeight)) / parseFloat(String(fontSize))).toBeGreaterThanOrEqual(1.75);
});

test('a later class wins, part by part', () => {
  const { text, caption } = look('Text font14 font16 textBold maroontext');
  expect(text).toMatchObject({ fontSize: '1rem', color: '#b71e3d' });
  expect(text!.fontFamily).toContain('Cairo_700Bold');
  // The colour class reaches the text but must leave the caption alone.
  expect(caption!.color).toBeUndefined();
  expect(look('DropDown').container!.width).toBe('95%');
  expect(look('DropDown FullWidth').container!.width).toBe('100%');
});

test('a widget finds its settings beside its styles', () => {
  const { icon, settings } = look('deleteAttachemnts');
  expect(settings).toEqual({ size: 18 });
  expect(icon).toEqual({ color: '#9a102a' });
});

test('an Arabic twin is its English class mirrored', () => {
  expect(look('deleteAttachemnts').container).toMatchObject({ right: 0, top: -10, width: 36 });
  expect(look('deleteAttachemntsARA').container).toMatchObject({ left: 0, top: -10, width: 36 });
  expect(look('transBtnAR').container).toMatchObject({ marginRight: -20, alignSelf: 'flex-end' });
});

test('every class can be worn', () => {
  const refused = vi.spyOn(console, 'error');
  for (const name in AppTheme) look(name);
  expect(refused).not.toHaveBeenCalled();
});

test('an unknown class adds nothing and is named once', () => {
  // The name must not be looked up earlier in this file, since one warning is expected for both
  // looks together.
  const warned = vi.spyOn(console, 'warn').mockImplementation(() => {});
  expect(look('font14 nobodysClass')).toEqual(look('font14'));
  look('nobodysClass');
  expect(warned).toHaveBeenCalledOnce();
});
