/*
 * Sends one visitor request three times, the last with a corrected address, and checks that all
 * are answered 200 while the outbox gains only two mails.
 */
import { expect, test } from 'vitest';
import { pages } from '../outbox';
import type { Request } from '../serve';
import { beginSession } from '../sessions';
import { actions } from './visitors';

test('a request goes out once, and again when something in it was put right', async () => {
  const session = beginSession('a-visitors-phone');
  const request = { id: 'VS-1', Name: 'Dana Farouk', Email: 'dana@exmple.com', Phone: '971510009081', Comment: 'We are 24 children.' };
  for (const Email of ['dana@exmple.com', 'dana@exmple.com', 'dana@example.com']) {
    expect(actions['Varno_Frame.MF_VisitorForm_CallREST']!({ ...request, Email }, session)).toMatchObject({ Status: 200 });
  }
  const outbox = String(await pages!['/outbox']!({ isLocal: true } as Request));
  // The outbox shows the newest mail first, and \w+ stops at the dot after the domain's name.
  expect(outbox.match(/dana@ex\w+/g)).toEqual(['dana@example', 'dana@exmple']);
});
