import app from '../../../app.json';
import { brand, model, newId } from './hardware';
import { phoneOS } from './platform';
import { secrets } from './secrets';

export interface DeviceInformation {
  /** Keys everything that a guest owns on the server. */
  UniqueId: string;
  Brand: string;
  BaseOS: string;
  /** The hardware model identifier. */
  DeviceId: string;
  Version: string;
  ReadableVersion: string;
}

export async function deviceInformation(): Promise<DeviceInformation> {
  const { id } = await deviceIdentity();
  const { version, extra } = app.expo;
  return {
    UniqueId: id,
    Brand: phoneOS === 'ios' ? 'Apple' : (brand ?? 'Android'),
    BaseOS: phoneOS,
    DeviceId: model ?? 'Browser',
    Version: version,
    ReadableVersion: `${version}.${extra.build}`,
  };
}

interface Identity {
  id: string;
  key: string;
}
let identity: Promise<Identity> | undefined;
/** The device's id, and the key with which it proves that the id is its own. */
export const deviceIdentity = () => (identity ??= keptOrNew());

async function keptOrNew(): Promise<Identity> {
  const made = { id: newId(), key: newId() };
  try {
    const [id, key] = [await secrets.read('device'), await secrets.read('deviceKey')];
    if (id && key) return { id, key };
  } catch {
    return made; // for this time alone: the phone may find its own again at the next start
  }
  await secrets.set('device', made.id);
  await secrets.set('deviceKey', made.key);
  return made;
}
