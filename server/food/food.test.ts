/*
 * Checks the food registers and the mail about reports by calling the server's actions directly,
 * each with a session of its own. The barcodes are checked by arithmetic, the search by the number
 * of records it finds, and the mail by what the outbox page shows afterwards.
 */
import { expect, test } from 'vitest';
import { EmailRequest } from '../../src/common/model';
import { FoodRequestBody, FoodRoot } from '../../src/features/food/products/model';
import { create } from '../../src/runtime/objects';
import { actions as mails } from '../mail';
import { pages } from '../outbox';
import type { Request } from '../serve';
import { beginSession } from '../sessions';
import { actions, foods, products, secrets } from './products';

test('a camera can read every barcode', () => {
  // The EAN-13 sum: digits weigh 1 and 3 in turn from the left, and the total must divide by 10.
  // 2901004000172 gives 9 + 51 = 60.
  const sum = (barcode: string) => [...barcode].reduce((sum, digit, place) => sum + Number(digit) * (place % 2 ? 3 : 1), 0);
  expect([...foods, ...products].filter(([barcode]) => barcode.length !== 13 || sum(barcode) % 10)).toEqual([]);
});

test.each([
  [{ Barcode: '0412345000179' }, 1],
  [{ Barcode: '412345000179' }, 1],
  [{ Barcode: '2901007000117' }, 0],
  [{ ProductName: 'honey desert' }, 1],
  [{ ProductName: 'العسل' }, 2],
  [{ ProductName: 'عَسَل' }, 2],
])('the food register knows %o %i times', (asked, count) => {
  // passGateway compares the whole text, so the line breaks and the order of the headers must be
  // exactly these.
  const headers = `{\n"Content-Type":"application/json",\n"x-Gateway-APIKey":"${secrets['FoodServices.FOOD_GATEWAY_APIKEY']}"}`;
  const given = { RequestBody: create(FoodRequestBody, asked), headers };
  const answer = actions['FoodServices.SUB_FoodCallServiceBarcode']!(given, beginSession('a-phone-in-a-shop')) as FoodRoot;
  expect(answer.TotalNumberOfRecords).toBe(count);
});

test('a report goes to the register’s mailbox, and nobody can name another', async () => {
  const send = (toEmail: string) =>
    mails['Email.MF_SendEmail_Belvori']!(
      { EmailRequest: create(EmailRequest, { toEmail, subject: toEmail }) },
      beginSession('a-phone-that-writes'),
    );
  for (const to of ['products@city.example', 'everyone@elsewhere.example']) send(to);
  const outbox = String(await pages!['/outbox']!({ isLocal: true } as Request));
  // The latest mail stands first: the second one, redirected to support, comes before the first.
  expect([...outbox.matchAll(/mail to (\S+)</g)].map(([, to]) => to)).toEqual(['support@city.example', 'products@city.example']);
});
