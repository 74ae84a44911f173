import type { ChosenFile } from '../../runtime/device/files';
import { readBlob } from '../../runtime/device/filesContent';
import { fullAddress } from '../../runtime/server/connection';

interface Service {
  address: string;
  token: string;
  method: string;
}
/** The names under which the service knows a picture. */
interface Names {
  OriginalFileName: string;
  PhysicalFileName: string;
}
const patience = 120_000; // a large photo over a slow line

/** Sends a picture to the upload service and gives what that answers; throws when it can't be reached or understood. */
export async function send({ address: file, name }: ChosenFile, { address, token, method }: Service): Promise<unknown> {
  const form = new FormData();
  form.append('', await readBlob(file), name);
  const headers = { Accept: 'application/json', Authorization: token }; // the form brings its own content type, with its boundary
  const response = await fetch(fullAddress(address), { method, headers, body: form, signal: AbortSignal.timeout(patience) });
  if (!response.ok) throw new Error(`The upload service answered ${response.status}`);
  return response.json();
}

/** Nothing when the service didn't keep the picture. */
export function namesIn([first]: Partial<Names & { Success: boolean }>[]): Names | undefined {
  const { Success, OriginalFileName, PhysicalFileName } = first ?? {};
  return Success === true && OriginalFileName && PhysicalFileName ? { OriginalFileName, PhysicalFileName } : undefined;
}
