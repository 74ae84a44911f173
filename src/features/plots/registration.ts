/*
 * Sends a verified person to the land register's own site, in the language the caller picks. Both
 * exports share the same steps and differ only in language code and screen logging.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { create, open, setting, withProgress } from '../../runtime';
import { verifiedDetails } from './identity';
import { ZenmoridaConfiguration } from './model';
import { getArcGisToken } from './token';

/** Opens the land register's own site. */
const register = (language: 'en' | 'ar') =>
  withProgress(async () => {
    if (!(await verifiedDetails())) return;
    // The setting must end where a language code can follow directly, as nothing is put between
    // them.
    const LandReg_URL = `${setting('Zenmorida.LandReg_URL')}${language}&token=${encodeURIComponent(getArcGisToken() ?? '')}`;
    open('Zenmorida.LandRegistration', create(ZenmoridaConfiguration, { LandReg_URL }));
  });

export function ACT_LandReg_EN() {
  SUB_SetScreenName_Firebase('LandOwnerRegistration', 'Zenmorida', 'Zenmorida');
  return register('en');
}
export const ACT_LandReg_AR = () => register('ar');
