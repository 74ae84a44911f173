/*
 * Reports screens and actions to analytics and monitoring without holding up the flow.
 * SUB_SetScreenName_Firebase queues the screen name and then the event; when the event's turn
 * comes, SUB_FireBase finds out who is here and queues two further records, one for each receiver.
 * They all hang on the one records promise, which keeps them in order.
 */
import { clock, create, log } from '../runtime';
import { analytics, monitoring } from '../runtime/device/telemetry';
import { deviceInformation } from '../runtime/device/information';
import { memoizePerUser } from './memoizePerUser';
import { Check_UserAnynmousRole_Analytics, GET_LoggedIn_User, PortalUser_LoginUser, type AnalyticsUser } from './model';

/** Records go out one after another beside the flows: nobody waits for them, and their failures disturb nobody. */
let records: Promise<void> = Promise.resolve();
/**
 * The catch also mends the chain: records is fulfilled again after a failure, so the next record
 * still runs.
 */
const later = (record: () => Promise<void>) =>
  void (records = records.then(record).catch(error => log.debug('A record was not sent', error)));

/** Says which screen or action a person has come to. */
export function SUB_SetScreenName_Firebase(ScreenName: string, CategoryName: string, parentApp: string) {
  later(() => setCurrentScreen(ScreenName));
  later(() => SUB_FireBase(ScreenName, CategoryName, ScreenName, ScreenName, parentApp));
}

/**
 * An empty answer is passed on as it is, and SUB_FireBase then records nothing.
 */
const whoIsHere = memoizePerUser(async () => {
  const who = await Check_UserAnynmousRole_Analytics();
  return (
    who && { ...(who.IsAnonymous ? await guest(who) : await signedInUser()), beaconUrl: who.beaconUrl, applicationId: who.applicationId }
  );
});
async function SUB_FireBase(EventName: string, AppSectionName: string, PageTitle: string, eventDescription: string, parentApp: string) {
  const who = await whoIsHere();
  if (!who) return;
  const { userId, userInfo, name, gender, beaconUrl, applicationId } = who;
  // Queued and not awaited: this function is itself a record under way, and waiting here for one
  // behind it would block the queue for good.
  later(() => logUserActions(EventName, userId, AppSectionName, userInfo, beaconUrl, applicationId, parentApp));
  // Taken before queueing, so a slow monitoring record ahead doesn't shift the time of the event.
  const now = stamped(clock.now());
  later(() => logEvent(EventName, name, now, AppSectionName, PageTitle, eventDescription, gender, '40'));
}
/** '31-12-2026 23:59:59' where the phone is; its own way to write a moment would differ from one to the next. */
function stamped(moment: Date) {
  // toISOString writes UTC, so the offset is moved into the moment first: at UTC+4 it is -240
  // minutes, and 20:00 UTC becomes 00:00 of the next day.
  const there = new Date(moment.getTime() - moment.getTimezoneOffset() * 60_000);
  const [year, month, day, time] = there.toISOString().split(/[-T.]/);
  return `${day}-${month}-${year} ${time}`;
}
async function guest({ Name }: AnalyticsUser) {
  const { UniqueId } = await deviceInformation();
  return { userId: UniqueId, userInfo: Name, name: Name, gender: 'Male' };
}
async function signedInUser() {
  const details = create(PortalUser_LoginUser);
  // The answer is read from the object handed over, so the call must have finished before the next
  // line.
  await GET_LoggedIn_User({ PortalUser_LoginUser: details });
  return { userId: details.UniqueID, userInfo: details.EmailID, name: details.PotalUserName, gender: details.Gender };
}

export const setCurrentScreen = (screenName = 'OskwenLandingPage') => analytics.screen(screenName.trim());

/**
 * The defaults stand in for undefined only; an empty text is sent empty.
 */
export function logEvent(
  eventName = 'unknownEventName',
  userId = 'unknownUserId',
  eventTimestamp = 'unknownEventTimestamp',
  appSectionName = 'unknownAppSectionName',
  pageTitle = 'unknownPageTitle',
  eventDescription = 'unknownEventDescription',
  userGender = 'unknownUserGender',
  userAge = 'unknownUserAge',
) {
  return analytics.event(eventName.trim(), {
    userid: userId.trim(),
    timestamp: eventTimestamp.trim(),
    appSection: appSectionName.trim(),
    pageTitle: pageTitle.trim(),
    description: eventDescription.trim(),
    gender: userGender.trim(),
    age: userAge.trim(),
  });
}

export async function logUserActions(
  screenName: string,
  userId?: string,
  category?: string,
  userInfo?: string,
  beaconUrl?: string,
  applicationId?: string,
  parentApp?: string,
) {
  const agent = monitoring.start(beaconUrl, applicationId);
  await agent.report(userId, screenName, { screenName, category, UserInfo: userInfo, parentApp });
}
