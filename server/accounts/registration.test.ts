import { expect, test } from 'vitest';
import {
  AddressDetails,
  CreateUserRequest,
  CreateUserRoot,
  IdentityDetails,
  PersonalDetails,
} from '../../src/features/accounts/details/model';
import { create } from '../../src/runtime/objects';
import { personNamed } from '../people';
import { beginSession } from '../sessions';
import './residents';
import { actions } from './registration';

test('a profile takes nothing by which the digital identity finds somebody else', async () => {
  const person = personNamed('noura.albahri')!;
  const session = beginSession('phone of noura', person);
  const [own, other] = [person, personNamed('sultan.almarri')!].map(({ account }) => ({ ...account!.identity, ...account!.personal }));
  const change = async (to: object) => {
    const [root, given] = [create(CreateUserRoot), { ...own, ...to }];
    const { UserId, IdNumber, IdType, IdExpiryDate, MobileNo, EmailId, DateOfBirth } = given;
    const request = create(CreateUserRequest, { CreateUserRequest_CreateUserRoot: root });
    create(IdentityDetails, { UserId, IdNumber, IdType, IdExpiryDate, IdentityDetails_CreateUserRequest: request });
    create(PersonalDetails, { MobileNo, EmailId, DateOfBirth, PersonalDetails_CreateUserRequest: request });
    create(AddressDetails, { AddressDetails_CreateUserRequest: request });
    return actions['UserManagement.Submit_PublicUserRequest_Modify']!({ CreateUserRoot: root }, session);
  };
  for (const at of ['MobileNo', 'EmailId'] as const) expect(await change({ [at]: other![at] })).toMatchObject({ Taken: at });
  await expect(change({ IdNumber: other!.IdNumber })).rejects.toThrow();
  expect(await change({ MobileNo: '971510006207' })).toMatchObject({ IsSuccess: 'true' });
});
