import { Check_AnynmousRole, SUB_SaveDeviceStatus } from '../../common/model';
import { message, withProgress } from '../../runtime';
import { deviceInformation } from '../../runtime/device/information';
import { DSS_CreateGluuLoginContext_2 } from '../accounts/signin/entry';
import type { search } from '../payments/model';
import { SUB_Getuserdata } from './model';

/** The pay card offers instalments to whoever the instalment service knows; a guest signs in first. */
export async function ConvertInstallment(search: search) {
  const user = await SUB_Getuserdata();
  search.PayInstantlyBool = !!user?.Userid;
  search.HasValidationError = false;
  if (!search.PayInstantlyBool) await SIS_CheckRole_2();
}

/** Sends a guest to sign in; they come back to the pay card by themselves. */
export async function SIS_CheckRole_2() {
  const isSent = await withProgress(async () => {
    if ((await Check_AnynmousRole()) === false) return false;
    const { UniqueId } = await deviceInformation();
    await SUB_SaveDeviceStatus({ UniqueID: UniqueId, Enum_CurrentStatus: 'SmartInstallmentSystem' });
    await DSS_CreateGluuLoginContext_2();
    return true;
  });
  if (isSent) await message(['Please Login to use this service.\n', 'الرجاء تسجيل الدخول لاستخدام هذه الخدمة.']);
}
