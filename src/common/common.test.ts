/*
 * Tests the shared helpers for dialogs, synchronisation, mail, records, positions and web requests
 * against a stubbed fetch instead of a server. A test sets answers by action name, calls a helper,
 * answers the questions it poses and looks at sent, overlays or storage. That state is shared by
 * the tests, so beforeEach clears requests, answers, local storage and open questions; it leaves
 * overlays alone, so a test has to end with its own taken down.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clock, create } from '../runtime';
import { storage } from '../runtime/device/storage';
import { questions } from '../runtime/screens/messages';
import { overlays } from '../runtime/screens/progress';
import { session } from '../runtime/server/session';
import { SUB_SetScreenName_Firebase } from './analytics';
import { JA_HideProgress, JS_ShowProgress, ShowConfirmationWithCustomTitle, ShowDialog } from './dialogs';
import { ACT_Email_CallMicroflow_Feedback, ACT_Email_CallMicroflow_Support } from './email';
import { address, GetCurrentLocation_QZ } from './location';
import { getMapUrlFromRawData } from './mapLinks';
import { EmailRequest } from './model';
import { NF_CreateCustomSync, NF_CustomSync } from './synchronisation';
import { CallRestService } from './webRequests';

/** What was sent, and what the server answers: a value, nothing, or a failure. */
const sent: { path: string; body: any }[] = [];
let answers: Record<string, unknown> = {};
// Answers by the last part of the path. A name with a dot is an action and gets value and objects,
// with null where answers has no entry; other names, such as synchronise, get an empty object.
// 'never' leaves the request hanging, and 'failure' gives status 500.
vi.stubGlobal('fetch', async (path: string | URL, { body }: RequestInit = {}) => {
  const name = String(path).replace(/^.*\//, '');
  sent.push({ path: name, body: body && JSON.parse(String(body)) });
  const answer = answers[name];
  if (answer === 'never') return new Promise<never>(() => {});
  if (answer === 'failure') return new Response('', { status: 500 });
  return Response.json(name.includes('.') ? { value: answer ?? null, objects: [] } : {});
});
const paths = () => sent.map(({ path }) => path);

vi.spyOn(console, 'info').mockImplementation(() => {});

beforeEach(() => {
  sent.length = 0;
  answers = {};
  localStorage.clear();
  // The loop ends only because answering takes a question off the list.
  while (questions[0]) questions[0].answer(0);
});

test('each overlay has its own code; an empty caption gets the default', async () => {
  const [outer, inner] = [JS_ShowProgress(), JS_ShowProgress('Searching...')];
  expect(overlays.map(({ text }) => text[0])).toEqual(['Loading...', 'Searching...']);
  JA_HideProgress(inner);
  // A second call with a used code must leave the outer overlay standing.
  JA_HideProgress(inner);
  expect(overlays.length).toBe(1);
  JA_HideProgress(outer);

  await expect(ShowDialog('')).rejects.toThrow("Input parameter 'message' is required");
  const answer = ShowConfirmationWithCustomTitle('Sure?');
  expect(questions[0]).toMatchObject({
    title: undefined,
    buttons: [
      ['Cancel', 'Cancel'],
      ['OK', 'OK'],
    ],
  });
  // Buttons are answered by position: 1 is OK, the only answer that gives true.
  questions[0]!.answer(1);
  expect(await answer).toBe(true);
});

test('a start carries how the last synchronisation ended', async () => {
  const statusOfStart = async () => {
    const { LastSyncStatus, LastSyncDate } = await NF_CreateCustomSync();
    return [LastSyncStatus, LastSyncDate!.getFullYear()];
  };
  const synchronise = async () => NF_CustomSync(await NF_CreateCustomSync());
  // Nothing puts this clock back, so the tests further down in this file see the same moment.
  clock.now = () => new Date('2026-05-04T09:00:00');

  expect(await statusOfStart()).toEqual([false, 2000]);
  expect((await synchronise()).CurrentValue).toBe(10);
  // The returned status has gone on to 10, while the copy on the device was kept at 9.
  expect(JSON.parse((await storage.get('AppSyncStatus'))!).CurrentValue).toBe(9);
  expect(await statusOfStart()).toEqual([true, 2026]);
  expect(await statusOfStart()).toEqual([false, 2000]); // what was kept is used up

  // A failed run must leave nothing that the next start could take for a success.
  answers['CommonModule.MF_SyncEntities'] = 'failure';
  await synchronise();
  expect(await statusOfStart()).toEqual([false, 2000]);
});

test('a slow server holds nobody up: the synchronisation goes on without its overlay', async () => {
  vi.useFakeTimers();
  answers.synchronise = 'never';
  const status = await NF_CreateCustomSync();
  // Not awaited, since fake time passes only in the advances below: after 9 seconds the overlay
  // still stands, after 10 it is gone and CurrentValue is 3.
  void NF_CustomSync(status);
  await vi.advanceTimersByTimeAsync(9000);
  expect(overlays.length).toBe(1);
  await vi.advanceTimersByTimeAsync(1000);
  expect([overlays.length, status.CurrentValue]).toEqual([0, 3]);
  vi.useRealTimers();
});

test('a form learns whether its mail went, by the action that fits its attachments', async () => {
  // flags holds only what the body must contain, so an empty one demands nothing.
  const cases = [
    { photo: 'p', voice: 'v', action: 'Email.MF_CallRestAPI_Email_Attachment_Feedback', flags: {} },
    { photo: 'p', action: 'Email.MF_CallRestAPI_Email_Attachment_Support_Feedback_Photo', flags: { isFeedback: true } },
    { voice: 'v', action: 'Email.MF_CallRestAPI_Email_Attachment_Feedback_Audio', flags: {} },
    { action: 'Email.MF_CallRestAPI_Email', flags: { isPimzo: false, isFeedback: true } },
  ];
  for (const { photo, voice, action, flags } of cases) {
    answers = { [action]: true };
    const went = ACT_Email_CallMicroflow_Feedback(create(EmailRequest, { EmailAttachment: photo, AudioEmailAttachment: voice }));
    // Until the message is posed, questions[0] is undefined and the callback throws, so waitFor
    // tries again.
    await vi.waitFor(() => questions[0]!.answer(0));
    expect([await went, sent.at(-1)!.path]).toEqual([true, action]);
    expect(sent.at(-1)!.body.value).toMatchObject(flags);
  }
  answers = {}; // nothing comes back
  // The line break in the subject must arrive as one space, which keeps the subject a single line.
  const notWent = ACT_Email_CallMicroflow_Support(create(EmailRequest, { subject: 'Help\r\nBcc: everyone@city.example' }));
  await vi.waitFor(() => questions[0]!.answer(0));
  expect([await notWent, sent.at(-1)!.body.objects[0][2].subject]).toEqual([false, 'Help Bcc: everyone@city.example']);
});

test('records go out beside the flow, and their failures disturb nobody', async () => {
  session.settings = { 'CommonModule.ANALYTICS_URL': '/events' };
  answers['CommonModule.Check_UserAnynmousRole_Analytics'] = 'failure';
  expect(SUB_SetScreenName_Firebase('Home_Page', 'Home', 'Home')).toBe(undefined);
  // The record runs after the call above has returned, hence the wait.
  await vi.waitFor(() => expect(paths()).toContain('CommonModule.Check_UserAnynmousRole_Analytics'));
  expect(questions.length).toBe(0);
});

test('positions, addresses and map links', async () => {
  const coords = { latitude: 10.987654321, longitude: 55, accuracy: 5, altitude: null, altitudeAccuracy: null, heading: -1 };
  vi.stubGlobal('navigator', { geolocation: { getCurrentPosition: (found: (fix: object) => void) => found({ timestamp: 0, coords }) } });
  const fix = await GetCurrentLocation_QZ();
  // Latitude comes with eight decimals, and a null altitude or a heading of -1 counts as unknown.
  expect([fix.Latitude?.toString(), fix.Altitude, fix.Heading]).toEqual(['10.98765432', undefined, undefined]);
  expect(address('12 - Street 5 - Block 3')).toMatchObject({ Street: '12', Building: 'Street 5' });
  const { first, second } = getMapUrlFromRawData('10.5', '20.25', '11', '21.75');
  expect([first, second]).toEqual(['/maps/dir/10.5,20.25/11,21.75?hl=en', '/maps?saddr=10.5,20.25&daddr=11,21.75']);
});

test('a web request with bad headers is not sent', async () => {
  await expect(CallRestService('http://localhost/x', 'POST', 'no json')).rejects.toThrow('Headers are not valid JSON because: ');
  // The headers are refused before fetch is reached.
  expect(sent).toEqual([]);
});
