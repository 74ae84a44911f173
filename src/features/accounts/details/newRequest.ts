import { child, create } from '../../../runtime';
import {
  AddressDetails,
  CompanyDetails,
  CreatePublicUserRequest,
  CreateUserRequest,
  CreateUserRoot,
  Disability,
  IdentityDetails,
  PersonalDetails,
  ServicesRoles,
} from './model';

export const identityOf = (request: CreateUserRequest) => child(request, IdentityDetails)!;
export const personOf = (request: CreateUserRequest) => child(request, PersonalDetails)!;

/** The city's own name stands where a company's would. */
const CompanyName = 'City Administration';

/** The request that a form fills in, its first step shown. None of it is committed: what a person types here never stays on the device. */
export async function newRequest(identity: IdentityDetails, personal: PersonalDetails, address: AddressDetails) {
  const root = create(CreateUserRoot);
  await CreatePublicUserRequest({
    CreateUserRoot: root,
    NewCreateUserRequest: create(CreateUserRequest, { IsIdentityDetails: true }),
    IdentityDetails: identity,
    CompanyDetails: create(CompanyDetails, { CompanyNameEN: CompanyName, CompanyNameAR: CompanyName, TradeLicense: '12334556' }),
    PersonalDetails: personal,
    AddressDetails: address,
    Disability: create(Disability),
    ServicesRoles: create(ServicesRoles),
  });
  return root;
}
