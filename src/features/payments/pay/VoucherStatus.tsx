/*
 * Shows a voucher's status as 'Waits' while isOpen accepts the line, otherwise as 'Done' for
 * 'Paid' and 'Ended' for the rest.
 */
import { screen } from '../../../kit';
import { Status } from '../../../layouts';
import { say } from '../../../runtime';
import type { DetailsInquiryInfo } from '../model';
import { isOpen, statusInArabic } from './line';

export const VoucherStatus = screen(function VoucherStatus(line: DetailsInquiryInfo) {
  const { Pvstatus = '' } = line;
  return <Status is={isOpen(line) ? 'Waits' : Pvstatus === 'Paid' ? 'Done' : 'Ended'} text={say([Pvstatus, statusInArabic(Pvstatus)])} />;
});
