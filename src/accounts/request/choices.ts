/*
 * Turns choices in the form into the codes that the details carry. ACT_ChangeLocal gives a
 * resident IdType '1' and leaves the other case to OCH_PopulateIdType, which takes the code from
 * documents; documentOf reads the same table backwards.
 */
import { create, stored } from '../../runtime';
import { Nationality, Nationality_Drop, type IdentityDetails, type PersonalDetails } from './model';

// What follows from a choice in the form.

const documents = { Passport: '0', VISA: '2', Registry_Card: '3' } as const;
/**
 * '2' gives 'VISA'; the resident's '1' has no entry and gives undefined.
 */
export const documentOf = (IdType?: string) => (Object.keys(documents) as (keyof typeof documents)[]).find(name => documents[name] === IdType);

export function ACT_ChangeLocal(identity: IdentityDetails) {
  if (!identity.Resident) {
    // Without this a former '1' would stay as long as no foreign document is chosen.
    identity.IdType = '';
    return OCH_PopulateIdType(identity);
  }
  identity.NonResident = false;
  identity.IdType = '1';
}
export function OCH_PopulateIdType(identity: IdentityDetails) {
  const { IDType_Foriegn } = identity;
  if (IDType_Foriegn) identity.IdType = documents[IDType_Foriegn];
}

export const OCH_PopulateGenderCode = (personal: PersonalDetails) => void (personal.Gender = { Male: '0', Female: '1', '': '' }[personal.GenderType ?? '']);

export const Create_NationalityDropDown = () => create(Nationality_Drop);
/** Begins with the nationality that the person has. */
export const Create_NationalityDropDown_Modify = ({ NationalityID }: PersonalDetails) =>
  create(Nationality_Drop, { Nationality_Drop_Nationality: stored(Nationality, ({ Code }) => !!NationalityID && Code === NationalityID)[0] });
export function OCH_Nationality({ Nationality_Drop_Nationality: chosen }: Nationality_Drop, personal: PersonalDetails) {
  // An empty choice leaves the former NationalityID as it is.
  if (chosen) personal.NationalityID = chosen.Code;
}
