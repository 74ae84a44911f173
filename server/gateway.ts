import { randomUUID } from 'node:crypto';
import { HttpError } from './serve';

export const gatewayToken = `Bearer ${randomUUID()}`;

/** The gateway before the city's registers reads the headers that the app hands over letter by letter. */
export function passGateway(headers: string | undefined, name: 'Authorization' | 'x-Gateway-APIKey', value: string) {
  if (headers !== `{\n"Content-Type":"application/json",\n"${name}":"${value}"}`) throw new HttpError(401);
}
