import { clock } from '../../src/runtime/clock';
import * as model from '../../src/features/parks/school/model';
import { answers } from '../serve';
import { belongings } from '../sessions';

/** What schools have asked for. */
const asked = belongings<{ at: Date; message: string }[]>(() => []);
const most = 100;

export const actions = answers(model, {
  SaveRequestRPP({ EmailRequest: mail }, session) {
    const kept = asked(session);
    kept.push({ at: clock.now(), message: mail?.message ?? '' });
    kept.splice(0, kept.length - most);
  },
});
