/*
 * Shows a person the requests they have filed, and deletes one on demand. Both the list and the
 * single view start from tell; the single view then hangs vouchers, payment plan and documents on
 * that object, each child pointing to its parent. The plan isn't stored as rows: it is worked out
 * again from the vouchers, the number of payments and the day of planning.
 */
import Big from 'big.js';
import dayjs from 'dayjs';
import * as model from '../../src/features/instalments/existing/model';
import { Installment_Request } from '../../src/features/instalments/model';
import { dueAfter } from '../../src/features/instalments/plan/amounts';
import { ACT_DateCalculation, monthsIn } from '../../src/features/instalments/plan/dates';
import { create } from '../../src/runtime/objects';
import { answers, HttpError } from '../serve';
import { ownerOf, type Session } from '../sessions';
import { documents } from './documents';
import { price, totalOf } from './pricing';
import { canDelete, change, requestFor, requestsOf, Statuses, tokenOf, type InstalmentRequest } from './requests';

/**
 * With a list the object is linked to it; without one it stands alone, for the details of a single
 * request. RequestDate knows only the day, so sortreqid carries the moment as a number.
 */
function tell({ number, filedOn, status, vouchers, period }: InstalmentRequest, session: Session, list?: model.Root_5) {
  const [ActionStatus, ActionStatusAR] = Statuses[status];
  return create(model.JsonObject_2, {
    RequestId: number,
    Token: tokenOf(session),
    RequestDate: dayjs(filedOn).format('DD/MM/YYYY'),
    ActionStatus,
    ActionStatusAR,
    TrackingStatus: ActionStatus,
    TrackingStatusAR: ActionStatusAR,
    InstallmentPeriod: period,
    Amount: totalOf(vouchers),
    sortreqid: +filedOn,
    JsonObject_2_Root_5: list,
  });
}

/** All requests of the session's person, under one object; nothing when there are none. */
export function listRequests(session: Session) {
  const requests = requestsOf(ownerOf(session));
  if (!requests.length) return undefined;
  const request = create(Installment_Request, { bearer: tokenOf(session) });
  const list = create(model.Root_5, { Root_5_Installment_Request_2: request });
  for (const one of requests) tell(one, session, list);
  return request;
}

/**
 * At most 10 of what is given. Used twice in a row below: fees of 300 split into 10, 10 and 280 of
 * tax; fees of 15 into 10, 5 and 0. The three parts add up to the fees again.
 */
const fee = (fees: Big) => (fees.gt(10) ? Big(10) : fees);

export const actions = answers(model, {
  SUB_RequestID({ ReqID, Auth }, session) {
    const request = requestFor(ReqID, Auth, session);
    if (!request) return undefined;
    // A request without a day of planning counts from the day it was filed.
    const { status, vouchers, payments, period, filedOn, plannedOn = filedOn, files } = request;
    const told = tell(request, session);

    const list = create(model.PaymentVoucherList, { PaymentVoucherList_JsonObject_2: told });
    for (const { number, service, price, fine, fees } of vouchers) {
      const KnowledgeFees = fee(fees);
      const InnovationFees = fee(fees.minus(KnowledgeFees));
      create(model.JsonObject_3, {
        VoucherNo: number,
        ServiceName: service[0],
        ServiceNameAR: service[1],
        Amount: price.plus(fine),
        KnowledgeFees,
        InnovationFees,
        Tax: fees.minus(KnowledgeFees).minus(InnovationFees),
        JsonObject_3_PaymentVoucherList: list,
      });
    }

    const plan = create(model.Installment_Detail, { Installment_Detail_JsonObject_2: told });
    // The dates run from the day of planning, so the plan looks the same whenever it is opened.
    // Inside the loop above, price is a voucher's amount; here it is the imported function.
    const { total, down: asked, extra, tax, knowledge, innovation, downDate, day } = price(vouchers, payments, dayjs(plannedOn));
    // An amount kept with the request goes before the one that price asks for. What is left to pay
    // is worked out from this same amount, so the rows fit together.
    const down = request.down ?? asked;
    create(model.JsonObject_4, {
      InstallmentNumber: 'Downpayment',
      DueDate: downDate,
      Amount: down,
      Tax: tax,
      KiFees: knowledge.plus(innovation),
      Total: down.plus(extra),
      JsonObject_4_Installment_Detail: plan,
    });
    // The last payment may differ, to take up the rounding: 1,000 in three parts is 333.33 twice
    // and then 333.34.
    const { each, last } = dueAfter(total, down, payments);
    let date = downDate;
    // The down payment is the first of the payments: with four of them, the rows are Downpayment,
    // 1, 2 and 3.
    for (let number = 1; number < payments; number++) {
      // Each date follows from the one before, but the wanted day is passed along every time. So a
      // plan for day 31 that falls on 28 February goes on to 31 March.
      date = ACT_DateCalculation(day, date, monthsIn(period));
      const Amount = number === payments - 1 ? last : each;
      create(model.JsonObject_4, {
        InstallmentNumber: String(number),
        DueDate: date,
        Amount,
        Tax: Big(0),
        KiFees: Big(0),
        Total: Amount,
        JsonObject_4_Installment_Detail: plan,
      });
    }

    const attached = create(model.Attachment_2, { Attachment_2_JsonObject_2: told });
    // A deleted request has given its documents back: none was missing.
    for (const [number, { name, isRequired = false }] of status === 'Deleted' ? [] : Object.entries(documents)) {
      create(model.JsonObject_5, {
        Sno: Number(number),
        Name: name[0],
        FilenameAR: name[1],
        Filename: files.get(number)?.name,
        Mandatory: isRequired,
        JsonObject_5_Attachment_2: attached,
      });
    }
    return told;
  },

  SUB_DELRequest({ Parameter_1, Parameter_2 }, session) {
    const request = requestFor(Parameter_1, Parameter_2, session);
    if (request?.status === 'Deleted') return true; // asked again because the answer got lost
    if (!request || !canDelete(request)) throw new HttpError(400);
    // The request itself stays, with its new status; the empty map lets go of the file contents.
    change(request, { status: 'Deleted', files: new Map() });
    return true;
  },
});
