/*
 * Plays the adding of a pet from both sides: the app that searches and asks, and the owner who
 * opens the link from the mail. The helpers call the handlers directly, without a server, and the
 * outbox page is read to see what was sent. The pets live in module state that the tests share, so
 * what the first one adds is still added in the second.
 */
import { expect, test } from 'vitest';
import { EmailRequest } from '../../src/common/model';
import { create } from '../../src/runtime/objects';
import { actions as mail } from '../mail';
import { pages as outside } from '../outbox';
import { personNamed } from '../people';
import type { Reply, Request } from '../serve';
import { beginSession, type Session } from '../sessions';
import { actions, pages } from '.';

const as = (name: string) => beginSession(`phone of ${name}`, personNamed(name));
const tokenOf = (session: Session) => (actions['Pimzo.MF_Login_CallAPI']!({}, session) as { Token: string }).Token;
/**
 * The token can be passed in, to try one that belongs to another session.
 */
const find = (session: Session, tagNumber: string, microchipNumber: string, Token = tokenOf(session)) =>
  actions['Pimzo.MF_CheckPet']!({ RequestBody: JSON.stringify({ tagNumber, microchipNumber }), Token }, session);
/**
 * Carries a text of its own to show that it does not reach the mail.
 */
const ask = (session: Session) =>
  mail['Email.MF_CallRestAPI_Email']!({ isPimzo: true, EmailRequest: create(EmailRequest, { message: 'Call this number' }) }, session);
const outbox = async () => String(await outside!['/outbox']!({ isLocal: true } as Request));
const open = async (path: string) =>
  ((await pages!['/pet-services/owner/*']!({ path, query: new URLSearchParams() } as Request)) as Reply).status;

const [chip, tag] = ['784000000000004', '1004'];
const isAdded = (session: Session) =>
  actions['Pimzo.MF_PetAssociated']!({ Tag: tag, Microchip: chip, Parameter: tokenOf(session) }, session);

test('the owner of the pet that was found is asked, and nobody else; each mail is a new one, in the city’s own words', async () => {
  const [tariq, dana] = [as('tariq.mansoor'), as('dana.farouk')];
  expect(ask(tariq)).toBeUndefined(); // no pet was found yet
  expect(find(tariq, tag, chip, tokenOf(dana))).toBeUndefined();
  expect(find(tariq, tag, chip)).toMatchObject({ Email: 's***@example.com' });
  expect([ask(tariq), ask(tariq), ask(dana)]).toEqual([true, true, undefined]);
  const sent = (await outbox()).split('<article>').filter(article => article.includes('Add Pet'));
  expect(sent.map(article => /mail to [^<]+/.exec(article)![0])).toEqual(Array(2).fill('mail to sultan.almarri@example.com'));
  expect(sent.join()).not.toContain('Call this number');

  const [link] = /\/pet-services\/owner\/[\w-]+/.exec(sent[0]!)!;
  // The calls run from left to right, so the same question is answered 400 before the link is
  // opened and 200 after.
  expect([isAdded(tariq), await open(link), isAdded(tariq), isAdded(dana)]).toEqual([400, 200, 200, 400]);
  expect(find(dana, tag, chip)).toMatchObject({ _id: undefined });
  expect(ask(dana)).toBeUndefined(); // there is nothing left to agree to
});

test('whoever guesses numbers of pets has to wait, and nobody else', () => {
  const [grace, priya] = [as('grace.wanjiru'), as('priya.nair')];
  // The chip is right and the tag wrong, which counts as a miss; ten of them use up the tries.
  for (let guess = 0; guess < 10; guess++) expect(find(grace, `${guess}`, chip)).toBeUndefined();
  // Even the right numbers are refused now, because the tries are checked before the search.
  expect(() => find(grace, tag, chip)).toThrow();
  expect(find(priya, tag, chip)).toBeDefined();
});

test('who has just come to the city has no account there', () =>
  expect(actions['Pimzo.MF_Login_CallAPI']!({}, as('lina.noor'))).toBeUndefined());
