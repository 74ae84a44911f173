/*
 * Fills the app's dashboard with a person's requests, unpaid bookings, queue tickets and favourite
 * services. Three actions lead to `prepare`, which first gathers everything for the session, then
 * writes the counts onto the dashboard object, and last creates one linked object for each thing
 * to list. Service requests come from the affairs, while instalment requests have a source of
 * their own and their own table of states, and the counts add both.
 */
import { clock } from '../../src/runtime/clock';
import { formatDate } from '../../src/common/days';
import * as model from '../../src/features/dashboard/model';
import {
  Dashboard_Hide,
  FavoriteMainService,
  FavouriteSubServices,
  JsonObject_QZ247Req,
  ParvoloAppointments,
  VoucherData,
  type Dashboard,
} from '../../src/features/dashboard/model';
import { requestStates, RequestStatuses, type State } from '../../src/features/dashboard/requests/statuses';
import { instalmentStates } from '../../src/features/instalments/states';
import { create } from '../../src/runtime/objects';
import { createWithId, schemaOf } from '../../src/runtime/objects/objects';
import { serviceNumbered } from '../catalogue/services';
import { listRequests } from '../instalments/existing';
import { requestsOf } from '../instalments/requests';
import { isOpen, vouchersOf } from '../payments/vouchers';
import { guestOf } from '../people';
import { ticketsOf } from '../queue/tickets';
import { answers, type Feature } from '../serve';
import { ownerOf, type Session } from '../sessions';
import { affairsOf } from './affairs';
import { paymentWindow } from './records';

/**
 * `prepare` can be named before its text because function declarations are hoisted; a `const`
 * would not be ready here.
 */
export const actions = answers(model, {
  PrepareAnynomous_Dashboard: prepare,
  PrepareDashBoard: prepare,
  MoreMenu_Favourites_Notifications: prepare,
  // The same number of minutes decides `isNewBookings`, so the app and the counts here agree on
  // how long a booking is new.
  PaymentTimeSetValue: () => paymentWindow,
});

/** People with an account have notifications on their dashboard. */
export const synchronised: Feature['synchronised'] = ({ person }) =>
  person && !person.about.IsAnonymous ? [createWithId(schemaOf(Dashboard_Hide), 'dashboard-display')] : [];

/** Fills the dashboard with what belongs to the session's own person or device. */
function prepare({ Dashboard: given }: { Dashboard?: Dashboard }, session: Session) {
  // The app must send its dashboard; without one, the first write to it throws.
  const dashboard = given!;
  const affairs = affairsOf(session);
  const instalments = requestsOf(ownerOf(session));
  // Looks under the session's owner and the device's guest. When both are the same id, the set
  // there keeps each booking from being listed twice.
  const bookings = unpaidBookings(session);
  /** Counted as they are listed: service requests and instalment requests alike. */
  const count = (state: State) =>
    affairs.requests.filter(({ RequestStatus }) => requestStates[state].includes(RequestStatus)).length +
    instalments.filter(({ status }) => instalmentStates[state].includes(status)).length;
  // Kept apart because `IsNotify` below needs it too.
  const TotalRequests = count('ShowAll');
  // With a window of 60 minutes, a booking made 59 minutes ago is new (3,540,000 of 3,600,000 ms)
  // and one made 61 minutes ago is not. `isFav` is true when there are no favourites.
  Object.assign(dashboard, {
    TotalRequests,
    InprogressRequest: count('ShowInProgress'),
    ClosedCount: count('ShowCompleted'),
    CanceledCount: count('showCancelled'),
    isNewBookings: bookings.some(({ issuedOn }) => clock.now().getTime() - issuedOn.getTime() <= paymentWindow * 60_000),
    Pie_InProgressColor: '#00658f',
    Pie_CompletedColor: '#25693a',
    Pie_CancelledColor: '#6b6366',
    IsNotify: TotalRequests > 0,
    isFav: !affairs.favourites.length,
    Dashboard_Installment_Request: listRequests(session),
  });
  // Each object points to the dashboard through its last attribute, and that link is what makes it
  // part of the list.
  for (const { RequestNumber, RequestStatus, RequestStatusDate, ServiceEN, ServiceAR } of affairs.requests) {
    const RequestStatusAR = RequestStatuses[RequestStatus][1];
    create(JsonObject_QZ247Req, {
      RequestNumber,
      RequestStatus,
      RequestStatusAR,
      RequestStatusDate,
      ServiceEN,
      ServiceAR,
      JsonObject_QZ247Req_Dashboard: dashboard,
    });
  }
  // The start of the reference tells the kind: "CH-30418" is a chalet booking and no subscription.
  // Without a reference both stay undefined.
  for (const { number, reference, service, issuedOn } of bookings)
    create(VoucherData, {
      Status: '_New',
      Date: issuedOn,
      EPayVoucherRefNo: number,
      RefNo: reference,
      IsChaletbooking: reference?.startsWith('CH-'),
      IsSubscription: reference?.startsWith('SB-'),
      NameEn: service[0],
      NameAr: service[1],
      VoucherData_Dashboard: dashboard,
    });
  for (const { visit, number, service, centre, day, time } of ticketsOf(session))
    create(ParvoloAppointments, {
      VisitId: visit,
      ParvoloID: number,
      BrandName: `${service.name[0]}, ${centre.name[0]}`,
      BrandNameAR: `${service.name[1]}، ${centre.name[1]}`,
      AppointmentDate: `${formatDate(day)} ${time}`,
      ParvoloAppointments_Dashboard: dashboard,
    });
  // The object in the middle is made only when it has something to hold; the favourites hang on
  // it, not on the dashboard.
  if (affairs.favourites.length) {
    const main = create(FavoriteMainService, { FavoriteMainService_Dashboard: dashboard });
    for (const Unique_Number of affairs.favourites) {
      // A favourite must be a number in the catalogue, or the whole dashboard fails here.
      const [NameEn, NameAr] = serviceNumbered(Unique_Number)!.name;
      create(FavouriteSubServices, { Unique_Number, NameEn, NameAr, isFavourApp: true, FavouriteSubServices_FavoriteMainService: main });
    }
  }
  return true;
}

/** Whoever has booked as a guest and signs in before paying still finds it. */
const unpaidBookings = (session: Session) =>
  [...new Set([ownerOf(session), guestOf(session.device).id])].flatMap(vouchersOf).filter(voucher => voucher.isBooking && isOpen(voucher));
