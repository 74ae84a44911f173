/*
 * Plays starts of the app through ACT_Authenticate_HomePage and compares the lock state and the
 * screen on top with four expected outcomes. The phone's check is replaced by an object that each
 * test can change, and server calls go to a stubbed fetch or a transport set by the test. The
 * sign-out test depends on the order of its starts, since each one reads what the earlier ones
 * left in storage.
 */
import { runInAction } from 'mobx';
import { beforeEach, expect, test, vi } from 'vitest';
import { create, session, type Role } from '../../../runtime';
import { biometrics } from '../../../runtime/device/biometrics';
import { setTransport } from '../../../runtime/objects/actions';
import { setRootScreens, stack } from '../../../runtime/screens/stack';
import { PortalUser } from '../../../common/model';
import { ACT_Authenticate_HomePage, NF_Disable_Biometrics_SignOut } from './lock';
import { NF_InitialBioCheck_ClosePage } from './settings';

/**
 * The replacements below read this object at each call, so a test changes the phone by setting a
 * property, even between two starts.
 */
const phone = { check: async () => true, isSupported: true };
biometrics.isSupported = async () => phone.isSupported;
biometrics.authenticate = () => phone.check();

/**
 * One start of the app for the given user. The result holds, in this order, whether the lock
 * applies, whether the phone recognised the person, and whether the offer is on top.
 */
async function lockOf(user?: Partial<Pick<PortalUser, 'BiometricEnabled' | 'BiometricInitialChecked' | 'IsAnonymous'>>) {
  setRootScreens('Main.Landing_Page');
  const roles: Role[] = user && !user.IsAnonymous ? ['User'] : ['Anonymous'];
  // A PortalUser is taken as it is and keeps its id, so it can come back as the same person; plain
  // values make a new object, and thus somebody else.
  runInAction(() => Object.assign(session, { roles, user: user instanceof PortalUser ? user : user && create(PortalUser, user) }));
  const { BiometricEnabled, UserAuthenticated } = await ACT_Authenticate_HomePage();
  return [BiometricEnabled, UserAuthenticated, stack.at(-1)!.name === 'NativeMobile.PG_Authentication_Enable'];
}
const none = [false, false, false],
  offered = [false, false, true],
  locked = [true, false, false],
  unlocked = [true, true, false];
const on = { BiometricEnabled: true, BiometricInitialChecked: true };

beforeEach(() => {
  vi.stubGlobal('fetch', async () => Response.json({}));
  Object.assign(phone, { check: async () => true, isSupported: true });
});

test('the lock belongs to those who switched it on, and is offered once to all others who have signed in', async () => {
  expect(await lockOf()).toEqual(none);
  expect(await lockOf({ IsAnonymous: true })).toEqual(none);
  expect(await lockOf({ BiometricInitialChecked: true })).toEqual(none);
  expect(await lockOf({})).toEqual(offered);
  // BiometricInitialChecked is looked at first: without it BiometricEnabled isn't copied to the
  // lock, and the offer comes again.
  expect(await lockOf({ BiometricEnabled: true })).toEqual(offered);
  expect(await lockOf(on)).toEqual(unlocked);
});

test('whatever keeps the phone from recognising the person leaves the app locked', async () => {
  phone.check = async () => false;
  expect(await lockOf(on)).toEqual(locked);
  // A rejected check ends in the catch of NF_Authenticate_App and counts like a plain refusal.
  phone.check = () => Promise.reject(new Error('The sensor is broken'));
  expect(await lockOf(on)).toEqual(locked);
  phone.isSupported = false;
  expect(await lockOf(on)).toEqual(locked);
  // A phone without support gets no offer, as the lock couldn't be opened there.
  expect(await lockOf({})).toEqual(none);
});

test('the lock goes off for whoever has signed out of the locked app and in again, and not a moment sooner', async () => {
  const switched: object[] = [];
  setTransport(async (name, given) => {
    // Breaks the sign-out off midway: the id is already stored as leaving, but the session goes
    // on.
    if (name === 'UserManagement.CHK_IsUAEPAssUser') throw new TypeError('The line has dropped');
    if (name === 'NativeMobile.MF_Change_User_Biometric') switched.push(given);
  });
  phone.check = async () => false;
  const user = create(PortalUser, on);
  expect(await lockOf(user)).toEqual(locked);
  await NF_Disable_Biometrics_SignOut().catch(() => {});
  expect(await lockOf(user)).toEqual(locked); // nobody has been signed out
  // An anonymous start is the proof that the session has ended; it moves the stored id from
  // leaving to left.
  await lockOf({ IsAnonymous: true });
  expect(await lockOf(on)).toEqual(locked); // somebody else
  // The id now matches the one stored as left, so the lock goes off without the phone's check,
  // which still refuses, and the server is told once.
  expect([await lockOf(user), switched]).toEqual([none, [{ BiometricEnabled: false, BiometricInitialChecked: true }]]);
});

test('whoever turns the offer down while the line has dropped can use the app', async () => {
  setTransport(() => Promise.reject(new TypeError('The line has dropped')));
  expect(await lockOf({})).toEqual(offered);
  // The call rejects, but the screen is closed in a finally; the one screen left on the stack is
  // the root.
  await NF_InitialBioCheck_ClosePage(stack.at(-1)!).catch(() => {});
  expect(stack.length).toBe(1);
});
