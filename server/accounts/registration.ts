/*
 * Registers new people and changes the profiles of those who have an account. SendOtP_Verify
 * remembers a device's number and address, VerifyOTP_User marks them as verified, and only then
 * does Submit_PublicUserRequest add the person. Both submissions turn the form into a plain
 * account with read and test it with isSound. Repeats after a lost answer are met at each step, by
 * the verified mark and by the list of who has just registered.
 */
import { isDeepStrictEqual } from 'node:util';
import * as model from '../../src/features/accounts/details/model';
import {
  AddressDetails,
  CreateUserRequest,
  IdentityDetails,
  PersonalDetails,
  SubmissionResult,
  type CreateUserRoot,
} from '../../src/features/accounts/details/model';
import { isEmail, isIdentityCard, isMobile } from '../../src/common/patterns';
import { isPassword, isUserId } from '../../src/features/accounts/rules';
import { child, create } from '../../src/runtime/objects';
import { mayWriteTo, send } from '../outbox';
import { addAccount, hasPassword, personNamed, renamePerson, setAccount, type Account, type Person } from '../people';
import { answers, HttpError } from '../serve';
import { ExpiringMap } from '../expiringMap';
import { countWrong, isShownOn, mayTry } from '../tries';
import { beginningOf } from '../writing';
import { newCodes, useCode, validity } from './codes';
import { identityHolder } from './identity';

/** The number and address that a device gave last, and whether they have been verified. */
const contacts = new Map<string, { mobile: string; email: string; isVerified: boolean }>();
/** In the order in which their codes are made. */
const numberAndEmail = ({ mobile, email }: { mobile: string; email: string }) => [mobile, email.toLowerCase()];
/**
 * Both codes of a registration share this one purpose, so it names the device and neither number
 * nor address.
 */
const purpose = (device: string) => `registration ${device}`;
/** Who has just registered on a device: the same registration comes again when its answer was lost. */
const registered = new ExpiringMap<Person>(15 * 60_000);

export const actions = answers(model, {
  CreatePublicUserRequest(family) {
    const { CreateUserRoot, NewCreateUserRequest: request } = family;
    // Ties the parts of the form together, as read later walks from the root to the request and
    // from there to its details.
    request!.CreateUserRequest_CreateUserRoot = CreateUserRoot;
    family.IdentityDetails!.IdentityDetails_CreateUserRequest = request;
    family.CompanyDetails!.CompanyDetails_CreateUserRequest = request;
    family.PersonalDetails!.PersonalDetails_CreateUserRequest = request;
    family.AddressDetails!.AddressDetails_CreateUserRequest = request;
    family.Disability!.Disability_CreateUserRequest = request;
    family.ServicesRoles!.ServicesRoles_CreateUserRequest = request;
    return CreateUserRoot;
  },

  /** A person's own id is free to them. */
  ACT_CheckUserAvailability_REST: ({ UserID }, { person }) => [undefined, person].includes(personNamed(UserID)),

  SendOtP_Verify({ MobileNumber: mobile = '', Email: email = '' }, { device }) {
    if (!isMobile(mobile) || !isEmail(email)) throw new HttpError(400);
    if (!mayWriteTo([mobile, email], device)) throw new HttpError(429);
    // Asking anew replaces the earlier contact and takes back its verification, so another number
    // cannot inherit it.
    contacts.set(device, { mobile, email, isVerified: false });
    // The first code is texted and the second mailed, the same order in which numberAndEmail lists
    // the two for useCode.
    const [texted, mailed] = newCodes(purpose(device), 2).map(
      code => [`${code} is your code to register. ${validity[0]}`, `رمز التسجيل الخاص بك هو ${code}. ${validity[1]}`] as const,
    );
    send({ by: 'SMS', to: mobile, text: texted! });
    send({ by: 'mail', to: email, subject: ['Your code', 'رمز التحقق'], text: mailed! });
  },
  VerifyOTP_User({ EnteredOTP, MobileNumber }, { device }) {
    const contact = contacts.get(device);
    // A code counts only for the number asked about last on this device.
    if (!contact || contact.mobile !== MobileNumber) return false;
    // Once verified, useCode is not called again, and even a wrong code then gets true.
    contact.isVerified ||= useCode(purpose(device), EnteredOTP, device, ...numberAndEmail(contact)); // the answer may have got lost
    return contact.isVerified;
  },

  async Submit_PublicUserRequest({ CreateUserRoot: root }, { device, languageCode }) {
    const { request, account, password } = read(root!);
    const before = registered.get(device);
    // Has to come before the test of the contact, which the first success deleted. Account and
    // password must both be the same; a form with any change goes on as a new registration.
    if (isDeepStrictEqual(before?.account, account) && (await hasPassword(before, password ?? ''))) return done();
    const { EmailId, MobileNo } = account.personal;
    const contact = contacts.get(device);
    // The form must hold exactly the number and address that were verified. Somebody who edits
    // either one afterwards has to ask for new codes.
    const isVerified = !!contact?.isVerified && contact.mobile === MobileNo && contact.email === EmailId;
    if (!isVerified) return undefined;
    if (!request.TermsandConditions || !isPassword(password) || !isSound(account) || personNamed(account.identity.UserId))
      throw new HttpError(400);
    const person = addAccount(account, password, languageCode);
    // Number and address are judged one by one, so a person can begin with only one of them
    // proved.
    for (const one of numberAndEmail(contact)) if (isShownOn(device, one)) person.proved.add(one);
    registered.set(device, person);
    // The verification is used up: another registration from this device needs its own codes.
    contacts.delete(device);
    return done();
  },

  Submit_PublicUserRequest_Modify({ CreateUserRoot: root }, { person, user }) {
    if (!person?.account) throw new HttpError(403);
    const { isUAEPass, userID_UaePass } = person.account.identity;
    const { account } = read(root!);
    // read takes neither of these two from the form, so they are carried over from the kept
    // account. Without this, saving a profile would cut the person off from the digital identity.
    Object.assign(account.identity, { isUAEPass, userID_UaePass });
    const { UserId } = account.identity;
    // cardIn gives a number only for IdType 1. A new passport number compares undefined with
    // undefined and passes, while turning a passport into a card compares a number with undefined
    // and fails.
    if (!isSound(account) || cardIn(account) !== cardIn(person.account) || ![undefined, person].includes(personNamed(UserId)))
      throw new HttpError(400);
    // Only those who come through the digital identity are asked, as identityHolder finds nobody
    // else by number or address.
    const Taken = isUAEPass && takenIn(account, person);
    if (Taken) return create(SubmissionResult, { IsSuccess: 'false', Taken });
    renamePerson(person, UserId!);
    setAccount(person, account);
    // Brings the app's own user up to date; Name comes last, so it wins over one in about.
    Object.assign(user!, person.about, { Name: person.name });
    return done();
  },
});

/** An identity card is its holder's for good, and no other document becomes one. */
const cardIn = ({ identity }: Account) => (identity.IdType === '1' ? identity.IdNumber : undefined);

/** What would lead the digital identity to somebody else. Nobody asks about one number after another. */
function takenIn({ personal }: Account, person: Person) {
  const asks = `profile ${person.id}`;
  if (!mayTry(asks)) throw new HttpError(429);
  // The number is looked up first, so when both are taken the answer names MobileNo. One's own
  // number or address is free.
  const taken = (['MobileNo', 'EmailId'] as const).find(at => ![undefined, person].includes(identityHolder(personal[at])));
  // Only hits count against the limit, so ordinary changes do not use it up.
  if (taken) countWrong(asks);
  return taken;
}

/** What the app would never send fails instead. */
const done = () => create(SubmissionResult, { IsSuccess: 'true' });

/** What a filled-in form says, as plain texts. */
function read(root: CreateUserRoot) {
  const request = child(root, CreateUserRequest)!;
  const identity = child(request, IdentityDetails)!;
  // The password stays out of the account and is returned beside it, so it is not stored or
  // compared as one of the details.
  const account: Account = {
    identity: texts(identity, ['UserId', 'IdNumber', 'IdExpiryDate', 'IdType']),
    personal: texts(child(request, PersonalDetails)!, [
      'FirstName',
      'FatherName',
      'LastName',
      'Gender',
      'DateOfBirth',
      'HomePhone',
      'MobileNo',
      'EmailId',
      'NationalityID',
    ]),
    address: texts(child(request, AddressDetails)!, [
      'Country',
      'TolvarNo',
      'UnitNo',
      'FloorNo',
      'Building',
      'Street',
      'Area',
      'City',
      'POBOX',
    ]),
  };
  return { request, account, password: identity.Password };
}
/**
 * Empty and missing fields are left out altogether, and the rest is cut by beginningOf with a
 * limit of 200. The text "0" is not empty, so a Gender or IdType of "0" stays.
 */
const texts = <Of extends object, Key extends keyof Of & string>(of: Of, keys: Key[]) =>
  Object.fromEntries(keys.flatMap(key => (of[key] ? [[key, beginningOf(String(of[key]), 200)]] : []))) as { [K in Key]?: string };

/**
 * Day, month and year with hyphens: 14-03-1988 passes, 1988-03-14 does not.
 */
const isDate = (text = '') => /^\d\d-\d\d-\d{4}$/.test(text);
/**
 * IdType 1 needs a number in the form of an identity card; 0, 2 and 3 take any number that is not
 * empty, and other types fail.
 */
const isSound = ({ identity, personal }: Account) =>
  isUserId(identity.UserId) &&
  (identity.IdType === '1' ? isIdentityCard(identity.IdNumber) : !!identity.IdNumber && ['0', '2', '3'].includes(identity.IdType!)) &&
  isDate(identity.IdExpiryDate) &&
  isDate(personal.DateOfBirth) &&
  isMobile(personal.MobileNo) &&
  isEmail(personal.EmailId);
