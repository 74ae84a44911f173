/*
 * Checks the typing rules and where each lookup leads, with the server replaced by a transport
 * that gives a prepared answer. Each case sets answer, runs a lookup through outcome, and compares
 * what the person was told with the page on top of the stack. The answer and the stack are shared
 * by all cases, so the stack is cleared before each one and the answer is set anew.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { create } from '../../../runtime';
import { setTransport } from '../../../runtime/objects/actions';
import { questions } from '../../../runtime/screens/messages';
import { stack } from '../../../runtime/screens/stack';
import { ResponseError } from '../../../runtime/server/connection';
import { ACT_GetFoodDetailsBarcode, ACT_GetProductDetailsBarcode } from './lookup';
import { Content_2, FoodRequestBody, FoodRoot, RequestBody, Root } from './model';
import { asBarcode, isBarcode, isProductName } from './rules';

test('a barcode may be typed with its blanks; a name is made of letters and digits, and no 0 to 9 begins it', () => {
  expect(['2 901004 000172', '٢', '12a', '', ' '].map(typed => isBarcode(asBarcode(typed)))).toEqual([true, false, false, false, false]);
  // '٧ أعشاب' passes because Arabic-Indic digits may begin a name, while '7 Herbs' fails on its 0
  // to 9 digit. 'A' fails because at least two characters are needed, and 'Oat-Milk' because of
  // its hyphen.
  const names = { 'Date Biscuit 2': true, '٧ أعشاب': true, عسل: true, '7 Herbs': false, A: false, 'Oat-Milk': false, '  ': false };
  expect(Object.fromEntries(Object.keys(names).map(name => [name, isProductName(name)]))).toEqual(names);
});

let answer: unknown;
setTransport(async name => {
  // Only the register calls have names with '.SUB_'; other actions that a lookup may run on the
  // way get nothing back.
  if (!name.includes('.SUB_')) return undefined;
  if (answer instanceof Error) throw answer;
  return answer;
});
beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  stack.clear();
});

/** What the person is told, and the page that opens; a failure is told as everywhere. */
async function outcome(asked: Promise<unknown>) {
  let told: string | undefined;
  // A lookup waits until its message is answered, so the questions are polled and answered while
  // it runs; otherwise awaiting it would never end. The ??= keeps the first text told.
  const reading = setInterval(() => {
    told ??= questions[0]?.text[0];
    questions[0]?.answer(0);
  });
  // A thrown error counts as what was told, and the polling stops whether the lookup succeeds or
  // fails.
  await asked.catch((error: Error) => (told = error.message)).finally(() => clearInterval(reading));
  return [told, stack.at(-1)?.name];
}
const notValid = 'The value you entered is not valid.';

// The answers are functions, so each is made when its own case runs. Only status 400 becomes the
// message about the value; 502 comes through as the error itself.
test.each([
  ['says nothing', () => undefined, ['The food register said nothing', undefined]],
  ['fails', () => new ResponseError('', 502), [': 502', undefined]],
  ['refuses the number', () => new ResponseError('', 400), [notValid, undefined]],
  ['knows none', () => create(FoodRoot, { TotalNumberOfRecords: 0 }), [undefined, 'FoodServices.PG_FoodScanDetails']],
  ['knows some', () => create(FoodRoot, { TotalNumberOfRecords: 2 }), [undefined, 'FoodServices.PG_FoodProductDetails']],
])('when the food register %s', async (_, answers, expected) => {
  answer = answers();
  expect(await outcome(ACT_GetFoodDetailsBarcode(create(FoodRequestBody, { Barcode: '1' })))).toEqual(expected);
});

const withContent = (ResponseCode: number) => {
  const root = create(Root, { ResponseCode });
  // The content points to its root, which is how child finds it from there, so the new object
  // needn't be kept.
  create(Content_2, { Content_2_Root: root });
  return root;
};
// By barcode, an empty Root is enough to open the details; by name, both code 200 and content are
// needed.
test.each([
  ['a barcode', { Barcode: '1' }, () => undefined, ['Product information not available.', 'ScannerModule.PG_ScanDetails']],
  ['a barcode', { Barcode: '1' }, () => create(Root), [undefined, 'ScannerModule.PG_ProductDetails']],
  ['a name', { ProductName: 'Soap' }, () => undefined, ['No Data Available. ', undefined]],
  ['a name', { ProductName: 'Soap' }, () => create(Root, { ResponseCode: 200 }), ['No Data Available. ', undefined]],
  ['a name', { ProductName: 'Soap' }, () => withContent(404), ['No Data Available. ', undefined]],
  ['a name', { ProductName: 'Soap' }, () => withContent(200), [undefined, 'ScannerModule.PG_ProductDetails']],
  ['a name', { ProductName: 'Soap' }, () => new Error('no connection'), ['no connection', undefined]],
])('when the other register is asked for %s %o', async (_, request, answers, expected) => {
  answer = answers();
  expect(await outcome(ACT_GetProductDetailsBarcode(create(RequestBody, request)))).toEqual(expected);
});
