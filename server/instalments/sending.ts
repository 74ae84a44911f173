/*
 * Takes a filled-in request and keeps it, as a draft or for approval. keeping finds out whether it
 * belongs to a kept request, checks vouchers, plan and files, and only then lets change move the
 * vouchers and overwrite the fields. A refused request therefore leaves the store as it was. The
 * map in sent ties the app's object to the kept request, so sending it again doesn't make a second
 * one.
 */
import { clock } from '../../src/runtime/clock';
import type Big from 'big.js';
import type { Installment_Request } from '../../src/features/instalments/model';
import { fetchVoucherDetails_1_3 } from '../../src/features/instalments/model';
import * as model from '../../src/features/instalments/plan/model';
import { children } from '../../src/runtime/objects';
import { internals } from '../../src/runtime/objects/types';
import type { Voucher } from '../payments/vouchers';
import { answers, HttpError } from '../serve';
import { belongings, ownerOf, type Session } from '../sessions';
import { filesOf } from './documents';
import { isHeld } from './holds';
import { ownVouchersIn, paymentTypes } from './preparing';
import { isPeriod, mostOf, price, totalOf } from './pricing';
import { canChange, change, isFree, keepRequest, newNumber, requestFor, requestsOf, type InstalmentRequest, type Status } from './requests';

/** What has become of the requests that the app has prepared: one that comes again is the same. */
const sent = belongings(() => new Map<string, InstalmentRequest>());

/** What a person's drafts may come to, with the letters of their documents: what is sent is bounded by the vouchers that it holds. */
const most = { drafts: 50, letters: 300_000_000 };
/**
 * Counts base64 characters, not bytes: 4 of them stand for 3 bytes, so 300,000,000 letters are
 * about 225 MB of documents.
 */
const lettersOf = (files: InstalmentRequest['files']) => [...files.values()].reduce((sum, { content }) => sum + content.length, 0);

type Given = { Installment_Request?: Installment_Request };

/** Keeps the request as a draft or for the city to look at; answers its number, or nothing when a voucher was paid meanwhile. */
const keeping =
  (isDraft: boolean) =>
  ({ Installment_Request: request }: Given, session: Session) => {
    if (isHeld(session)) throw new HttpError(403);
    if (!request) throw new HttpError(400);
    const { id } = request[internals];
    // A request new to the app has modify unset even after it was sent once, so this lookup comes
    // before the one by number.
    const had = sent(session).get(id);
    const before = had ?? (request.modify ? requestFor(request.Req_No, request.bearer, session) : undefined);
    // Without this, a change to a request that can't be found would be kept as a new one.
    if (request.modify && !before) throw new HttpError(400);
    const isUnheard = had?.status === 'Waiting for Approval'; // the person was told that it had failed
    if (before && !canChange(before) && !isUnheard) throw new HttpError(400);

    const vouchers = ownVouchersIn(request, session);
    // Vouchers that before itself holds still count as free. If one is lost, the request is marked
    // and goes back without a number, and nothing is kept.
    const lost = vouchers.filter(voucher => !isFree(voucher, before));
    if (lost.length)
      return void leaveOut(
        request,
        lost.map(({ number }) => number),
      );

    const plan = planIn(request, vouchers);
    const files = filesOf(request, before, session);
    if (!files) throw new HttpError(400);
    // A returned request that was submitted and then comes again as a draft is waiting by now; the
    // remembered flag makes it Returned, not Draft, so it goes on holding its vouchers.
    const wasReturned = before?.status === 'Returned' || (isUnheard && before?.wasReturned);
    const status: Status = !isDraft ? 'Waiting for Approval' : wasReturned ? 'Returned' : 'Draft';
    if (status === 'Draft') {
      // The request being saved is left out of the others, so saving one of 50 drafts again still
      // works, while a 51st is refused.
      const others = requestsOf(ownerOf(session)).filter(other => other.status === 'Draft' && other !== before);
      const letters = others.reduce((sum, draft) => sum + lettersOf(draft.files), lettersOf(files));
      if (others.length >= most.drafts || letters > most.letters) throw new HttpError(429);
    }
    const changes = { ...plan, status, wasReturned, plannedOn: clock.now(), vouchers, files };
    const kept = before ?? begin(changes, ownerOf(session));
    // change first frees the vouchers held so far and then takes the new ones, so a voucher
    // dropped from the request can be paid again.
    change(kept, changes);
    sent(session).set(id, kept);
    return kept.number;
  };

/** A draft that holds no vouchers yet. */
function begin(chosen: Omit<InstalmentRequest, 'number' | 'owner' | 'filedOn'>, owner: string): InstalmentRequest {
  // The empty list and the status come after the spread to override it: change then finds nothing
  // to free.
  const begun: InstalmentRequest = { ...chosen, number: newNumber(), owner, filedOn: clock.now(), vouchers: [], status: 'Draft' };
  keepRequest(begun);
  return begun;
}

/** The plan that the person has chosen and confirmed, if it is one that they may choose. */
function planIn(request: Installment_Request, vouchers: readonly Voucher[]) {
  // mostOf leaves fees out: a price of 550 with fees of 100 allows 5 monthly payments, not 6.
  const { Installment_Period: period, Selected_InstallmentNumber: payments, PaymentType: paymentType } = request;
  const isSound =
    vouchers.length > 0 &&
    isPeriod(period) &&
    Number.isInteger(payments) &&
    payments >= 2 &&
    payments <= mostOf(vouchers, period) &&
    isConfirmed(request);
  if (!isSound) throw new HttpError(400);
  return { period, payments, paymentType, down: downOf(request, vouchers) };
}
function downOf({ DownTotal, PaymentType, Selected_InstallmentNumber }: Installment_Request, vouchers: readonly Voucher[]): Big {
  // The person may raise the down payment but not lower it. With 476.25 asked on a total of 1,250,
  // 600 passes and is kept as 573.75, without extra; 476 and 1,250 are refused.
  const { downTotal, extra } = price(vouchers, Selected_InstallmentNumber);
  const isAllowed =
    DownTotal &&
    DownTotal.round(2).eq(DownTotal) &&
    (DownTotal.eq(downTotal) || (DownTotal.gt(downTotal) && DownTotal.lt(totalOf(vouchers))));
  const type = paymentTypes.find(([[english]]) => english === PaymentType);
  if (!isAllowed || !type || (type[1] && DownTotal.gt(type[1]))) throw new HttpError(400);
  return DownTotal.minus(extra);
}

/**
 * Clears AddFlag on the app's own object, so the next sending goes on without these vouchers.
 */
function leaveOut(request: Installment_Request, numbers: string[]) {
  for (const voucher of children(request, fetchVoucherDetails_1_3)) {
    if (numbers.includes(voucher.EpayVoucherRefNo ?? ''))
      Object.assign(voucher, { AddFlag: false, VoucherStatus: 'CLOSED', InstallmentEligibility: 'N' });
  }
  request.LeftOut = numbers.join(', ');
}

function isConfirmed(request: Installment_Request) {
  const items = children(request, model.Root_acknowledgement)
    .flatMap(root => children(root, model.acknowledgement))
    .flatMap(group => children(group, model.json_acknowledgement));
  // every is true for an empty list, so the length is checked as well.
  return items.length > 0 && items.every(({ toggle }) => toggle);
}

export const actions = answers(model, {
  SUB_DraftRequest: keeping(true),
  SUB_SubmitRequest: keeping(false),
  SUB_ModifyRequest: keeping(false),
});
