/*
 * Holds the state and the steps behind the consent form. Opening a section marks its text as read,
 * and accepting first checks those marks and the checkbox, then tells the server, and last updates
 * the phone's storage and the ForcePrivacy object.
 */
import { create, message, withProgress, type Pair } from '../runtime';
import { storage } from '../runtime/device/storage';
import { PP_RetM, TC_RetM } from '../features/help/model';
import { set_UserPolicyVerMF, Visible, type ForcePrivacy } from './model';
import { key } from './privacy';

export const TC_Ret = () => TC_RetM();
export const PP_Ret = () => PP_RetM();

export const VisibleCreate = () => create(Visible);

export function Visibility(visible: Visible) {
  visible.TermsAndCondition = !visible.TermsAndCondition;
  // Uses the value just flipped, so the order of the two lines matters. Opening sets both flags;
  // closing clears TermsAndCondition, but TC_read stays true.
  visible.TC_read ||= visible.TermsAndCondition;
}
export function Visibility_2(visible: Visible) {
  visible.PrivacyPolicy = !visible.PrivacyPolicy;
  visible.PP_read ||= visible.PrivacyPolicy;
}

export async function Set_UserPolicyVerification(visible: Visible, force: ForcePrivacy) {
  const missing = whatIsMissing(visible);
  if (missing) return void (await message(missing));
  const answer = await withProgress(() => set_UserPolicyVerMF({ ForcePrivacy: force }));
  // Updates an entry that is already there and creates none. A rejected server call ends the
  // function before this, leaving storage and forceprivacy as they were.
  if (await storage.has(key)) await storage.set(key, 'true');
  force.forceprivacy = false;
  return answer;
}
/**
 * Names one obstacle at a time, unread texts before the checkbox; undefined means that nothing is
 * missing.
 */
function whatIsMissing({ TC_read, PP_read, CheckBox }: Visible): Pair | undefined {
  if (!TC_read && !PP_read) return ['Please Read Terms & Conditions and Privacy policy', 'الرجاء قراءة الشروط والأحكام وسياسة الخصوصية'];
  if (!TC_read) return ['Please Read Terms and Conditions', 'الرجاء قراءة الشروط والأحكام'];
  if (!PP_read) return ['Please Read Privacy policy', 'الرجاء قراءة سياسة الخصوصية'];
  if (CheckBox) return undefined;
  return [
    ' Please agree to the terms and conditions of the City Administration and confirm that you have read its privacy policy.',
    ' يرجى الموافقة على شروط وأحكام البلدية وتأكيد قراءة سياسة الخصوصية.',
  ];
}
