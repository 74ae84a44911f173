/*
 * Tests that a changed profile cannot take over what the digital identity finds others by, and
 * that a right registration code can be sent again. Importing the residents fills the list of
 * people that personNamed searches.
 */
import { expect, test, vi } from 'vitest';
import * as outbox from '../outbox';
import { personNamed } from '../people';
import { beginSession } from '../sessions';
import { givenAccount } from './givenAccount';
import './residents';
import { actions } from './registration';

// Both people have no password, so their accounts are marked isUAEPass; takenIn is asked only for
// such accounts and finds only such holders.
test('a profile takes nothing by which the digital identity finds somebody else', async () => {
  const person = personNamed('noura.albahri')!;
  const session = beginSession('phone of noura', person);
  const [own, other] = [person, personNamed('sultan.almarri')!].map(({ account }) => ({ ...account!.identity, ...account!.personal }));
  const change = async (to: object) => {
    const { UserId, IdNumber, IdType, IdExpiryDate, MobileNo, EmailId, DateOfBirth } = { ...own, ...to };
    const root = givenAccount({ UserId, IdNumber, IdType, IdExpiryDate }, { MobileNo, EmailId, DateOfBirth });
    return actions['UserManagement.Submit_PublicUserRequest_Modify']!({ CreateUserRoot: root }, session);
  };
  for (const at of ['MobileNo', 'EmailId'] as const) expect(await change({ [at]: other![at] })).toMatchObject({ Taken: at });
  // A different card is an error, not a Taken answer: the app never sends one.
  await expect(change({ IdNumber: other!.IdNumber })).rejects.toThrow();
  // No resident has this number, so the change goes through.
  expect(await change({ MobileNo: '971510006207' })).toMatchObject({ IsSuccess: 'true' });
});

test('whoever never heard that their code was right types it again', () => {
  const session = beginSession('a phone in a tunnel');
  const sent = vi.spyOn(outbox, 'send').mockReturnValue(undefined);
  const MobileNumber = '971510006311';
  actions['UserManagement.SendOtP_Verify']!({ MobileNumber, Email: 'noor@mail.example' }, session);
  // The SMS goes out before the mail, so the first call holds the texted code.
  const EnteredOTP = /\d{6}/.exec(sent.mock.calls[0]![0].text[0]!)![0];
  const verify = (typed: string) => actions['UserManagement.VerifyOTP_User']!({ EnteredOTP: typed, MobileNumber }, session);
  expect([verify('wrong'), verify(EnteredOTP), verify(EnteredOTP)]).toEqual([false, true, true]);
});
