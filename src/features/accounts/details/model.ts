import { choice, day, domain, flag, one, secret, serverAction, some, text } from '../../../runtime/objects';

export const ForeignDocument = {
  Passport: ['Passport', 'جواز السفر'],
  VISA: ['Visa', 'تأشيرة'],
  Registry_Card: ['Registry card', 'بطاقة القيد'],
} as const;
export const GenderType = { Male: ['Male', 'ذكر'], Female: ['Female', 'أنثى'] } as const;

/** The root of one registration, or of one change to an account. */
export class CreateUserRoot extends domain('UserManagement.CreateUserRoot') {}

/** The request being filled in: exactly one of its three steps is shown. */
export class CreateUserRequest extends domain('UserManagement.CreateUserRequest') {
  IsIdentityDetails = flag;
  IsPersonDetails = flag;
  IsAddressDetails = flag;
  TermsandConditions = flag;
  CreateUserRequest_CreateUserRoot = one(() => CreateUserRoot);
}

export class IdentityDetails extends domain('UserManagement.IdentityDetails') {
  Resident = flag;
  NonResident = flag;
  UserType = text;
  EmiratesID1 = text;
  /** The 12 digits that a person types after 784. */
  EmiratesIDBlock2 = text;
  EmiratesID2 = text;
  EmiratesID3 = text;
  EmiratesID4 = text;
  IdNumber = text;
  IDType_Foriegn = choice(ForeignDocument);
  /** '0' passport, '1' identity card, '2' visa, '3' registry card. */
  IdType = text;
  ExpiryDate = day;
  IdExpiryDate = text;
  UserId = text;
  Password = secret(text);
  confirmPassword = secret(text);
  HasValidationError = flag;
  IsUAEPass = flag;
  UserID_UaePass = text;
  IdentityDetails_CreateUserRequest = one(() => CreateUserRequest);
}

export class PersonalDetails extends domain('UserManagement.PersonalDetails') {
  Resident = flag;
  FirstName = text;
  FatherName = text;
  LastName = text;
  GenderType = choice(GenderType);
  /** '0' male, '1' female. */
  Gender = text;
  DOB = day;
  DateOfBirth = text;
  HomePhone = text;
  MobileNo = text;
  EmailId = text;
  NationalityID = text;
  OTP = secret(text);
  EnteredOTP = secret(text);
  Mobile_EmailVerified = flag;
  PersonalDetails_CreateUserRequest = one(() => CreateUserRequest);
}

export class AddressDetails extends domain('UserManagement.AddressDetails') {
  Country = text;
  CountryName = text;
  TolvarNo = text;
  UnitNo = text;
  FloorNo = text;
  Building = text;
  Street = text;
  Area = text;
  City = text;
  POBOX = text;
  AddressDetails_CreateUserRequest = one(() => CreateUserRequest);
}

export class CompanyDetails extends domain('UserManagement.CompanyDetails') {
  CompanyNameEN = text;
  CompanyNameAR = text;
  TradeLicense = text;
  CompanyDetails_CreateUserRequest = one(() => CreateUserRequest);
}
export class Disability extends domain('UserManagement.Disability') {
  Disability_CreateUserRequest = one(() => CreateUserRequest);
}
export class ServicesRoles extends domain('UserManagement.ServicesRoles') {
  ServicesRoles_CreateUserRequest = one(() => CreateUserRequest);
}

/** Links the objects that it gets. */
export const CreatePublicUserRequest = serverAction(
  'UserManagement.CreatePublicUserRequest',
  {
    CreateUserRoot: one(() => CreateUserRoot),
    NewCreateUserRequest: one(() => CreateUserRequest),
    IdentityDetails: one(() => IdentityDetails),
    CompanyDetails: one(() => CompanyDetails),
    PersonalDetails: one(() => PersonalDetails),
    AddressDetails: one(() => AddressDetails),
    Disability: one(() => Disability),
    ServicesRoles: one(() => ServicesRoles),
  },
  one(() => CreateUserRoot),
);
export const ACT_CheckUserAvailability_REST = serverAction('UserManagement.ACT_CheckUserAvailability_REST', { UserID: text }, flag);
export const SendOtP_Verify = serverAction('UserManagement.SendOtP_Verify', { EmiratesID: text, MobileNumber: text, Email: text });
export const VerifyOTP_User = serverAction('UserManagement.VerifyOTP_User', { EnteredOTP: text, MobileNumber: text }, flag);

/** How a submission ended. */
export class SubmissionResult extends domain('UserManagement.SubmissionResult') {
  /** 'true' when the account was made or changed. */
  IsSuccess = text;
  /** 'MobileNo' or 'EmailId', where it leads to somebody else's digital identity. */
  Taken = text;
}
const submission = { CreateUserRoot: one(() => CreateUserRoot) };
/** Answers nothing when the number and the address have to be confirmed first. */
export const Submit_PublicUserRequest = serverAction(
  'UserManagement.Submit_PublicUserRequest',
  submission,
  one(() => SubmissionResult),
);
export const Submit_PublicUserRequest_Modify = serverAction(
  'UserManagement.Submit_PublicUserRequest_Modify',
  submission,
  one(() => SubmissionResult),
);

/** One of the nationalities to choose from. */
export class Nationality extends domain('UserManagement.Nationality') {
  Code = text;
  Name = text;
  NameArabic = text;
}
export const MF_GetNationalities = serverAction(
  'UserManagement.MF_GetNationalities',
  {},
  some(() => Nationality),
);
/** Holds the choice of a nationality. */
export class Nationality_Drop extends domain('UserManagement.Nationality_Drop') {
  Nationality_Drop_Nationality = one(() => Nationality);
}
