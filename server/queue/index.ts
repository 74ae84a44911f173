/*
 * Answers the app's calls about queue tickets and, under /gateway/, the queue service's own two
 * operations. The actions turn centres, services and tickets into the objects of the app's model,
 * while the tickets themselves are kept by session in the tickets module. A ticket takes several
 * calls: the lookup of services and centres, the proof of a mobile number, then IssueTicket, which
 * checks everything again because it can be called on its own.
 */
import { formatTime } from '../../src/common/days';
import { isIdentityCard, isName } from '../../src/common/patterns';
import type { BodyCode } from '../../src/features/queue/bodies';
import { isForLater } from '../../src/features/queue/hours';
import * as model from '../../src/features/queue/model';
import { clock } from '../../src/runtime/clock';
import { create, type Domain, type Type } from '../../src/runtime/objects';
import { hasProved, prove } from '../accounts/mobile';
import { gatewayToken } from '../gateway';
import { holderOfCard } from '../identityRegister';
import { answers, HttpError, json, type Feature, type Page } from '../serve';
import { areWithin } from '../writing';
import {
  centreNumbered,
  centres,
  hours,
  isOpen,
  lastToClose,
  queueServiceNumbered,
  queueServices,
  waitingAt,
  type Centre,
} from './centres';
import { deleteTicket, takeTicket, ticketsOf, type QueueTicket } from './tickets';

/** Each body has a holder, on which its services hang by a link. */
const types: Record<BodyCode, [holder: Type<Domain>, service: Type<model.Service>, link: string]> = {
  QZ: [model.QZ, model.QZService, 'QZService_QZ'],
  DC: [model.DC, model.DCService, 'DCService_DC_2'],
  RTA: [model.RTA, model.RTAService, 'RTAService_RTA'],
  WQMT: [model.WQMT, model.WQMTService, 'WQMTService_WQMT'],
  MOSA: [model.MOSA, model.MOSAService, 'MOSAService_MOSA'],
};
/**
 * '07:30' becomes [7, 30]. The cast holds only for a time with exactly one colon.
 */
const hourAndMinute = (time: string) => time.split(':').map(Number) as [number, number];
const positionOf = ({ position }: Centre) => ({ Latitude: String(position.lat), Longitude: String(position.lng) });

export const actions = answers(model, {
  /** All services, each with its body, and all centres. */
  Act_GetLookUpData() {
    // Only the root is returned, so each object names its parent in a link such as Services2_Root;
    // without that link nothing would tie it to the answer.
    const root = create(model.Root);
    const services = create(model.Services2, { Services2_Root: root });
    for (const [body, [holders, theirs, link]] of Object.entries(types)) {
      const holder = create(holders, { [`${body}_Services2`]: services });
      // A service without centres is listed too: Beekeeping appears here, and Act_GetBranchApi
      // then gives a root without branches for it.
      for (const { number: ServiceId, name } of queueServices.filter(service => service.body === body))
        create(theirs, { Name: name[0], ArabicName: name[1], ServiceId, [link]: holder });
    }
    const all = create(model.BE, { BE_Root: root });
    for (const centre of centres)
      create(model.AllServiceBranch, {
        _id: centre.number,
        Opentime: hours.from,
        Closetime: centre.closes,
        ...positionOf(centre),
        Contactnum: centre.telephone,
        TolvarNumber: centre.geoAddress,
        AllServiceBranch_BE: all,
      });
    return root;
  },
  Act_GetBranchApi({ ServiceId }) {
    const service = queueServiceNumbered(ServiceId);
    if (!service) return undefined;
    const root = create(model.BranchRoot);
    for (const centre of service.at)
      create(model.Branch, {
        Branchid: centre.number,
        Branchname: centre.name[0],
        Branchnamearabic: centre.name[1],
        Serviceid: ServiceId,
        Customerswaiting: waitingAt(centre),
        Branch_BranchRoot: root,
      });
    return root;
  },
  /** The hours of a centre; while none is chosen, of the one that closes last. */
  Get_BookingTime({ BranchId }) {
    const [StartHour, StartMinute] = hourAndMinute(hours.from);
    // A number that no centre has counts like a missing one. Both give Al Noor, whose '20:00'
    // becomes EndHour 20 and EndMinute 0.
    const [EndHour, EndMinute] = hourAndMinute((centreNumbered(BranchId) ?? lastToClose).closes);
    return create(model.BookingTime, {
      IsMondayTicketAvailable: true,
      IsTuesdayTicketAvailable: true,
      IsWednesdayTicketAvailable: true,
      IsThursdayTicketAvailable: true,
      IsFridayTicketAvailable: true,
      IsSaturdayTicketAvailable: true,
      IsSundayTicketAvailable: true,
      StartHour,
      StartMinute,
      EndHour,
      EndMinute,
      ValidationMessageEng: 'The service centres are closed today.',
      ValidationMessageAr: 'مراكز الخدمة مغلقة اليوم.',
    });
  },
  // getDay() gives 0 for Sunday, which becomes 7, so the week runs from Monday 1 to Sunday 7.
  Get_DayNumber: () => clock.now().getDay() || 7,

  MF_validateEmirates({ eidaNo: number, dob: born, gender, lang }, session) {
    const holder = holderOfCard({ number, born, gender }, session);
    // Names are held as English and Arabic halves; whatever isn't 'ar' gets the English one.
    const half = lang === 'ar' ? 1 : 0;
    return (
      holder && create(model.Customer, { FirstName: holder.firstName[half], LastName: holder.lastName[half], PhoneNumber: holder.mobile })
    );
  },
  // IssueTicket later asks hasProved about the same session and number, so this has to succeed
  // first.
  VerifyOTP_Parvo: ({ PhoneNumber, EnteredOTP }, session) => prove(session, PhoneNumber, EnteredOTP),

  IssueTicket({ RequestID: request, ServiceId, BranchId, Time, EmiratesID, FirstName, LastName, PhoneNumber }, session) {
    // Without the check of request, a call that has no RequestID would match a ticket that was
    // taken without one, as both are undefined.
    const before = ticketsOf(session).find(ticket => request && ticket.request === request);
    // Stands before the checks, so that a repeated call gets the same ticket and uses up no
    // further number.
    if (before && (!Time || Time === before.time)) return shown(before); // the answer may have got lost
    if (!hasProved(session, PhoneNumber)) throw new HttpError(403);
    const service = queueServiceNumbered(ServiceId);
    // Searching the service's own centres also refuses a centre that exists but doesn't offer it,
    // such as 1103 for the Notary.
    const centre = service?.at.find(({ number }) => number === BranchId);
    const isSound =
      isIdentityCard(EmiratesID) && isName(FirstName) && isName(LastName) && (!Time || isForLater(Time)) && areWithin(100, request);
    if (!service || !centre || !isSound) throw new HttpError(400);
    // Opening matters only for a ticket for now; a chosen time has passed isForLater instead.
    if (!Time && !isOpen(centre)) return undefined;
    // Comes after all checks, so that a refused change leaves the old ticket alone, and before
    // takeTicket, so that a person with ten tickets can still choose another time.
    if (before) deleteTicket(before.visit, session); // another time was chosen since
    const ticket = takeTicket({ service, centre, time: Time || formatTime(clock.now()), request }, session);
    return ticket && shown(ticket);
  },
  MyTickets: (_, session) => ticketsOf(session).map(shown),
  // A visit deleted a short while ago gives 200 again, for a caller who missed the first answer.
  // The default '' matches no ticket and gives 404.
  Act_DeleteTicketAPICall: ({ VisitId = '' }, session) => (deleteTicket(VisitId, session) ? 200 : 404),
});

/**
 * The number of people waiting is looked up at each call, so the same ticket shows 0 once its
 * centre has closed.
 */
const shown = ({ visit, number, service, centre, day, time }: QueueTicket) =>
  create(model.IssuedTicket, {
    VisitId: visit,
    BranchId: centre.number,
    ServiceId: service.number,
    TicketNumber: number,
    ...positionOf(centre),
    ServiceNameEn: service.name[0],
    serviceNameAr: service.name[1],
    branchName: centre.name[0],
    BranchNameAr: centre.name[1],
    Day: day,
    Time: time,
    Customerswaiting: waitingAt(centre),
  });

/** What the queue's own service tells whoever has the gateway's token. */
const operation =
  (answer: (service: string | null) => object | undefined): Page =>
  ({ headers, query }) => {
    if (headers.authorization !== gatewayToken) throw new HttpError(401);
    const told = answer(query.get('serviceId'));
    // An unknown service gives undefined and so 404, while one without centres gives an empty
    // list, which is truthy and is sent as it is.
    if (!told) throw new HttpError(404);
    return json(told);
  };
/**
 * The setting and the page addresses share this, so that the two can't drift apart.
 */
const path = 'queue/';
export const settings = { 'CommonModule.PARVOLO_SERVICE_PATH': path };
export const pages: Feature['pages'] = {
  [`/gateway/${path}getLookupData`]: operation(() => centres.map(({ number, position }) => ({ branchId: number, ...position }))),
  [`/gateway/${path}getAllBranchesByService`]: operation(service =>
    queueServiceNumbered(service)?.at.map(centre => ({ branchId: centre.number, customersWaiting: waitingAt(centre) })),
  ),
};
