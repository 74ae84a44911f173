/*
 * Declares the saved account as the server delivers it, along with the call that fetches it.
 * UserSaved_Details is the centre; identity, personal details and address are separate objects
 * that each point back to it. Most values are text, dates and codes included, so the profile has
 * to translate them for display.
 */
import { domain, flag, one, serverAction, text } from '../../../runtime/objects';

/** A person's saved account. */
export class UserSaved_Details extends domain('UserManagement.UserSaved_Details') {
  /** 'false' when the server holds nothing. */
  IsSuccess = text;
  /**
   * Opens the question about deletion on the profile while it is true.
   */
  isDelete = flag;
}

export class IdentityDetails_Saved extends domain('UserManagement.IdentityDetails_Saved') {
  UserId = text;
  IdNumber = text;
  IdExpiryDate = text;
  /**
   * A code: documentOf turns it into the kind of document.
   */
  IdType = text;
  isUAEPass = flag;
  userID_UaePass = text;
  IdentityDetails_Saved_UserSaved_Details = one(() => UserSaved_Details);
}

export class PersonalDetails_Saved extends domain('UserManagement.PersonalDetails_Saved') {
  FirstName = text;
  FatherName = text;
  LastName = text;
  /**
   * '0' is shown as male.
   */
  Gender = text;
  DateOfBirth = text;
  HomePhone = text;
  MobileNo = text;
  EmailId = text;
  /**
   * Matches the Code of an entry in the list of nationalities, not its name.
   */
  NationalityID = text;
  PersonalDetails_Saved_UserSaved_Details = one(() => UserSaved_Details);
}

export class AddressDetails_Saved extends domain('UserManagement.AddressDetails_Saved') {
  Country = text;
  TolvarNo = text;
  UnitNo = text;
  FloorNo = text;
  Building = text;
  Street = text;
  Area = text;
  City = text;
  POBOX = text;
  AddressDetails_Saved_UserSaved_Details = one(() => UserSaved_Details);
}

/** The question for an account; the server knows whose it is. */
export class GetUserRoot extends domain('UserManagement.GetUserRoot') {}
export class UserD extends domain('UserManagement.UserD') {}
export const ACT_GetUserDetailsByID = serverAction(
  'UserManagement.ACT_GetUserDetailsByID',
  { GetUserRoot: one(() => GetUserRoot), UserD: one(() => UserD) },
  one(() => UserSaved_Details),
);
