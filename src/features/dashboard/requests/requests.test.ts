/*
 * Checks how a state is chosen, which bookings can still be paid and what text the chart gets. The
 * server is replaced by a stub for the whole file, and the screen stack starts again with one root
 * before each test, so its length tells whether a screen was opened.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { DSS_CreateLanguageContext } from '../../../common/language';
import { clock, create } from '../../../runtime';
import { setRootScreens, stack } from '../../../runtime/screens/stack';
import { Dashboard, VoucherData } from '../model';
import { NF_ShowAllRequest, NF_ShowCancelled, NF_showCompleted, NF_ShowInProgress, NF_ShowPaymentPending } from './choosing';
import { GET_chaletVoucherPendingPayment, NF_Dashboard_PieChart_Load } from './lists';

// Gives 30 minutes as the payment limit and null for other calls.
vi.stubGlobal('fetch', async (path: unknown) =>
  Response.json({ value: String(path).endsWith('PaymentTimeSetValue') ? 30 : null, objects: [] }),
);
beforeEach(() => setRootScreens('Main.Landing_Page'));

test.each([
  [NF_ShowAllRequest, 'ShowAll', { TotalRequests: 1 }],
  [NF_ShowInProgress, 'ShowInProgress', { InprogressRequest: 1 }],
  [NF_showCompleted, 'ShowCompleted', { ClosedCount: 1 }],
  [NF_ShowCancelled, 'showCancelled', { CanceledCount: 1 }],
  [NF_ShowPaymentPending, 'ShowPaymentPending', { isNewBookings: true }],
] as const)('%o chooses its state alone and opens it when there is something in it', (show, state, something) => {
  const chosen = (dashboard: Dashboard) =>
    (['ShowAll', 'ShowInProgress', 'ShowCompleted', 'showCancelled', 'ShowPaymentPending'] as const).filter(name => dashboard[name]);

  // Starts with two flags set, so the test fails if an earlier choice is left standing. All counts
  // are 0, so the stack must stay at its one root.
  const empty = create(Dashboard, { ShowAll: true, ShowPaymentPending: true });
  show(empty);
  expect([chosen(empty), stack.length]).toEqual([[state], 1]);

  // The screen on top must hold this very dashboard, now with only the tested state chosen.
  const full = create(Dashboard, something);
  show(full);
  expect([chosen(full), stack.at(-1)?.object]).toEqual([[state], full]);
});

test('a booking can be paid for as long as the city says, the newest first', async () => {
  const now = new Date('2026-05-04T09:00:00');
  // A fixed time keeps the limit exact: the booking made 30 minutes ago sits right on it and
  // stays, and the one made 31 minutes ago falls out.
  clock.now = () => now;
  const dashboard = create(Dashboard, { ShowPaymentPending: true });
  const book = (RefNo: string, minutes?: number, Status = '_New') =>
    create(VoucherData, {
      RefNo,
      Status,
      Date: minutes === undefined ? undefined : new Date(now.getTime() - minutes * 60_000),
      VoucherData_Dashboard: dashboard,
    });
  book('just in time', 30);
  book('too late', 31);
  book('newest', 1);
  book('paid', 1, 'Paid');
  book('undated');

  // The await serves both results, the promise of a list and the plain empty array.
  const listed = async () => (await GET_chaletVoucherPendingPayment(dashboard)).map(({ RefNo }) => RefNo);
  expect(await listed()).toEqual(['newest', 'just in time']);
  // Choosing another state clears ShowPaymentPending, which empties the list although the bookings
  // are unchanged.
  NF_ShowCancelled(dashboard);
  expect(await listed()).toEqual([]);
});

test('the chart has a slice for each state, even when all are empty', () => {
  // The two counts left out stay at 0, and their slices must still appear.
  const dashboard = create(Dashboard, {
    InprogressRequest: 4,
    Pie_InProgressColor: '#e9b44c',
    Pie_CompletedColor: '#2f7671',
    Pie_CancelledColor: '#b71e3d',
  });
  expect(NF_Dashboard_PieChart_Load(DSS_CreateLanguageContext(), dashboard).dataString).toBe(
    '[{"desc": "In-Progress","value": 4,"color": "#e9b44c"}, {"desc": "Completed","value": 0,"color": "#2f7671"}, {"desc": "Cancelled","value": 0,"color": "#b71e3d"}]',
  );
});
