/*
 * Passes calls on to the device layer; DarkMode and FontSize both open the display settings.
 */
import { isOnWifi } from '../runtime/device/network';
import { openSettings } from '../runtime/device/settings';

export const DarkMode = () => openSettings('display');
export const FontSize = () => openSettings('display');
export const AccessibilitySetting = () => openSettings('accessibility');
export const IsWifiConnection = () => isOnWifi();
