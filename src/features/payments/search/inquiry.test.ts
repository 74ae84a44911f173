/*
 * Checks that CopyVoucherResponseData makes a line for each voucher of an answer, even when its
 * amount can't be read.
 */
import { expect, test, vi } from 'vitest';
import { children, create } from '../../../runtime';
import { DetailsInfo, DetailsInquiryInfo, VoucherDetails, VoucherDetResponse, VoucherInQuiryyDetails } from '../model';
import { CopyVoucherResponseData } from './inquiry';

vi.spyOn(console, 'info').mockImplementation(() => {});

test('a voucher without an amount doesn’t keep the others from being paid', () => {
  const answer = create(VoucherDetResponse);
  const details = create(VoucherDetails, { VoucherDetails_VoucherDetResponse: answer });
  for (const VoucherAmount of ['350.50', '', undefined, 'free', '1,250.10'])
    create(DetailsInfo, { VoucherAmount, DetailsInfo_VoucherDetails: details });
  // This inquiry has no instalment request, so no voucher is skipped as being there already.
  const inquiry = create(VoucherInQuiryyDetails);
  CopyVoucherResponseData(inquiry, answer);
  // Order and number of lines count as well: '1,250.10' loses its comma, and the three unreadable
  // amounts keep their places as undefined.
  expect(children(inquiry, DetailsInquiryInfo).map(({ amount }) => amount?.toFixed(2))).toEqual([
    '350.50',
    undefined,
    undefined,
    undefined,
    '1250.10',
  ]);
});
