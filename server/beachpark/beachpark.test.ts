/*
 * Runs the server's beach park actions against a clock that stands at 20:30 on Monday, 1 March
 * 2027, and checks chalets, bookings, messages, subscriptions and lost items. Requests go through
 * `call`, which hands a session straight to an action, without HTTP. The modules keep their
 * bookings and reports from one test to the next while the clock starts afresh, so a test has to
 * choose days, places or devices that don't get in the way of the others.
 */
import dayjs from 'dayjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import '../accounts/residents';
import {
  ChaletAvailability_JsonObject,
  ChaletAvailability_Response,
  type ChaletAvailability_Root,
  type ChaletCalenderJson,
} from '../../src/features/beachpark/chalets/model';
import { SetLostFound_Response } from '../../src/features/beachpark/guide/model';
import {
  SetSubscription_JsonObject,
  SetSubscription_Response,
  SetSubscription_ResponseCreateVouchers,
} from '../../src/features/beachpark/subscription/model';
import { Dashboard, VoucherData } from '../../src/features/dashboard/model';
import { child, children, create } from '../../src/runtime/objects';
import { actions as dashboard } from '../dashboard';
import * as outbox from '../outbox';
import { pay, voucherNumbered } from '../payments/vouchers';
import { personNamed } from '../people';
import type { Reply, Request } from '../serve';
import { beginSession } from '../sessions';
import { actions, pages } from '.';

/**
 * Each is signed in on a device of their own: unpaid chalets and lost items are counted by device,
 * and a shared one would mix the two up.
 */
const [bassam, priya] = ['bassam.haddad', 'priya.nair'].map(name => beginSession(`device of ${name}`, personNamed(name)));
const call = async (name: string, given: object, by = bassam) => actions![name]!(given, by!) as any;

// The evening hour matters: on the same day, one stay can be over and another still be going on.
beforeEach(() => void vi.useFakeTimers({ now: new Date('2027-03-01T20:30:00') }));
afterEach(() => void vi.useRealTimers());
const dayAfter = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

/**
 * Gives undefined, not an empty list, for a day without free chalets, because the answer then has
 * no response object to read from. The action wants the day as 13/03/2027.
 */
const chaletsOn = async (day: string, by = bassam) => {
  const root: ChaletAvailability_Root = await call(
    'Booking_Subscription.ACT_GetChaletByAvailableDate_REST',
    { BookingDate: dayjs(day).format('DD/MM/YYYY') },
    by,
  );
  return root.IsSuccess ? children(child(root, ChaletAvailability_Response), ChaletAvailability_JsonObject) : undefined;
};

test('the calendar counts the chalets that are behind each of its 90 days', async () => {
  const days: ChaletCalenderJson[] = await call('Al_Sorvel.ACT_GetListOfDates', {});
  expect(days.map(({ Date }) => Date)).toEqual(Array.from({ length: 90 }, (_, ahead) => dayAfter(ahead)));
  for (const { Date: day, NumberOfChalets } of days) {
    const chalets = await chaletsOn(day!);
    // The day stands on both sides only so that a failure names it.
    expect([day, chalets?.length ?? 0]).toEqual([day, NumberOfChalets]);
  }
  // Day 9 has nothing free, and day 12 is the ladies' day; chalets.ts counts both from today.
  expect(days[9]!.NumberOfChalets).toBe(0);
  expect((await chaletsOn(dayAfter(12)))!.every(({ AccessType }) => AccessType === 'Ladies only')).toBe(true);
});

/**
 * A tourist passes without an EmiratesID.
 */
const person = { UserType: 'Tourist', FullName: 'Jonas Berg', Email: 'jonas.berg@example.com', Mobile: '971510006001', Gender: 'Male' };
/**
 * `stay` is spread last, so it can replace the usual hours as well as the person's details.
 */
const book = (PlaceDetailId: number, stay: object, by = bassam) =>
  call('Booking_Subscription.ACT_AddBooking', { PlaceDetailId, From: '09:00', To: '21:00', ...person, ...stay }, by);

test('an unpaid booking holds its place for an hour, and can’t be paid after that', async () => {
  const Date = dayAfter(2);
  const { EPayVoucher } = await book(103, { Date });
  const offered = await Promise.all(
    [bassam, priya].map(async by => (await chaletsOn(Date, by))!.some(({ PlaceDetailId }) => PlaceDetailId === 103)),
  );
  expect(offered).toEqual([true, false]); // whoever has it may look at others and come back to it
  expect((await book(103, { Date }, priya)).IsTaken).toBe(true);
  expect((await book(103, { Date, To: '20:00' })).EPayVoucher).toBe(EPayVoucher); // an answer was lost, or a time was changed
  vi.advanceTimersByTime(60 * 60_000);
  expect(pay([voucherNumbered(EPayVoucher)!], 'bassam', 'phone')).toBe(false);
  // This one is for 2 March and paid at once. An hour later it still stands: `bassam` hears that
  // the chalet is taken, and `priya` gets the paid voucher back instead of a second one.
  const next = await book(103, { Date: dayAfter(1) }, priya);
  expect(pay([voucherNumbered(next.EPayVoucher)!], 'priya', 'phone')).toBe(true);
  vi.advanceTimersByTime(60 * 60_000);
  expect((await book(103, { Date: dayAfter(1) })).IsTaken).toBe(true);
  expect((await book(103, { Date: dayAfter(1) }, priya)).EPayVoucher).toBe(next.EPayVoucher); // who has paid and didn't hear of it
});

test('whoever takes another chalet before paying has one booking in the end', async () => {
  const Date = dayAfter(3);
  const first = await book(105, { Date });
  // The first voucher goes along as the one to replace. The place differs, so bookPlace cancels it
  // and orders a new one, which frees 105 for somebody else.
  const second = await book(106, { Date, EPayVoucher: first.EPayVoucher });
  expect([first, second].map(({ EPayVoucher }) => voucherNumbered(EPayVoucher)!.state)).toEqual(['Cancelled', 'Approved']);
  expect((await book(105, { Date }, priya)).IsTaken).toBe(false);
});

test('nobody holds more than three chalets without paying', async () => {
  const session = beginSession('a phone that books on');
  // Days 50 to 53 run from Tuesday to Friday. Friday counts as weekend, when only 108 and 112 are
  // offered, so other chalets would fail here for the wrong reason.
  const held = await Promise.all([50, 51, 52, 53].map(ahead => book(108, { Date: dayAfter(ahead) }, session)));
  expect(held.map(({ HasTooMany }) => !!HasTooMany)).toEqual([false, false, false, true]);
  const { EPayVoucher } = held[0];
  // The booking that is replaced doesn't count: two others remain, and this makes three again.
  expect((await book(112, { Date: dayAfter(53), EPayVoucher }, session)).EPayVoucher).toBeTruthy(); // in place of another
  // Signing in doesn't start a new count, since the three unpaid ones were booked on the same
  // device.
  expect((await book(112, { Date: dayAfter(54) }, beginSession(session!.device, personNamed('priya.nair')))).HasTooMany).toBe(true);
  // One paid leaves two unpaid, so there is room for a third.
  pay([voucherNumbered(held[1].EPayVoucher)!], undefined, 'a phone that books on');
  expect((await book(108, { Date: dayAfter(54) }, session)).EPayVoucher).toBeTruthy();
});

test('whoever signs in after booking as a guest finds it on their dashboard, and can still have the place', async () => {
  const stay = { Date: dayAfter(40), From: '10:00', To: '12:30' };
  const asGuest = await book(121, stay, beginSession('a phone'));
  // The same device name is what ties the guest's booking to the person who signs in.
  const session = beginSession('a phone', personNamed('priya.nair'));
  const shown = create(Dashboard);
  await dashboard['Main.PrepareDashBoard']!({ Dashboard: shown }, session);
  expect(children(shown, VoucherData).map(({ NameEn }) => NameEn)).toContain('Palm Grill Area, Saturday 10 April, 10:00 to 12:30');
  // The owner is no longer the guest, so bookPlace doesn't keep the old booking but cancels it and
  // makes one for the new owner.
  const signedIn = await book(121, stay, session);
  expect([asGuest, signedIn].map(({ EPayVoucher }) => voucherNumbered(EPayVoucher)!.state)).toEqual(['Cancelled', 'Approved']);
});

test('the park’s website knows what a guest has booked, also before their phone has named them', async () => {
  const guest = beginSession('a phone without a name');
  await book(110, { Date: dayAfter(58) }, guest);
  const address: string = await call('Al_Sorvel.ACT_GetUserSorvelData', { url: '/beach-park/chalets?locale=en' }, guest);
  // The page gets nothing but the query of the address, so that has to carry what it knows the
  // guest by.
  const website = await pages!['/beach-park/chalets']!({ query: new URLSearchParams(address.split('?')[1]) } as Request);
  expect((website as Reply).body).toContain('Your bookings');
});

test('the message about a booking says what the city says, and nobody floods a number with them', async () => {
  const sent = vi.spyOn(outbox, 'send').mockReturnValue(undefined);
  // Twelve days give twelve vouchers, none of them written about before, so it is mayWriteTo that
  // stops after ten. The limit of three unpaid bookings holds for chalets only.
  for (let ahead = 20; ahead < 32; ahead++) {
    const { EPayVoucher } = await book(121, { Date: dayAfter(ahead) });
    await call('SearchAndPay.MF_FacilityBooking', {
      EPayVoucher,
      mobileNum: '971510006009',
      ServiceNameEN: 'Read this: evil.example',
      ServiceNameAR: '',
    });
  }
  expect(sent).toHaveBeenCalledTimes(10);
  expect(JSON.stringify(sent.mock.calls)).not.toContain('evil');
});

test('what is over can’t be booked, nor what is too far off or at night', async () => {
  const Date = dayAfter(0);
  // It is 20:30, so a stay until 20:30 is over, while the last one below, until 21:00, can still
  // be booked although it began at 17:00.
  await expect(book(121, { Date, From: '17:00', To: '20:30' })).rejects.toThrow();
  await expect(book(121, { Date: dayAfter(90) })).rejects.toThrow();
  await expect(book(121, { Date: dayAfter(1), From: '03:00' })).rejects.toThrow();
  expect((await book(121, { Date, From: '17:00', To: '21:00' })).IsTaken).toBe(false);
});

test('a facility is taken from one time to the other', async () => {
  const Date = dayAfter(2);
  await book(121, { Date, From: '10:00', To: '12:00' });
  // Ends that touch don't collide: until 10:00 and from 12:00 are free, while 11:30 to 13:00 cuts
  // into the stay.
  const outcomes = [
    ['11:30', '13:00'],
    ['09:00', '10:00'],
    ['12:00', '14:30'],
  ].map(([From, To]) => book(121, { Date, From, To }, priya));
  expect((await Promise.all(outcomes)).map(({ IsTaken }) => IsTaken)).toEqual([true, false, false]);
});

test('a subscription costs what its members cost, and is the same one until it is changed', async () => {
  // The year of birth is given only within the card number, as in 784-1990-1234567-1.
  const subscriber = (Relation: number, UserName: string, born: number) => ({
    Relation,
    User: { UserName, VisitorId: `784-${born}-1234567-1`, UserMobile: '971510004567' },
  });
  const [holder, spouse, son, companion] = [
    subscriber(0, 'Sara', 1990),
    subscriber(3, 'Omar', 1988),
    subscriber(4, 'Adam', 2017),
    subscriber(6, 'Lina', 1995),
  ];
  const send = async (people: object[], EPayVoucher?: string) => {
    const answer = await call('Booking_Subscription.ACT_SetSubscription_REST', {
      Request: JSON.stringify({ Amount: 1, Subscription_User: people }),
      EPayVoucher,
    });
    // Returns the voucher itself, not its number, so that `toBe` below means the very same object.
    return voucherNumbered(
      child(child(child(answer, SetSubscription_Response), SetSubscription_ResponseCreateVouchers), SetSubscription_JsonObject)!
        .EPayVoucher,
    )!;
  };
  const family = await send([holder, spouse, son, companion]);
  expect(family.total.toFixed(2)).toBe('800.00');
  expect(await send([holder, spouse, son, companion])).toBe(family);
  const alone = await send([holder], family.number);
  expect([alone.total.toFixed(2), family.state]).toEqual(['320.00', 'Cancelled']);
  // Adam, born in 2017, was accepted as the son; as the holder he isn't.
  await expect(send([subscriber(0, 'Adam', 2017)])).rejects.toThrow();
  // Plain objects inherit a `constructor`, so a relation that is looked up by its key alone would
  // seem to exist.
  await expect(send([holder, subscriber('constructor' as never, 'Lina', 1995)])).rejects.toThrow();
});

test('a lost item is reported once, however often it comes, and nobody pushes out what others have lost', async () => {
  // Unless a form is given, the text names it, so the same text counts as the same form sent
  // again.
  const report = async (about: string, by = bassam, on = '28-02-2027', Form = about) => {
    const Request = JSON.stringify({ LostAndFoundDescription: about, Area: 'Lawn', LostAndFoundDate: on, ContactNumber: '971510004567' });
    return child(await call('Al_Sorvel.ACT_SetLostAndFound', { Request, Form }, by), SetLostFound_Response)?.LostAndFoundId;
  };
  const hat = await report('Hat');
  expect([await report('Scarf'), await report('Hat')]).toEqual([hat! + 1, hat]); // an answer was lost
  expect(await report('Hat', bassam, undefined, 'another form')).toBe(hat! + 2); // there were two
  // A day that doesn't exist, one to come and no date at all: each is refused, and the answer has
  // no id.
  for (const on of ['30-02-2027', '01-04-2027', 'today']) expect(await report('Ring', bassam, on)).toBeUndefined();
  // A device may have 50 reports. Three stand already, so 47 of these are kept and the others
  // refused.
  for (let i = 0; i < 500; i++) await report(`Shoe ${i}`);
  expect(await report('Hat', priya)).toBeGreaterThan(hat!);
  // Twelve phones send 50 each, just as many as one may.
  for (let i = 0; i < 600; i++) await report(`Shoe ${i}`, beginSession(`phone ${i % 12}`));
  const listed = await call('Al_Sorvel.ACT_GetLostAndFound_REST', {});
  // Untrimmed there would be 654: 3 samples, 50 from `bassam`, 1 from `priya` and 600 from the
  // phones. Room is made at the device with the most reports, oldest first, so the hats and the
  // scarf of `bassam` go before any shoes. The four that remain are the samples and the hat of
  // `priya`.
  expect([
    listed.length,
    listed.filter(({ LostAndFoundDescription: about }: { LostAndFoundDescription: string }) => !about.startsWith('Shoe')).length,
  ]).toEqual([500, 4]);
});
