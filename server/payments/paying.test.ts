/*
 * Tests both ways to pay: the wallet's actions and the gateway's page. Vouchers are real ones from
 * makeVoucher, and the tests judge mostly by the state in which these end up. The helpers stand in
 * for the app: call runs a wallet action, begin opens a payment and returns its address, and visit
 * loads that address or posts an answer to it.
 */
import { expect, test, vi } from 'vitest';
import { DetailsInquiryInfo } from '../../src/features/payments/model';
import { create } from '../../src/runtime/objects';
import type { Reply, Request } from '../serve';
import { beginSession } from '../sessions';
import { actions, merchant, pages } from './paying';
import { makeVoucher } from './vouchers';

const newVoucher = () => makeVoucher({ service: ['Chalet 04', 'شاليه 04'], price: '1500' });
const naming = (...vouchers: { number: string }[]) => ({
  Vouchers: vouchers.map(({ number }) => create(DetailsInquiryInfo, { EpayVoucherNumber: number })),
});
/**
 * Without a session given, each call begins a new one, for which no wallet has been asked
 * anything.
 */
const call = (name: string, given: object, by = beginSession('a phone')) => actions[`SamsungApplePay.${name}`]!(given, by);

test('a wallet pays only what its own session has asked for, and only when it gives leave', () => {
  const [voucher, dearer] = [newVoucher(), newVoucher()];
  const session = beginSession('her phone');
  const Answer = JSON.stringify({ token: 'for one payment' });
  expect(() => call('CAL_WalletPayment', { ...naming(voucher), Answer }, session)).toThrow();

  call('RET_PaymentRequest', naming(voucher), session);
  expect(() => call('CAL_WalletPayment', { ...naming(voucher), Answer }, session)).toThrow(); // the city has no account there
  merchant.id = 'merchant.example';
  // 'Failed' isn't JSON; the object and null can be parsed but hold no token.
  for (const refusal of ['Failed', '{"status":"Failed"}', 'null', ''])
    expect(() => call('CAL_WalletPayment', { ...naming(voucher), Answer: refusal }, session)).toThrow();
  expect(() => call('CAL_WalletPayment', { ...naming(voucher), Answer })).toThrow();
  expect(voucher.state).toBe('Approved');

  // The app now names the dearer voucher, yet the session had asked for the other, and that is the
  // one paid.
  expect(call('CAL_WalletPayment', { ...naming(dearer), Answer }, session)).toBeDefined();
  expect([voucher.state, dearer.state]).toEqual(['Paid', 'Approved']);
});

const begin = (voucher = newVoucher()) =>
  (actions['SearchAndPay.CAL_Payment']!(naming(voucher), beginSession('a phone')) as { Pgredirecturl: string }).Pgredirecturl;
function visit(address: string, answer?: 'pay' | 'cancel') {
  const { pathname: path, searchParams: query } = new URL(address, 'http://city');
  return pages!['/gateway/*']!({
    path,
    query,
    method: answer ? 'POST' : 'GET',
    form: new URLSearchParams({ answer: answer ?? '' }),
  } as Request) as Reply;
}

test('whoever has cancelled isn’t charged by what comes late, and may pay anew', () => {
  const voucher = newVoucher();
  const address = begin(voucher);
  // The second round posts 'pay' to the payment just cancelled and must still hear that it is
  // cancelled.
  for (const answer of ['cancel', 'pay'] as const) expect(visit(address, answer).body).toContain('result=cancelled');
  expect(voucher.state).toBe('Approved');
  visit(begin(voucher), 'pay');
  expect(voucher.state).toBe('Paid');
});

test('a payment that nobody has finished is forgotten after a day', () => {
  vi.useFakeTimers();
  const address = begin();
  expect(visit(address).status).toBe(200);
  vi.advanceTimersByTime(25 * 60 * 60_000);
  // Old payments are cleared only when another begins, so time passing alone wouldn't turn the 200
  // into a 404.
  begin();
  expect(visit(address).status).toBe(404);
});
