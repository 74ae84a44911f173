import { clock, create, log, setting, synchronise, withProgress } from '../runtime';
import { storage } from '../runtime/device/storage';
import { internals } from '../runtime/objects/types';
import { whenReleased } from '../runtime/screens/press';
import { AppSyncStatus, MF_SyncEntities } from './model';

const key = () => setting('CommonModule.Const_AppSyncKey') || 'AppSyncStatus';
const pause = (time: number) => new Promise(done => setTimeout(done, time));

/** The record of this start: it carries how the last synchronisation ended. */
export async function NF_CreateCustomSync(): Promise<AppSyncStatus> {
  const status = create(AppSyncStatus, { currentSyncDate: clock.now(), LastSyncDate: new Date(2000, 0, 1) });
  try {
    const kept = JSON.parse((await storage.get(key()))!);
    await storage.remove(key());
    if (kept.LastSyncStatus === true) Object.assign(status, { LastSyncStatus: true, LastSyncDate: new Date(kept.LastSyncDate) });
  } catch {
    // Nothing was kept, or nothing that can be read: the record stays as it is.
  }
  return status;
}

const patience = 10_000;

/** Brings the device's data in step with the server and never fails its caller. The person waits for it, but not for a slow server. */
export async function NF_CustomSync(CurrentAppSyncStatus: AppSyncStatus) {
  const synchronised = synchroniseInSteps(CurrentAppSyncStatus);
  await whenReleased(); // the overlay comes unasked: it would swallow a tap that has just begun
  await withProgress(() => Promise.race([synchronised, pause(patience)]));
  return synchronised;
}
async function synchroniseInSteps(status: AppSyncStatus) {
  status.CurrentValue = 3;
  log.info(`Sync Start ${outcome(status)} `);
  try {
    await synchronise();
    status.CurrentValue = 5;
  } catch {
    // The next start tries again.
  }
  status.CurrentValue = 6;
  await pause(250);
  status.CurrentValue = 7;
  await pause(500);
  status.CurrentValue = 8;
  try {
    await MF_SyncEntities({ AppSyncStatus: status });
    status.LastSyncStatus = true;
    status.LastSyncDate = status.currentSyncDate;
  } catch {
    status.LastSyncStatus = false;
  }
  status.CurrentValue = 9;
  log.info(`Sync Stop ${outcome(status)} `);
  await keep(status);
  status.CurrentValue = status.MaximumValue;
  return status;
}
const outcome = ({ LastSyncStatus, LastSyncDate }: AppSyncStatus) => `${LastSyncStatus} ${LastSyncDate}`;

async function keep(status: AppSyncStatus) {
  const { MinimumValue, CurrentValue, MaximumValue, currentSyncDate, LastSyncDate, LastSyncStatus } = status;
  const record = { guid: status[internals].id, MinimumValue, CurrentValue, MaximumValue, currentSyncDate, LastSyncDate, LastSyncStatus };
  await storage.set(key(), JSON.stringify(record));
}

/** Before every sign-in and sign-out: a new user begins from the defaults. */
export const NF_ClearStorage_BeforeSignIn = () => storage.remove(key());
