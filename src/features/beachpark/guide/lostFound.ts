/*
 * Takes a report of a lost or found thing from a blank form to the server, and fetches the reports
 * already made. The ACT_Show functions open the form with a new report, which the form then fills.
 * A function made by filed checks it, sends it and, once the server has given it a number, shows
 * the lost and found section again. Both kinds share these steps, and isFound tells them apart.
 */
import { formatDate, formatTime, inHalfDays, onTheClock, today } from '../../../common/days';
import { areAllFine, isFine, required, timeToCome } from '../../../common/forms';
import { child, clock, create, message, open, say, withProgress, type Pair, type Screen } from '../../../runtime';
import { internals } from '../../../runtime/objects/types';
import { logged } from './logged';
import * as model from './model';
import { Al_Information, LostImage, ReportLostFound, SetLostFound_Response } from './model';

export function ACT_ShowLostItem() {
  logged('Report_lost');
  // The image object is created together with the report, because the form's photo part writes
  // into it.
  open(
    say(['Al_Sorvel.ReportLost', 'Al_Sorvel.ReportLost_AR']),
    create(ReportLostFound, { ReportLostFound_LostImage: create(LostImage) }),
    ['Navigation', 'Navigation'],
  );
}
export function ACT_ShowFoundItem() {
  logged('Report_Found');
  open(
    say(['Al_Sorvel.ReportFound', 'Al_Sorvel.ReportFound_AR']),
    create(ReportLostFound, { isFound: true, ImageShow: true, ReportLostFound_LostImage: create(LostImage) }),
    ['Navigation', 'Navigation'],
  );
}
export const showLostAndFound = () => open('Al_Sorvel.Information', create(Al_Information, { SelectedInfo: 'Lost___Found' }));
export const ACT_ShowLostFoundItems = () => open('Al_Sorvel.LostFoundList', undefined, ['Lost & Found', 'Lost & Found']);

export const ACT_CHangeTimeToAM = (report: ReportLostFound) => void (report.isTimeAM = true);
export const ACT_CHangeTimeToPM = (report: ReportLostFound) => void (report.isTimeAM = false);
/**
 * Empty text means that no time is set; an hour without a minute counts as none.
 */
export const timeOf = ({ TimeHr, TimeMinute, isTimeAM }: ReportLostFound) =>
  TimeHr && TimeMinute ? onTheClock(TimeHr, TimeMinute, isTimeAM) : '';
export function happenedAt(report: ReportLostFound, time: string) {
  const { hour, minute, isAM } = inHalfDays(time);
  // Clearing the time removes hour and minute, so timeOf gives empty text again. The half of the
  // day is still written afterwards, but timeOf doesn't read it without an hour.
  Object.assign(report, time ? { TimeHr: hour, TimeMinute: minute } : { TimeHr: undefined, TimeMinute: undefined });
  (isAM ? ACT_CHangeTimeToAM : ACT_CHangeTimeToPM)(report);
}

function isFilled(report: ReportLostFound) {
  const { isFound, Date: on } = report;
  const time = timeOf(report);
  // Blanks alone don't count as given. isFine gets the message when the rule is broken and false
  // when it is kept.
  const isGiven = (at: 'ItemDescription' | 'Area' | 'ContactNumber' | 'FoundBy' | 'ReportedTo') =>
    isFine(report, at, !report[at]?.trim() && required);
  // Days are compared as text, which works because year, month and day stand in that order:
  // 2024-05-09 comes before 2024-05-10.
  const isLater = !!on && on > today();
  // Only a lost thing is held to the present hour. This is a comparison of text too, so timeOf and
  // formatTime have to write times alike, with leading zeros.
  const isLaterToday = !isFound && on === today() && time > formatTime(clock.now());
  // The array is built before areAllFine looks at it, so each check runs and not just those up to
  // the first mistake. ReportedTo is asked for only when something was found.
  const isComplete = areAllFine([
    isGiven('ItemDescription'),
    isGiven('Area'),
    isGiven('ContactNumber'),
    isGiven('FoundBy'),
    !isFound || isGiven('ReportedTo'),
    isFine(report, 'Date', !on ? required : isLater && ['This day is still to come.', 'هذا اليوم لم يأت بعد.']),
    isFine(report, 'TimeHr', !time ? required : isLaterToday && timeToCome),
  ]);
  report.FutureDate = isLater;
  report.hasError = !isComplete;
  return isComplete;
}

/** The park's own form, member by member. */
const requestFor = (report: ReportLostFound) => ({
  LostAndFoundDescription: report.ItemDescription,
  LostAndFoundImageURL: null,
  LostAndFoundDate: formatDate(report.Date).replaceAll('/', '-'),
  LostAndFoundTime: timeOf(report),
  LostUserId: null,
  FoundUserId: null,
  IsFound: report.isFound,
  LostAndFoundImg: null,
  IsActive: true,
  IsDeleted: false,
  CreatedBy: null,
  CreatedDate: '',
  UpdatedBy: null,
  UpdatedDate: '',
  FoundedBy: report.FoundBy,
  ReceivedBy: report.ReportedTo ?? '',
  Area: report.Area,
  ContactNumber: report.ContactNumber,
  Park: null,
  IsLost: !report.isFound,
  HandOverLostFounds: [],
  User: null,
  User1: null,
});
/**
 * Writes the members as JSON, one to a line. Each value goes through JSON.stringify, so quotes or
 * line breaks in a description don't end its string early.
 */
const asText = (request: object) =>
  ` {\n${Object.entries(request)
    .map(([name, value]) => `"${name}": ${JSON.stringify(value)}`)
    .join(',\n')}\n}`;

const unavailable: Pair = ['Service not available.', 'الخدمه غير متوفره\n'];

/** Files a report; the park's information then shows how lost things are found again. */
const filed = (screenName: string) => async (report: ReportLostFound, here: Screen) => {
  logged(screenName);
  if (!isFilled(report)) return;
  const answer = await withProgress(() => model.ACT_SetLostAndFound({ Request: asText(requestFor(report)), Form: report[internals].id }));
  // A number counts only together with IsSuccess. No answer, a refusal and a success without a
  // number all end in the same message, and the form stays open with what was filled in.
  const number = answer?.IsSuccess ? child(answer, SetLostFound_Response)?.LostAndFoundId : undefined;
  if (!number) return void (await message(unavailable));
  await message([`Item Reported with ID ${number}.`, `تم الإبلاغ عن العنصر بالمعرف ${number}.\n`]);
  // Opened before the close below, so the visitor lands on the fresh information page and not on
  // whatever lay beneath the old one.
  showLostAndFound();
  here.close(2); // the filled form, and the information from which it was opened
};
export const ACT_ReportLost = filed('Report_LostSubmit');
export const ACT_ReportFound = filed('Report_FoundSubmit');

/**
 * Turns 05/03/2024 into 2024-03-05, so that the order of the text is the order of the days. An
 * undefined date becomes empty text and sorts first.
 */
const inOrder = (date = '') => date.split('/').reverse().join('-');
/** What others have lost and found, by its date. */
export async function ACT_GetLostAndFound() {
  logged('Listings');
  const items = await model.ACT_GetLostAndFound_REST();
  if (!items) throw new Error('The park tells of no reports'); // which isn't to say that there are none
  // The oldest comes first, and reports of the same day keep the order in which the server sent
  // them.
  return items.sort((a, b) => inOrder(a.LostAndFoundDate).localeCompare(inOrder(b.LostAndFoundDate)));
}
