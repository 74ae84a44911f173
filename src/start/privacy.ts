import { create, log } from '../runtime';
import { storage } from '../runtime/device/storage';
import { ForcePrivacy } from './model';

export const key = 'UserPrivacyPolicy';

/** Consent is due on a device that holds a text other than "true". */
export async function NF_CheckPP() {
  const kept = await storage.get(key);
  if (kept !== undefined) log.info(`UserPrivacyPolicy ${kept}`);
  return create(ForcePrivacy, { forceprivacy: kept !== undefined && kept !== 'true' });
}
