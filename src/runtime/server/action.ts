import { tick } from '../clock';
import { callBy } from '../objects/actions';
import type { Packet } from '../objects/packet';
import { isTyping } from '../screens/field';
import { post, Refused, sessionForgotten, tokenNow } from './connection';
import { loadModels } from './models';
import { otherSide, replace, within } from './conversation';
import { SessionEnded } from '../flow';

callBy((name, given) => exchange(`/call/${name}`, given));

/** Asks the server; when it has forgotten the session, the same person's call goes on in the next one. */
export const exchange = (path: string, value: unknown, store = false): Promise<unknown> =>
  within(async () => {
    const [peer, token] = [otherSide(), tokenNow()];
    try {
      return await send(path, value, store);
    } catch (error) {
      if (!(error instanceof Refused && error.status === sessionForgotten)) throw error;
    }
    await replace(token);
    if (peer !== otherSide()) throw new SessionEnded();
    return send(path, value, store);
  });

/** Sends a value with its objects and merges what comes back. */
async function send(path: string, value: unknown, store: boolean) {
  const peer = otherSide();
  const packet = peer.pack(value);
  const asked = tick();
  try {
    const answer: Packet = await post(path, packet);
    await loadModels(answer.objects.map(([, type]) => type));
    if (peer !== otherSide()) throw new SessionEnded();
    return peer.unpack(answer, { asked, store, isTyping });
  } catch (error) {
    peer.forget(packet);
    throw error;
  }
}
