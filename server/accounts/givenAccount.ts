/*
 * Builds a root, a request tied to it and three sets of details tied to the request, and gives
 * back the root. Each object names the one above it, so they are made from the top down.
 */
import {
  AddressDetails,
  CreateUserRequest,
  CreateUserRoot,
  IdentityDetails,
  PersonalDetails,
} from '../../src/features/accounts/details/model';
import { create } from '../../src/runtime/objects';

/** What the app sends when somebody registers or changes their profile, for tests. */
export function givenAccount(identity: Partial<IdentityDetails>, personal: Partial<PersonalDetails>) {
  const root = create(CreateUserRoot);
  const request = create(CreateUserRequest, { TermsandConditions: true, CreateUserRequest_CreateUserRoot: root });
  create(IdentityDetails, { ...identity, IdentityDetails_CreateUserRequest: request });
  create(PersonalDetails, { ...personal, PersonalDetails_CreateUserRequest: request });
  // The address stays without values of its own.
  create(AddressDetails, { AddressDetails_CreateUserRequest: request });
  return root;
}
