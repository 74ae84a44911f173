import { fullAddress } from './connection';

/** The JSON answer of a service outside; none in time is a failure, but an error status isn't. */
export const jsonAt = async (address: string, patience = 30_000): Promise<any> =>
  (await fetch(fullAddress(address), { signal: AbortSignal.timeout(patience) })).json();
