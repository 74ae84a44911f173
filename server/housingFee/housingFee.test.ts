/*
 * Checks who may file a housing fee request, how repeats are treated, how many numbers a device
 * may look up, and how the film is sent in ranges. Actions are called by their full names with a
 * session. Look-ups are counted by device in a map that outlives a test, so the tests begin
 * sessions of their own.
 */
import { expect, test, vi } from 'vitest';
import * as mobile from '../accounts/mobile';
import { affairsOf } from '../dashboard/affairs';
import type { Request } from '../serve';
import { beginSession, type Session } from '../sessions';
import { actions, pages } from '.';

const call = (name: string, given: object, session: Session) => actions[`Housing_Fee.${name}`]!(given, session) as any;
/**
 * A form that passes; the tests change single fields of it.
 */
const asked = {
  RequestID: 'first',
  AccountNumber: '2013004471',
  PropertyID: '2',
  areaID: '326',
  ContactFullName: 'Priya Nair',
  ContactMobileNumber: '971510003105',
};

test('a request is for a proved number and a real account; another one about the same account is refused', () => {
  const proved = vi.spyOn(mobile, 'hasProved').mockReturnValue(false);
  const [session, other] = [beginSession('a phone of a tenant'), beginSession('a phone of a neighbour')];
  const send = (more: object, by = session) => call('HF_FinalSubmit', { ...asked, ...more }, by);
  // The form is otherwise sound: the same one goes through as soon as hasProved says true.
  expect(() => send({})).toThrow();
  proved.mockReturnValue(true);
  for (const wrong of [{ AccountNumber: '2013009999' }, { EjariNumber: '1' }, { PropertyID: '9' }, { areaID: undefined }])
    expect(() => send(wrong), JSON.stringify(wrong)).toThrow();
  const { Status, ReferenceNumber } = send({});
  expect([Status, send({}).ReferenceNumber]).toEqual(['Success', ReferenceNumber]); // its answer got lost
  expect(send({ AccountNumber: '2013005582' }).ReferenceNumber).toBe(ReferenceNumber); // and was corrected since
  // Moves the form back to the first account. Without this the account would be free again, and
  // the second form below would be accepted.
  send({});
  expect(send({ RequestID: 'second' }).Message).toContain(ReferenceNumber);
  expect(send({}, other).Status).toBe('Success'); // nobody keeps another person from asking
  // Four successful submissions of one form leave a single request.
  expect(affairsOf(session).requests).toHaveLength(1);
});

test('who tries one account number after another has to wait', () => {
  const session = beginSession('a phone that is curious');
  // None of these accounts exists, yet they count: ten different numbers use up the allowance.
  for (let tries = 0; tries < 10; tries++) call('GET_HF_Details', { AccountNumber: `201300900${tries}` }, session);
  // The eleventh number is refused although its account is real.
  expect(() => call('GET_HF_Details', { AccountNumber: '2013004471' }, session)).toThrow();
  // A number already counted may be asked for again, and the answer is merely empty.
  expect(call('GET_HF_Details', { AccountNumber: '2013009000' }, session)).toBe(undefined);
  expect(call('GET_HF_Details', { AccountNumber: '2013004471' }, beginSession('another phone of a tenant')).BilledAmount.toFixed(2)).toBe(
    '300.00',
  );
});

test('the film comes whole or in parts', async () => {
  const ask = async (range?: string) =>
    (await pages!['/assets/video/howtoapply.mp4']!({ headers: { range } } as unknown as Request)) as any;
  const { body } = await ask();
  // Both ends of a range are included, so 0-1 is two bytes. An end beyond the film is cut back to
  // its last byte.
  for (const [range, length] of [
    ['bytes=0-1', 2],
    ['bytes=100-', body.length - 100],
    [`bytes=10-${body.length * 2}`, body.length - 10],
  ] as const)
    expect(await ask(range)).toMatchObject({ status: 206, body: { length } });
  // The last byte has the number length - 1, so this range begins after the end and the whole film
  // comes instead.
  expect((await ask(`bytes=${body.length}-`)).body).toHaveLength(body.length);
});
