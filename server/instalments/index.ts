import * as model from '../../src/features/instalments/model';
import { create } from '../../src/runtime/objects';
import { isOpen, vouchersOf } from '../payments/vouchers';
import { answers } from '../serve';
import { ownerOf } from '../sessions';

export const actions = answers(model, {
  SUB_Getuserdata: (_, { person }) => (!person || person.about.IsAnonymous ? undefined : create(model.UserData, { Userid: person.id })),
  SUB_UnsettledVouchers(_, session) {
    if (!session.person || session.person.about.IsAnonymous) return undefined;
    const request = create(model.Installment_Request);
    for (const { number, service, fine, price, fees, total } of vouchersOf(ownerOf(session)).filter(voucher => voucher.mayBeInstalments && isOpen(voucher))) {
      create(model.fetchVoucherDetails_1_3, {
        EpayVoucherRefNo: number,
        ServiceName: service[0],
        ServiceNameAR: service[1],
        VoucherStatus: 'APPROVED',
        VoucherType: fine.gt(0) ? 'REVCLMS' : 'REVSRVC',
        InstallmentEligibility: 'Y',
        VoucherAmount: total.toFixed(2),
        AmountDecimal: total,
        Fine: fine,
        Servive: price,
        T_Fees: fees,
        fetchVoucherDetails_1_3_Installment_Request: request,
      });
    }
    return request;
  },
});
