import { log, message, open, reportError, session, setting, signIn } from '../runtime';
import { deviceInformation } from '../runtime/device/information';
import { registerLinks } from '../runtime/device/links';
import { storage } from '../runtime/device/storage';
import { watchPresses } from '../runtime/screens/press';
import { whenModalsClosed } from '../runtime/screens/stack';
import { SUB_SetScreenName_Firebase } from '../common/analytics';
import { Act_IsAnonymus, type AppSyncStatus } from '../common/model';
import { NF_ClearStorage_BeforeSignIn, NF_CustomSync } from '../common/synchronisation';
import { Nav_SmartInstallmentSystem } from '../features/hub/cardHub';
import { ShowFromDeepLink } from './links';
import { Router_Mobile, SUB_CreateAnonUser } from './model';

let end: () => void;
/** Settled when the first start-up is over: what can wait leaves the line to it. */
export const startedUp = new Promise<void>(done => void (end = done));

/** Runs at every start: settles who the device's user is, synchronises, and goes on where the person was heading. */
export async function RegisterDeepLink(CurrentAppSyncStatus: AppSyncStatus) {
  watchPresses();
  const { no } = session;
  const hasEnded = () => no !== session.no; // the next session starts up by itself
  const device = await deviceInformation().catch(() => undefined);
  if (!device) return;
  if (!(await storage.has('firstLoadOver'))) {
    await storage.set('firstLoadOver', 'Y');
    open('Main.Walkthrough_HomeScreen'); // at once: later it would come over what somebody has begun
  }
  await signInGuest().catch(reportError); // everything else goes on
  if (hasEnded()) return;

  if (await storage.has('chatbot')) await (await import('../features/chat/chat')).forgetOldTalk();
  const [hasLinks] = await Promise.all([openLinks(), NF_CustomSync(CurrentAppSyncStatus)]);
  end();
  if (!hasLinks || hasEnded()) return; // a link may have signed somebody in
  SUB_SetScreenName_Firebase('Home_Page', 'Home', 'Home');

  if ((await Act_IsAnonymus()) !== false) return;
  const route = (await Router_Mobile({ uniqueID: device.UniqueId })) ?? '';
  await whenModalsClosed();
  if (Object.hasOwn(routes, route)) await routes[route]!();
}

/** Whoever comes with a link is there at once: it doesn't wait until all is synchronised. */
async function openLinks() {
  try {
    await registerLinks(ShowFromDeepLink);
    return true;
  } catch (error) {
    log.info(String(error));
    await message(['Failed to Register Link Data.\n\n', 'تعذر تسجيل بيانات الرابط.'], 'error');
    return false;
  }
}

/** A session without a user is a guest's. The guest is made when the app starts or, where that has failed, when it comes back to home. */
export async function signInGuest() {
  if (session.user) return;
  log.info('User is Empty\nCreating Anonymous User and Re-Triggering the Session ');
  const { UniqueId: DeviceId } = await deviceInformation();
  const name = await SUB_CreateAnonUser({ DeviceId });
  await NF_ClearStorage_BeforeSignIn();
  await signIn(name, setting('NativeMobile.ANONYMOUS_PASSWORD'));
}

/** Where a feature was heading before it sent the person to sign in. */
const routes: Record<string, () => unknown> = {
  AddPet: () => open('Pimzo.AddPet_Page'),
  AdoptPet: async () => (await import('../features/pets/pets')).ShowPimzo(),
  Tolvar_Fav: async () => (await import('../features/addresses/favourites')).openFavourites(),
  Dovrela: async () => (await import('../features/housing/housing')).Nav_Dovrela_Home(),
  PlayGround: async () => (await import('../features/parks/playground/booking')).CreateWebView(),
  SmartInstallmentSystem: Nav_SmartInstallmentSystem,
};
