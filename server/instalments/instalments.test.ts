import Big from 'big.js';
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { dueAfter } from '../../src/features/instalments/plan/amounts';
import { keepVoucher } from '../payments/vouchers';
import { mostOf, price } from './pricing';

const permit = keepVoucher('PV-1', { service: ['Permit', 'ترخيص'], price: '7000', fees: '300' });
const fine = keepVoucher('PV-2', { service: ['Goods', 'بضائع'], fine: '5000' });
const small = keepVoucher('PV-3', { service: ['Pet', 'حيوان'], price: '80', fees: '20' });

test('twelve payments of 12,300: the first one takes what doesn’t divide, with tax and fees', () => {
  const { down, downTotal, least, total, extra, downDate } = price([permit, fine], 12, dayjs('2026-12-31'));
  expect([downTotal, least, total].map(String)).toEqual(['1380', '1105', '12300']);
  expect(downDate).toBe('15-01-2027');
  expect(Object.values(dueAfter(total, down, 12)).map(String)).toEqual(['1000', '1000']);
  expect(Object.values(dueAfter(total, Big(2480).minus(extra), 12)).map(String)).toEqual(['900', '900']);
  expect(Object.values(dueAfter(Big(1000), Big(0), 4)).map(String)).toEqual(['333.33', '333.34']);
});

test('a period allows as many payments as a year holds, and none that is too small', () => {
  expect([mostOf([permit], 'Every_1_Month'), mostOf([permit], 'Every_3_Months'), mostOf([small], 'Every_1_Month')]).toEqual([12, 4, 0]);
});
