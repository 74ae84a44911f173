/*
 * Takes a person from the account entry to sign-in or to their saved details, and from there to an
 * editable request. A session with the Anonymous role goes to sign-in; any other loads the saved
 * account and opens it in a screen for the current language. For editing, the saved record is
 * split into its identity, personal and address children, and their values are copied into three
 * new objects that newRequest joins under one root. The edit screen opens on that root.
 */
import { child, create, message, open, session, withProgress, type Screen } from '../../../runtime';
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { DSS_CreateLanguageContext } from '../../../common/language';
import { Check_AnynmousRole } from '../../../common/model';
import { parseDate } from '../../../common/days';
import { documentOf } from '../details/choices';
import { AddressDetails, IdentityDetails, PersonalDetails } from '../details/model';
import { newRequest } from '../details/newRequest';
import { DSS_CreateGluuLoginContext } from '../signin/entry';
import {
  ACT_GetUserDetailsByID,
  AddressDetails_Saved,
  GetUserRoot,
  IdentityDetails_Saved,
  PersonalDetails_Saved,
  UserD,
  type UserSaved_Details,
} from './model';

/** A guest has no account yet, or signs in to it. */
export const showAccount = () => (session.roles.includes('Anonymous') ? DSS_CreateGluuLoginContext() : ProfileModification());

/** Shows signed-in people their account; guests get nothing. */
export const ProfileModification = () =>
  withProgress(async () => {
    const isEnglish = DSS_CreateLanguageContext().Name === 'English';
    SUB_SetScreenName_Firebase('Profile', 'More_Menu', 'More_Menu');
    // Only an answer of exactly false goes on. True or undefined ends here, with no message.
    if ((await Check_AnynmousRole()) !== false) return;
    const saved = await ACT_GetUserDetailsByID({ GetUserRoot: create(GetUserRoot), UserD: create(UserD) });
    // No result at all is told apart from an answer that came back with IsSuccess 'false': the
    // first asks to try later, the second says there is no data.
    if (!saved) {
      return void message([
        "'Not able to get Profile information currently Please try Later'",
        'لا يمكن الحصول على معلومات الملف الشخصي حاليا يرجى المحاولة مرة أخرى في وقت لاحق',
      ]);
    }
    // IsSuccess is text, so it is compared with 'false'; a plain truth test would take that text
    // for true. Any other value opens the screen.
    if (saved.IsSuccess === 'false') return void message(['No User Data Available', 'لا توجد بيانات لهذا المستخدم.']);
    open(isEnglish ? 'UserManagement.UserSaved_Details_NewEdit' : 'UserManagement.UserSaved_Details_NewEdit_AR', saved, [
      'Edit User Saved Details',
      'Edit User Saved Details',
    ]);
  });

/**
 * The account must have all three children. The ! only satisfies the type checker, and
 * ModifyUserDetails_User takes each child apart at once.
 */
export const partsOf = (saved: UserSaved_Details) => ({
  identity: child(saved, IdentityDetails_Saved)!,
  personal: child(saved, PersonalDetails_Saved)!,
  address: child(saved, AddressDetails_Saved)!,
});

/** Turns the saved account into a request of its own, so that the form never touches what is shown. */
export async function ModifyUserDetails_User(saved: UserSaved_Details, here: Screen) {
  const isEnglish = DSS_CreateLanguageContext().Name === 'English';
  SUB_SetScreenName_Firebase('ModifyUserDetail', 'More_Menu', 'More_Menu');
  const { identity, personal, address } = partsOf(saved);
  const { UserId, IdNumber, IdExpiryDate, IdType, isUAEPass, userID_UaePass } = identity;
  const { FirstName, FatherName, LastName, Gender, DateOfBirth, HomePhone, MobileNo, EmailId, NationalityID } = personal;
  const { Country, TolvarNo, UnitNo, FloorNo, Building, Street, Area, City, POBOX } = address;
  // Gender '0' gives the GenderType 'Male' and any other value 'Female', while Gender itself is
  // copied as it is. The UAE Pass ID is copied only if isUAEPass is set.
  const root = await withProgress(() =>
    newRequest(
      create(IdentityDetails, {
        Resident: true,
        UserType: '3',
        UserId,
        IdNumber,
        ExpiryDate: parseDate(IdExpiryDate),
        IdType,
        IDType_Foriegn: documentOf(IdType),
        IsUAEPass: isUAEPass,
        UserID_UaePass: isUAEPass ? userID_UaePass : undefined,
      }),
      create(PersonalDetails, {
        Resident: true,
        FirstName,
        FatherName,
        LastName,
        GenderType: Gender === '0' ? 'Male' : 'Female',
        Gender,
        DOB: parseDate(DateOfBirth),
        HomePhone,
        MobileNo,
        EmailId,
        NationalityID,
      }),
      create(AddressDetails, {
        Country,
        CountryName: 'United Arab Emirates',
        TolvarNo,
        UnitNo,
        FloorNo,
        Building,
        Street,
        Area,
        City,
        POBOX,
      }),
    ),
  );
  // The old screen stays up while the request is built, then makes way for the edit screen instead
  // of lying beneath it.
  here.close();
  open(isEnglish ? 'UserManagement.RegisterPublicUser_EDIT' : 'UserManagement.RegisterPublicUser_EDIT_AR', root, [
    'Modify User',
    'Modify User',
  ]);
}
