import { expect, test, vi } from 'vitest';
import { DetailsInquiryInfo } from '../../src/features/payments/model';
import { create } from '../../src/runtime/objects';
import type { Reply, Request } from '../serve';
import { beginSession } from '../sessions';
import { actions, pages } from './paying';
import { makeVoucher } from './vouchers';

const newVoucher = () => makeVoucher({ service: ['Chalet 04', 'شاليه 04'], price: '1500' });
const naming = (...vouchers: { number: string }[]) => ({ Vouchers: vouchers.map(({ number }) => create(DetailsInquiryInfo, { EpayVoucherNumber: number })) });
const call = (name: string, given: object, by = beginSession('a phone')) => actions[`SamsungApplePay.${name}`]!(given, by);

test('a wallet pays only what its own session has asked for, and only when it gives leave', () => {
  const [voucher, dearer] = [newVoucher(), newVoucher()];
  const session = beginSession('her phone');
  const Answer = JSON.stringify({ token: 'for one payment' });
  expect(() => call('CAL_WalletPayment', { ...naming(voucher), Answer }, session)).toThrow();

  call('RET_PaymentRequest', naming(voucher), session);
  for (const refusal of ['Failed', '{"status":"Failed"}', 'null', '']) expect(() => call('CAL_WalletPayment', { ...naming(voucher), Answer: refusal }, session)).toThrow();
  expect(() => call('CAL_WalletPayment', { ...naming(voucher), Answer })).toThrow();
  expect(voucher.state).toBe('Approved');

  expect(call('CAL_WalletPayment', { ...naming(dearer), Answer }, session)).toBeDefined();
  expect([voucher.state, dearer.state]).toEqual(['Paid', 'Approved']);
});

test('a payment that nobody has finished is forgotten after a day', () => {
  vi.useFakeTimers();
  const begin = () => actions['SearchAndPay.CAL_Payment']!(naming(newVoucher()), beginSession('a phone')) as { Pgredirecturl: string };
  const statusOf = (address: string) => {
    const { pathname: path, searchParams: query } = new URL(address, 'http://city');
    return (pages!['/gateway/*']!({ path, query, method: 'GET' } as Request) as Reply).status;
  };
  const { Pgredirecturl } = begin();
  expect(statusOf(Pgredirecturl)).toBe(200);
  vi.advanceTimersByTime(25 * 60 * 60_000);
  begin();
  expect(statusOf(Pgredirecturl)).toBe(404);
});
