import { withProgress } from '../../runtime';
import { isSentToSignIn } from '../accounts/signin/entry';
import type { search } from '../payments/model';
import { SUB_Getuserdata } from './model';

/** The pay card offers instalments to whoever the instalment service knows; a guest signs in first. */
export async function ConvertInstallment(search: search) {
  const user = await withProgress(SUB_Getuserdata);
  search.PayInstantlyBool = !!user?.Userid;
  search.HasValidationError = false;
  if (!search.PayInstantlyBool) await SIS_CheckRole_2();
}

/** Sends a guest to sign in; they come back to the pay card by themselves. */
export const SIS_CheckRole_2 = () => isSentToSignIn('SmartInstallmentSystem');
