import * as model from '../../src/features/payments/mine/model';
import { create } from '../../src/runtime/objects';
import { answers } from '../serve';
import { ownerOf } from '../sessions';
import { isOpen, vouchersOf } from './vouchers';

export const actions = answers(model, {
  MF_QZFines_EmiratesID(_, session) {
    const answer = create(model.Results);
    for (const { number, fine, state, issuedOn, service } of vouchersOf(ownerOf(session)).filter(voucher => isOpen(voucher) && voucher.fine.gt(0))) {
      create(model.JsonObject_QZFinesUser, {
        OVIKVoucherNo: number, FineAmount: fine, FineStatus: state, FineIssueDate: issuedOn, ServiceName: service[0], ServiceNameAR: service[1], JsonObject_QZFinesUser_Results: answer,
      });
    }
    return answer;
  },
});
