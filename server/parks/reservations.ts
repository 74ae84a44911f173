/*
 * Keeps the messages that schools send, by session and with their time.
 */
import { clock } from '../../src/runtime/clock';
import * as model from '../../src/features/parks/school/model';
import { answers, HttpError } from '../serve';
import { belongings } from '../sessions';
import { areWithin } from '../writing';

/** What schools have asked for. */
const asked = belongings<{ at: Date; message: string }[]>(() => []);
const most = 100;

export const actions = answers(model, {
  SaveRequestRPP({ EmailRequest: { message = '' } = {} }, session) {
    if (!areWithin(2000, message)) throw new HttpError(400);
    const kept = asked(session);
    kept.push({ at: clock.now(), message });
    // Drops the oldest beyond 100: with 101 kept, one goes. Below that the count is negative and
    // splice removes nothing.
    kept.splice(0, kept.length - most);
  },
});
