/*
 * Turns choices made in the form into the codes that the request carries, and finds the choice
 * again from a stored code. The handlers change the given object in place and are meant to run on
 * each change, since the code doesn't follow the choice by itself.
 */
import { create, say } from '../../../runtime';
import { MF_GetNationalities, Nationality_Drop, type IdentityDetails, type Nationality, type PersonalDetails } from './model';

// What follows from a choice in the form.

const documents = { Passport: '0', VISA: '2', Registry_Card: '3' } as const;
/**
 * The reverse lookup: '2' gives 'VISA', while '1', the identity card, gives undefined because it
 * is no foreign document.
 */
export const documentOf = (IdType?: string) =>
  (Object.keys(documents) as (keyof typeof documents)[]).find(name => documents[name] === IdType);

export function ACT_ChangeLocal(identity: IdentityDetails) {
  if (!identity.Resident) {
    // Cleared first, so that a resident's '1' doesn't linger when no foreign document has been
    // chosen; with VISA chosen it becomes '2' at once.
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

/**
 * No choice counts as '' and clears the code, so an earlier '0' or '1' can't remain.
 */
export const OCH_PopulateGenderCode = (personal: PersonalDetails) =>
  void (personal.Gender = { Male: '0', Female: '1', '': '' }[personal.GenderType ?? '']);

export const nationalityOf = ({ Name, NameArabic }: Nationality) => say([Name, NameArabic]) ?? '';

/** In the order in which people look them up. */
export const NF_GetNationalities = async () =>
  ((await MF_GetNationalities()) ?? []).sort((a, b) => nationalityOf(a).localeCompare(nationalityOf(b), say(['en', 'ar'])));

export const Create_NationalityDropDown = () => create(Nationality_Drop);
/** Begins with the nationality that the person has. */
export async function Create_NationalityDropDown_Modify({ NationalityID }: PersonalDetails) {
  const theirs = NationalityID && (await NF_GetNationalities()).find(({ Code }) => Code === NationalityID);
  return create(Nationality_Drop, { Nationality_Drop_Nationality: theirs || undefined });
}
/**
 * Without a choice the code that the person already has is kept.
 */
export function OCH_Nationality({ Nationality_Drop_Nationality: chosen }: Nationality_Drop, personal: PersonalDetails) {
  if (chosen) personal.NationalityID = chosen.Code;
}
