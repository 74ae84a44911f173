/*
 * Tests the voucher store through its own functions: paying all or none, and finding vouchers by
 * number or reference.
 */
import { expect, test, vi } from 'vitest';
import { makeVoucher, pay, receiptsOf, voucherNumbered, vouchersFor } from './vouchers';

test('a voucher is paid once, together with the others or not at all, and its maker hears of it', () => {
  const paid = vi.fn();
  const fare = makeVoucher({ service: ['Chalet 04', 'شاليه 04'], price: '0.10', fees: '0.20', owner: 'sara', paid });
  const fine = makeVoucher({ service: ['Waste', 'نفايات'], fine: '180.00' });
  expect(fare.total.toFixed(2)).toBe('0.30');
  // The number is still found in small letters, with a blank before it and invisible direction
  // marks around it.
  expect(voucherNumbered(` \u2066${fine.number.toLowerCase()}\u2069`)).toBe(fine);

  expect(pay([fine], 'omar', 'his phone')).toBe(true);
  // The fine is already paid, so the fare is refused with it and stays open for the next payment.
  expect(pay([fare, fine], 'sara', 'her phone')).toBe(false);
  expect(paid).not.toHaveBeenCalled();
  expect(pay([fare], 'sara', 'her phone')).toBe(true);
  expect(pay([fare], 'sara', 'her tablet')).toBe(false);
  expect(paid).toHaveBeenCalledExactlyOnceWith(fare.receipt);
  expect(receiptsOf('sara')).toEqual([fare]);
});

test('a fine is found by its own number too, first what is still to be paid', () => {
  const [paid, open] = [1, 2].map(() => makeVoucher({ service: ['Waste', 'نفايات'], fine: '180', reference: 'F-1' }));
  pay([paid!], 'omar', 'his phone');
  // The open voucher comes first although it was made second.
  expect(vouchersFor('f-1 ')).toEqual([open, paid]);
  expect(vouchersFor(paid!.number)).toEqual([paid]);
  expect(vouchersFor('')).toEqual([]);
});
