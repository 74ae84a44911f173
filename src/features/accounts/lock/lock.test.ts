import { runInAction } from 'mobx';
import { beforeEach, expect, test } from 'vitest';
import { create, session } from '../../../runtime';
import { biometrics } from '../../../runtime/device/biometrics';
import { settle, stack } from '../../../runtime/screens/stack';
import { PortalUser } from '../model';
import { ACT_Authenticate_HomePage } from './lock';

const phone = { check: async () => true, isSupported: true };
biometrics.isSupported = async () => phone.isSupported;
biometrics.authenticate = () => phone.check();

async function lockOf(user?: Partial<Pick<PortalUser, 'BiometricEnabled' | 'BiometricInitialChecked' | 'IsAnonymous'>>) {
  settle('Main.Landing_Page');
  runInAction(() => (session.user = user && create(PortalUser, user)));
  const { BiometricEnabled, UserAuthenticated } = await ACT_Authenticate_HomePage();
  return [BiometricEnabled, UserAuthenticated, stack.at(-1)!.name === 'NativeMobile.PG_Authentication_Enable'];
}
const none = [false, false, false], offered = [false, false, true], locked = [true, false, false], unlocked = [true, true, false];
const on = { BiometricEnabled: true, BiometricInitialChecked: true };

beforeEach(() => void Object.assign(phone, { check: async () => true, isSupported: true }));

test('the lock belongs to those who switched it on, and is offered once to all others who have signed in', async () => {
  expect(await lockOf()).toEqual(none);
  expect(await lockOf({ IsAnonymous: true })).toEqual(none);
  expect(await lockOf({ BiometricInitialChecked: true })).toEqual(none);
  expect(await lockOf({})).toEqual(offered);
  expect(await lockOf({ BiometricEnabled: true })).toEqual(offered);
  expect(await lockOf(on)).toEqual(unlocked);
});

test('whatever keeps the phone from recognising the person leaves the app locked', async () => {
  phone.check = async () => false;
  expect(await lockOf(on)).toEqual(locked);
  phone.check = () => Promise.reject(new Error('The sensor is broken'));
  expect(await lockOf(on)).toEqual(locked);
  phone.isSupported = false;
  expect(await lockOf(on)).toEqual(locked);
  expect(await lockOf({})).toEqual(none);
});

test('to end the app while leaving it locked opens nothing', async () => {
  localStorage.setItem('leavingLockedApp', 'Y');
  phone.check = async () => false;
  expect(await lockOf({ BiometricInitialChecked: true })).toEqual(locked);
  await lockOf({ IsAnonymous: true }); // the session has ended
  expect(await lockOf({ BiometricInitialChecked: true })).toEqual(none);
});
