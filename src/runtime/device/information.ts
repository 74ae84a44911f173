import app from '../../../app.json';
import { brand, model, newId } from './hardware';
import { phone } from './platform';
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
    Brand: phone === 'ios' ? 'Apple' : (brand ?? 'Android'),
    BaseOS: phone,
    DeviceId: model ?? 'Browser',
    Version: version,
    ReadableVersion: `${version}.${extra.build}`,
  };
}

/** The device's id, and the key with which it proves that the id is its own. */
export function deviceIdentity(): Promise<{ id: string; key: string }> {
  return (identity ??= (async () => ({ id: await keptOrNew('device'), key: await keptOrNew('deviceKey') }))());
}
let identity: Promise<{ id: string; key: string }> | undefined;

async function keptOrNew(name: string) {
  const kept = await secrets.get(name);
  if (kept) return kept;
  const made = newId();
  await secrets.set(name, made);
  return made;
}
