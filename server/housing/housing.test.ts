/*
 * Tests the way from a reference number to a reserved plot and its site map, through the same
 * actions and pages that the app and the map call. Helpers wrap the calls for a session, and a
 * clock that only moves forward lets holds run out without waiting. Applicants and holds live in
 * the modules and aren't reset, so a reservation made in one test is still there in the next.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { DownloadDetails, ValidateApplicantParams, type Answer, type Parcel } from '../../src/features/housing/model';
import { clock } from '../../src/runtime/clock';
import { child } from '../../src/runtime/objects';
import { housesOn } from '../maps/ground/houses';
import { plotNumbered } from '../maps/ground/plots';
import * as outbox from '../outbox';
import { personNamed } from '../people';
import { HttpError, type Reply, type Request } from '../serve';
import { beginSession, type Session } from '../sessions';
import { tokenFor } from '../visitors';
import { actions, pages } from '.';

/**
 * Noura has a replaced number and a good one, Hamad has a plot, Sultan was rejected, and Maryam
 * has no number at all.
 */
const [noura, hamad, sultan, maryam] = ['noura.albahri', 'hamad.alnakhli', 'sultan.almarri', 'maryam.alhashimi'].map(name =>
  beginSession(`the phone of ${name}`, personNamed(name)),
) as [Session, Session, Session, Session];
/**
 * Keyed by the session object itself; Sultan and Maryam have no entry, so ask sends no number for
 * them unless a test gives one.
 */
const numbers = new Map([
  [noura, '70014418'],
  [hamad, '70012077'],
]);
const call = (name: string, given: object, session: Session) => actions![`Dovrela_New.${name}`]!(given, session) as any;
/**
 * What is given comes last in the spread, so a test can put another reference number in place of
 * the session's own.
 */
const ask = (name: string, given: object, session: Session) => call(name, { ReferenceNumber: numbers.get(session), ...given }, session);
/**
 * Success comes as the text 'true'; no answer at all counts as failure.
 */
const went = (answer?: Answer) => answer?.Is_success === 'true';
const inEnglish = ({ Message }: Answer) => call('MF_StaticError_En_Msg', { Msg_Ar: Message }, noura) as string;

/**
 * Never set back between tests, because holds that were made at a later time would otherwise come
 * to life again.
 */
let minutes = 0;
const later = (more: number) => void (minutes += more);
beforeEach(() => {
  clock.now = () => new Date(Date.now() + minutes * 60_000);
  // Twice as long as a hold lasts, so even one made at the very end of a test has run out.
  later(20); // what was held before is over
});

const visit = (path: string, method: string, given: Record<string, string | number>, session: Session) => {
  // The same values go in as query and as form, since the pages that show read the one and the
  // page that holds a plot reads the other.
  const values = new URLSearchParams({ token: tokenFor(session), ...given } as Record<string, string>);
  const { body } = pages![path]!({ method, query: values, form: values, headers: {} } as unknown as Request) as Reply;
  return JSON.parse(String(body));
};
/** What a tap on the map does; a link when the plot is held. */
const tap = (plot: number, session: Session) => visit('/housing/hold', 'POST', { plot }, session) as { link?: string; reason?: string };
const held = (ParcelNumber: number, session: Session) => ask('HeldParcel', { ParcelNumber: String(ParcelNumber) }, session) as Parcel;
const confirm = (ParcelNumber: number, session: Session) =>
  ask('SUB_ConfirmReserveParcel', { ParcelNumber: String(ParcelNumber) }, session) as Answer;

// The last column is part of the message, 'may choose' for a good number, or undefined where no
// answer may come at all.
test.each([
  ['70014418', noura, 'may choose'],
  ['70009921', noura, 'This reference number has been replaced.'],
  ['70013350', sultan, 'You own a home already'],
  ['70012077', noura, undefined], // somebody else's
  ['70014418', maryam, undefined], // she signs in without the digital identity
  ['1', noura, undefined],
])('the number %s is for one person alone', (ReferenceNumber, session, says) => {
  const answer = ask('SUB_ValidateApplicant', { ReferenceNumber }, session);
  const { IS_REJ_REV_REF_NO, IS_REJECTED } = child(answer, ValidateApplicantParams) ?? {};
  // A refused number still gets an answer; only the flags tell it from a good one.
  const isRefused = [IS_REJ_REV_REF_NO, IS_REJECTED].includes('true');
  expect(answer && (isRefused ? inEnglish(answer) : 'may choose')).toEqual(says && expect.stringContaining(says));
});

test('a plot is one family’s to decide about for ten minutes, and a family decides about one', () => {
  expect(tap(8622084, noura).reason).toContain('taken');
  // The parts are plot, reference number, community and the plot she had before; she had none,
  // hence NA. %2C is the comma.
  expect(tap(8622083, noura).link).toBe('cityservices://housing?applicant=8622083%2C70014418%2C862%2CNA');
  later(4);
  expect(tap(8622083, noura).link).toBeDefined(); // whoever comes back goes on with the time left
  // Ten minutes less the four that have passed leaves six: the second tap didn't start the time
  // anew.
  expect(held(8622083, noura).BlockedTime! / 60_000).toBeCloseTo(6, 1);
  expect(went(held(8622083, hamad))).toBe(false);

  tap(8382003, noura);
  // One hold for each reference number, so the second plot has pushed out the first.
  expect([went(held(8622083, noura)), went(held(8382003, noura))]).toEqual([false, true]);
  ask('SUB_UnblockParcel', { ParcelNumber: '8622083' }, noura); // from a page that is still open somewhere
  expect(went(held(8382003, noura))).toBe(true);
  // A hold counts only while its end lies ahead, so after exactly ten minutes it is over.
  later(10);
  expect(inEnglish(held(8382003, noura))).toContain('is over');
  expect(went(confirm(8382003, noura))).toBe(false);
  // Giving up what has run out is no mistake, so the app needn't check before it does so.
  expect(went(ask('SUB_UnblockParcel', { ParcelNumber: '8382003' }, noura))).toBe(true);
});

test('while somebody looks at the map, somebody else takes a plot', () => {
  const look = () => {
    const sight = { community: 862, from: '25.2485,55.4913', to: '25.2501,55.4933' };
    const plots = visit('/housing/plots', 'GET', sight, noura) as { number: number; is: string }[];
    // Picks three plots in a fixed order, whatever order the answer has them in.
    return [8622094, 8622092, 8622093].map(number => plots.find(plot => plot.number === number)?.is);
  };
  // The third plot is still free in this answer; somebody else takes hold of it right after the
  // answer was put together.
  expect(look()).toEqual(['taken', 'free', 'free']);
  expect(tap(8622093, noura).reason).toContain('has just been taken');
  tap(8622092, noura);
  expect(look()).toEqual(['taken', 'own', 'taken']);
  // A whole degree is about a hundred kilometres, far beyond the 1500 metres that a map may ask
  // for.
  expect(() => visit('/housing/plots', 'GET', { community: 862, from: '25,55', to: '26,56' }, noura)).toThrow(HttpError);
  expect(() => tap(8622083, maryam)).toThrow(HttpError);
});

test('a reservation stays one, and needs a code to be changed or cancelled', () => {
  const send = vi.spyOn(outbox, 'send');
  const code = () => {
    ask('SUB_SendOTP', {}, hamad);
    // The code is read out of the English text of the last message sent, as its first six digits
    // in a row.
    return /\d{6}/.exec(send.mock.lastCall![0].text[0]!)![0];
  };
  const use = (OTP: string, IsCancel: boolean, ParcelNumber = '8622083') => went(ask('UseOTP', { OTP, IsCancel, ParcelNumber }, hamad));
  // Without a code he can't even hold another plot, although this one is free.
  expect(tap(8622083, hamad).reason).toContain('You have a plot already');
  expect(use('000000', false)).toBe(false);
  expect(use(code(), false)).toBe(true);
  // The last part of the link names the plot that he would give up.
  expect(tap(8622083, hamad).link).toContain('8622071'); // it is his until the other one is
  expect(tap(8622071, hamad).reason).toContain('yours already');
  expect(tap(8622071, noura).reason).toContain('taken');
  // The second call finds the plot already his and succeeds without doing anything, for an app
  // that repeats a call whose answer got lost.
  expect([confirm(8622083, hamad), confirm(8622083, hamad)].map(went)).toEqual([true, true]);
  expect(tap(8622071, noura).link).toBeDefined();
  // Giving up a hold doesn't touch a reservation, and the answer says that there is one.
  expect(ask('SUB_UnblockParcel', { ParcelNumber: '8622083' }, hamad).IsReserved).toBe(true);
  // A cancellation that names a plot he no longer has must leave the present one alone, as the
  // next line shows.
  use(code(), true, '8622071'); // from a phone that still shows the plot before
  expect(went(ask('SUB_DownloadRequestDetail', { ParcelNumber: '8622083' }, hamad))).toBe(true);
  expect(tap(7541293, hamad).reason).toContain('You have a plot already'); // the code was for one change

  const right = code();
  expect([use(right, true), use(right, true)]).toEqual([true, true]); // the answer may have got lost
  expect(went(ask('SUB_DownloadRequestDetail', { ParcelNumber: '8622083' }, hamad))).toBe(false);
});

test('the site map goes by mail to where the applicant wants it, and opens for nobody else', () => {
  const send = vi.spyOn(outbox, 'send');
  tap(4663342, noura);
  confirm(4663342, noura);
  // The address is encoded because a slash in it would otherwise add a part to the path.
  const path = (mail: string, token = tokenFor(noura)) =>
    `Dovrela/1.0/deliveryoptions/70014418/4663342/1/1/${encodeURIComponent(mail)}/city-services-app/${token}`;
  const deliver = (URL: string, session = noura) => call('SUB_Delivery', { URL }, session);
  for (const mail of ['', 'noura', 'a@b/c']) expect(inEnglish(deliver(path(mail)))).toContain('valid e-mail');
  // The last of these puts a bare % where an encoded one stood, which can't be decoded.
  for (const wrong of ['https://city.example', `${path('noura@example.com')}/more`, path('%').replace('%25', '%')])
    expect(() => deliver(wrong)).toThrow(HttpError);
  // The path bears Noura's number, so Hamad gets no answer rather than a reason.
  expect(deliver(path('noura@example.com'), hamad)).toBeUndefined();
  expect(inEnglish(deliver(path('noura@example.com', 'yesterday’s token')))).toContain('too old');
  expect(went(deliver(path('noura@example.com')))).toBe(true);

  const [, address] = /(\/housing\/paper\S+)/.exec(send.mock.lastCall![0].text[0]!)!;
  // The host only serves to make a full address out of a relative link, so that its query can be
  // read.
  const open = (link: string) =>
    pages!['/housing/paper']!({ query: new URL(link, 'http://city').searchParams, headers: {} } as Request) as Reply;
  expect(String(open(address!).body)).toMatch(/^%PDF/);
  // The link opens by its token alone, without a session, so a wrong token must find nothing.
  expect(open(address!.replace(/token=.*/, 'token=undefined')).status).toBe(404);
  const { PDFURI } = child(ask('SUB_DownloadRequestDetail', { ParcelNumber: '4663342' }, noura), DownloadDetails) ?? {};
  expect(String(open(PDFURI!).body)).toMatch(/^%PDF/);
  expect(() => actions!['Main.MF_SitePlanDocument_Token']!({ documentID: '81001' }, noura)).toThrow(HttpError); // it is Sultan's
});

test('nobody has built yet on a plot that is free or reserved', () => {
  // Only the last plot is taken from the start by somebody who isn't an applicant here, so only
  // there do houses stand.
  const built = [8622071, 8622083, 8622093, 8622084].map(number => housesOn(plotNumbered(number)!).length > 0);
  expect(built).toEqual([false, false, false, true]);
});
