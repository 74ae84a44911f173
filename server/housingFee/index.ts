/*
 * Answers the housing fee form: it looks up accounts and contracts, lists homes and areas, and
 * files a request about an account. Numbers pass countLookUp before they are searched for,
 * whichever action brings them. HF_FinalSubmit checks the whole form before it changes the
 * person's map of requests, which keeps one request per account and recognises a form that is sent
 * again.
 */
import * as model from '../../src/features/housingFee/model';
import { longestDescription } from '../../src/features/requests/limits';
import { create } from '../../src/runtime/objects';
import { answers, HttpError } from '../serve';
import { belongings, speaksArabic, type Session } from '../sessions';
import { askerOf, attachmentsIn, fileRequest } from '../requests/filing';
import type { Ticket } from '../requests/tickets';
import { ExpiringMap } from '../expiringMap';
import { areWithin } from '../writing';
import { accountNumbered, addressOfHome, areas, beginOf, contractNumbered, feeOf, kindsOfHome, type Listed } from './accounts';

export { pages, settings } from './film';

/** What each device has looked up of late: a number tells who lives where, and could be guessed. */
const lookedUp = new ExpiringMap<Set<string>>(15 * 60_000);
/**
 * Different numbers per device, with accounts and contracts counted together.
 */
const most = 10;
function countLookUp(number: string, { device }: Session) {
  if (!areWithin(20, number)) return; // none is that long
  const numbers = lookedUp.get(device) ?? lookedUp.set(device, new Set());
  // With ten numbers noted, an eleventh gets 429, while the ten noted ones can still be asked for.
  if (numbers.size >= most && !numbers.has(number)) throw new HttpError(429);
  numbers.add(number);
}

/** The requests of a person by the account that they are about, each with the id of its form. */
const asked = belongings(() => new Map<string, { form: string; ticket: Ticket }>());
/**
 * Raised before use, so the first request filed gets 610301.
 */
let last = 610_300;

/**
 * The place of the session's language in a pair.
 */
const halfFor = (session: Session) => (speaksArabic(session) ? 1 : 0);
const listed = (all: readonly Listed[]) =>
  all.map(({ number, name }) => create(model.Listed, { Identity: number, NameEn: name[0], NameAr: name[1] }));

export const actions = answers(model, {
  GET_HF_Details({ AccountNumber = '' }, session) {
    // Counted before the search, so that numbers which don't exist use up the allowance too.
    countLookUp(AccountNumber, session);
    const tenancy = accountNumbered(AccountNumber);
    if (!tenancy) return undefined;
    const [OwnerName, OwnerNameAr] = tenancy.holders;
    const [ContractAccountAddress, ContractAccountAddressAr] = addressOfHome(tenancy);
    return create(model.Account, {
      AccountNumber,
      OwnerName,
      OwnerNameAr,
      PremiseNo: tenancy.premise,
      ContractAccountAddress,
      ContractAccountAddressAr,
      BilledAmount: feeOf(tenancy),
      TenancyContractEDate: beginOf(tenancy),
    });
  },
  Get_EjariDetails({ Ejari_Number = '' }, session) {
    countLookUp(Ejari_Number, session);
    const tenancy = contractNumbered(Ejari_Number);
    if (!tenancy) return undefined;
    const [RegisteredBy, RegisteredByAr] = tenancy.registeredBy;
    return create(model.Contract, { EjariNumber: Ejari_Number, RegisteredBy, RegisteredByAr });
  },

  RET_Property: () => listed(kindsOfHome),
  // Sorted by the names in the session's language. toSorted makes a copy, so the shared list keeps
  // its order.
  RET_Area: (_, session) => listed(areas.toSorted((one, other) => one.name[halfFor(session)].localeCompare(other.name[halfFor(session)]))),

  HF_FinalSubmit(
    { RequestID: form = '', AccountNumber = '', EjariNumber: contract, PropertyID, areaID, Description, Attachments, Lan, ...given },
    session,
  ) {
    for (const number of [AccountNumber, contract]) if (number) countLookUp(number, session); // what is refused tells something too
    const kind = kindsOfHome.find(({ number }) => number === PropertyID);
    const area = areas.find(({ number }) => number === areaID);
    // The contract may be left out, but one that is given must exist.
    const isSound =
      accountNumbered(AccountNumber) && (!contract || contractNumbered(contract)) && areWithin(longestDescription, Description, form);
    if (!kind || !area || !isSound) throw new HttpError(400);
    // Contact and attachments are read before anything is stored, so if either throws, the earlier
    // requests stay as they were.
    const contact = askerOf(given, session);
    const attachments = attachmentsIn(Attachments);
    const requests = asked(session);
    const before = requests.get(AccountNumber);
    // The same account with another form is a second request and is refused, with the number of
    // the first.
    if (before && before.form !== form) return create(model.Root_2, { Status: 'Refused', Message: askedBefore(before.ticket, Lan) });
    // Looks for the form under whatever account it was filed before.
    const [earlier, same] = [...requests].find(([, request]) => request.form === form) ?? [];
    // Form “first”, filed for account A and sent again for B, moves to B with its ticket. Without
    // the deletion A would stay blocked by it.
    if (earlier) requests.delete(earlier); // its answer got lost, and the account may have been corrected since
    // A form that was filed before keeps its ticket; the counter moves on just for a new one.
    const ticket = same?.ticket ?? fileRequest('7012', session, contact, String(++last));
    requests.set(AccountNumber, { form, ticket });
    const fee = { account: AccountNumber, contract, kindOfHome: kind.name[0], area: area.name[0] };
    // Written on repeats as well, so the ticket shows the latest version of the form. Home and
    // area are noted in English, whatever the session's language.
    ticket.about = { fee, Description, attachments, contact };
    return create(model.Root_2, { Status: 'Success', ReferenceNumber: ticket.RequestNumber });
  },
});

/**
 * The language is the one sent with the form, not that of the session; anything but “ar” gives
 * English.
 */
const askedBefore = ({ RequestNumber: number }: Ticket, language?: string) =>
  language === 'ar'
    ? `لقد قدمت مؤخرًا طلبًا لهذا الحساب. يرجى متابعة حالته برقم الطلب ${number}.`
    : `You have recently applied for this account number. Please check the status of request ${number}.`;
