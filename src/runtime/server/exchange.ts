import { tick } from '../clock';
import { setTransport } from '../objects/actions';
import type { Packet } from '../objects/packet';
import { isTyping } from '../screens/field';
import { post, ResponseError, tokenNow } from './connection';
import { loadModels } from './models';
import { otherSide, replaceSession, withinSession } from './sessionChange';
import { objectMissing, sessionForgotten } from './statuses';
import { SessionEnded } from '../flow';

setTransport((name, given) => exchange(`/call/${name}`, given));

/** Asks the server; when it has forgotten the session, the same person's call goes on in the next one. What it has given back comes whole. */
export const exchange = (path: string, value: unknown, store = false): Promise<unknown> =>
  withinSession(async () => {
    const [peer, token] = [otherSide(), tokenNow()];
    try {
      return await send(path, value, store);
    } catch (error) {
      const status = error instanceof ResponseError && error.status;
      if (status === objectMissing) peer.forgetAll();
      else if (status === sessionForgotten) await replaceSession(token);
      else throw error;
    }
    if (peer !== otherSide()) throw new SessionEnded();
    return send(path, value, store);
  });

/** Sends a value with its objects and merges what comes back. */
async function send(path: string, value: unknown, store: boolean) {
  const [peer, token] = [otherSide(), tokenNow()];
  const packet = peer.pack(value);
  const asked = tick();
  try {
    const answer: Packet = await post(path, packet);
    await loadModels(answer.objects.map(([, type]) => type));
    if (peer !== otherSide()) throw new SessionEnded();
    const brought = peer.unpack(answer, { asked, store, isTyping });
    if (token !== tokenNow()) peer.beginAnew(); // the next session hasn't got what this one has brought
    return brought;
  } catch (error) {
    peer.markAnswerLost();
    throw error;
  }
}
