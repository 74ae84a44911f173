import Big from 'big.js';
import { children, refresh } from '../../../runtime';
import { fetchVoucherDetails_1_3, type Installment_Request } from '../model';

export const vouchersOf = (request: Installment_Request) => children(request, fetchVoucherDetails_1_3);

/** Puts a voucher into the request: every open screen that lists them shows it. */
export function ACT_Add_finestolist(fetchVoucherDetails_1_3: fetchVoucherDetails_1_3, Installment_Request: Installment_Request) {
  fetchVoucherDetails_1_3.AddFlag = true;
  refresh(Installment_Request);
}

/** The vouchers in the request; the request takes their total. */
export function GET_AddedVoucherList(request: Installment_Request) {
  const added = vouchersOf(request).filter(({ AddFlag }) => AddFlag);
  const sum = (part: 'Fine' | 'Servive' | 'T_Fees') => added.reduce((total, voucher) => total.plus(voucher[part] ?? 0), Big(0));
  request.T_fine = sum('Fine');
  request.T_Service = sum('Servive');
  request.Total_Fees = sum('T_Fees');
  request.ATKI = request.T_fine.plus(request.T_Service).plus(request.Total_Fees);
  return added;
}

/** Takes a voucher out: it is offered again among the unsettled ones. */
export function ACT_RemoveVoucher(request: Installment_Request, voucher: fetchVoucherDetails_1_3) {
  const { T_Fees = Big(0), Servive = Big(0), Fine = Big(0), VoucherType = '' } = voucher;
  Object.assign(voucher, {
    AddFlag: false,
    VoucherStatus: 'APPROVED',
    InstallmentEligibility: 'Y',
    VoucherType: ['Fines', 'REVCLMS', 'Fine'].includes(VoucherType) ? 'REVCLMS' : 'REVSRVC',
    VoucherAmount: T_Fees.plus(Servive).plus(Fine).toString(),
  });
  request.vouhcermodified = true;
  request.DownTotal = undefined; // another voucher of the same amount may bring other fees
  refresh(request);
}
