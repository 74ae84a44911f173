import { Installment_Request } from '../instalments/model';
import { choice, domain, flag, moment, number, one, serverAction, text } from '../../runtime/objects';
import { RequestStatuses } from './requests/statuses';

/** What the city is doing for a person: the dashboard, the more menu and the favourites work on one each. */
export class Dashboard extends domain('Main.Dashboard') {
  // Whose dashboard it is, and in which language: at most one is set.
  IsGuest = flag;
  IsAnynmousGuestEn = flag;
  IsAnyGuestArabic = flag;
  IsEnglishUser = flag;
  IsArabicUser = flag;

  TotalRequests = 0;
  InprogressRequest = 0;
  ClosedCount = 0;
  CanceledCount = 0;
  isNewBookings = flag;

  // The state whose requests are shown: at most one is set.
  ShowAll = flag;
  ShowInProgress = flag;
  ShowCompleted = flag;
  showCancelled = flag;
  ShowPaymentPending = flag;

  Pie_InProgressColor = text;
  Pie_CompletedColor = text;
  Pie_CancelledColor = text;

  IsNotify = flag;
  /** There is no favourite service. */
  isFav = true;
  Dashboard_Installment_Request = one(() => Installment_Request);
}
// Each of them fills the dashboard that it gets.
export const PrepareDashBoard = serverAction('Main.PrepareDashBoard', { Dashboard: one(() => Dashboard) }, flag);
export const PrepareAnynomous_Dashboard = serverAction(
  'Main.PrepareAnynomous_Dashboard',
  { UniquieID: text, Dashboard: one(() => Dashboard) },
  flag,
);
export const MoreMenu_Favourites_Notifications = serverAction(
  'Main.MoreMenu_Favourites_Notifications',
  { Dashboard: one(() => Dashboard) },
  flag,
);

export class ParvoloAppointments extends domain('Main.ParvoloAppointments') {
  VisitId = text;
  ParvoloID = text;
  BrandName = text;
  BrandNameAR = text;
  AppointmentDate = text;
  ParvoloAppointments_Dashboard = one(() => Dashboard);
}

export class FavoriteMainService extends domain('Main.FavoriteMainService') {
  FavoriteMainService_Dashboard = one(() => Dashboard);
}
export class FavouriteSubServices extends domain('Main.FavouriteSubServices') {
  isFavourApp = flag;
  /** The service's number in the catalogue. */
  Unique_Number = text;
  NameEn = text;
  NameAr = text;
  FavouriteSubServices_FavoriteMainService = one(() => FavoriteMainService);
}

/** A booking's voucher. */
export class VoucherData extends domain('Main.VoucherData') {
  /** '_New' as long as it isn't paid. */
  Status = text;
  Date = moment;
  EPayVoucherRefNo = text;
  RefNo = text;
  IsChaletbooking = flag;
  IsSubscription = flag;
  NameEn = text;
  NameAr = text;
  VoucherData_Dashboard = one(() => Dashboard);
}
/** How many minutes after a booking it can still be paid. */
export const PaymentTimeSetValue = serverAction('Main.PaymentTimeSetValue', {}, number);

export class JsonObject_QZ247Req extends domain('QZ_24_7_Main.JsonObject_QZ247Req') {
  RequestNumber = text;
  RequestStatus = choice(RequestStatuses);
  RequestStatusAR = text;
  RequestStatusDate = moment;
  ServiceEN = text;
  ServiceAR = text;
  JsonObject_QZ247Req_Dashboard = one(() => Dashboard);
}

export class PieChart_Data extends domain('Main.PieChart_Data') {
  dataString = text;
}

/** The server brings one to those whom it has something to tell. */
export class Dashboard_Hide extends domain('Main.Dashboard_Hide') {
  Hide_Notifications = flag;
}

/** What the menu's settings show of the phone. */
export class ToggleButton extends domain('Main.ToggleButton') {
  IsOnWifi = flag;
}
