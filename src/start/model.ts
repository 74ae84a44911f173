import { domain, flag, one, serverAction, text } from '../runtime/objects';

export class ForcePrivacy extends domain('CommonModule.ForcePrivacy') {
  forceprivacy = flag;
}
export const set_UserPolicyVerMF = serverAction('Main.set_UserPolicyVerMF', { ForcePrivacy: one(() => ForcePrivacy) }, flag);

/** How far a person has come with the terms and the privacy policy. */
export class Visible extends domain('Main.Visible') {
  TermsAndCondition = flag;
  TC_read = flag;
  PrivacyPolicy = flag;
  PP_read = flag;
  CheckBox = flag;
}

/** Makes the device's guest and answers the name to sign in with. */
export const SUB_CreateAnonUser = serverAction('NativeMobile.SUB_CreateAnonUser', { DeviceId: text }, text);
/** Where the person was heading when a service sent them to sign in. */
export const Router_Mobile = serverAction('QZ_24_7_Main.Router_Mobile', { uniqueID: text }, text);
