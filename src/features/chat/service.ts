import { withTimeout, ResponseError, fullAddress } from '../../runtime/server/connection';

const patience = 15_000;

interface Asked extends RequestInit {
  /** In milliseconds, for what may take longer. */
  patience?: number;
}
/** Asks one of the chat's services. A failure names the request alone: an address here holds names, numbers or keys. */
export const ask = (name: string, address: string, { patience: time = patience, ...request }: Asked = {}): Promise<any> =>
  withTimeout(async signal => {
    const response = await fetch(fullAddress(address), { ...request, signal });
    if (!response.ok) throw new ResponseError(name, response.status);
    return JSON.parse((await response.text()) || '{}');
  }, time);

export const sending = (content: object, headers = {}): RequestInit => ({
  method: 'POST',
  headers: { 'content-type': 'application/json', ...headers },
  body: JSON.stringify(content),
});
