/*
 * Runs the request for an allowed number of instalments against a stubbed server, with the real
 * model and object runtime, to check that a chosen number above the new limit is lowered.
 */
import Big from 'big.js';
import { expect, test, vi } from 'vitest';
import { create } from '../../../runtime';
import { registerTypes } from '../../../runtime/objects';
import * as model from '../model';
import * as months from './model';
import { SUB_OriginalInstalmentNumber } from './number';

test('other vouchers of the same total can allow fewer payments than were chosen', async () => {
  registerTypes(model, months);
  // ValidNo must be true, or the call returns false before it touches the choice.
  const answer = {
    value: { $: 'n' },
    objects: [['n', 'Smart_Installments.InstalmentNumber', { ValidNo: true, Original_InstalmentNumber: 4 }]],
  };
  vi.stubGlobal('fetch', async (path: string) =>
    Response.json(path.endsWith('SUB_getInstalmentNumber') ? answer : { value: true, objects: [] }),
  );
  // 500 equals 500, so the choice of 5 would still hold; it falls to 4 because 5 > 4.
  const request = create(model.Installment_Request, { Selected_InstallmentNumber: 5, monthsInstallment: Big(500), ATKI: Big(500) });
  expect(await SUB_OriginalInstalmentNumber(request)).toBe(true);
  expect(request.Selected_InstallmentNumber).toBe(4);
});
