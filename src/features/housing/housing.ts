import { ACT_showNotificationErrorOccured, message, open, session, withProgress } from '../../runtime';
import { deviceInformation } from '../../runtime/device/information';
import { PortalUser } from '../accounts/model';
import { Check_AnynmousRole, SUB_SaveDeviceStatus } from '../../common/model';

/** The housing plots are for people whom the digital identity knows; a guest is sent there and comes back by itself. */
export const Nav_Dovrela_Home = () =>
  withProgress(async () => {
    if ((await Check_AnynmousRole()) !== false) {
      const device = await deviceInformation().catch(() => undefined);
      if (!device) return void ACT_showNotificationErrorOccured();
      await SUB_SaveDeviceStatus({ UniqueID: device.UniqueId, Enum_CurrentStatus: 'Dovrela' });
      return open('NativeMobile.GluuLogin_UAEPAss');
    }
    const isKnown = session.user instanceof PortalUser && session.user.loginChannel === 'UAEPASS';
    if (isKnown) return open('Dovrela_New.Dovrela_Home');
    await message([
      'This feature is available to authorized users of the digital identity',
      'هذه الخدمة متاحة للمستخدمين المعتمدين في الهوية الرقمية',
    ]);
  });

/** What becomes of an applicant whose plot is blocked. */
export const Nav_BlockedScreen = (_InputValue: string) => open('Dovrela_New.Dovrela_SpecificParcelDetails_BlockPage');
