/*
 * Carries out what the phone entries of the menu do when tapped, and tells the Wi-Fi line whether
 * the phone is on Wi-Fi. Each action first reports a screen name to analytics. Dark mode, font
 * size and accessibility then run through `tried`, which turns a rejection into a message, while
 * location and Wi-Fi explain why access is needed.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { explain } from '../../../common/dialogs';
import { Open_LocationSetting } from '../../../common/location';
import { AccessibilitySetting, DarkMode, FontSize, IsWifiConnection } from '../../../common/phoneSettings';
import { create, message } from '../../../runtime';
import { askForPosition } from '../../../runtime/device/position';
import { ToggleButton } from '../model';

const opened = (screenName: string) => SUB_SetScreenName_Firebase(screenName, 'More_Menu', 'More_Menu');

/**
 * A failed check counts as not on Wi-Fi, so the entry still appears and can be tapped.
 */
export const DS_ToggleButton_Setting = async () => create(ToggleButton, { IsOnWifi: await IsWifiConnection().catch(() => false) });

export async function ACT_ReadDarkMode() {
  opened('Change_ColorScheme');
  // Only true brings "Done"; after an error `tried` has already shown its reason and gives false.
  if (await tried(DarkMode)) await message(['Done', 'تم']);
}
export async function ACT_ReadFontSize() {
  opened('Font_Size');
  if (await tried(FontSize)) await message(['Done', 'تم']);
}
export async function ACT_ReadSettings() {
  opened('Accessibility_Settings');
  await tried(AccessibilitySetting);
}
/** A phone that can't open its settings says why in its own words. */
async function tried(open: () => Promise<boolean>) {
  try {
    // The await keeps a rejection inside this try; returning the bare promise would carry it past
    // the catch.
    return await open();
  } catch (error) {
    const reason = error instanceof Error ? error.message : String(error);
    // The reason exists in one language only, so it fills both places of the pair.
    await message([reason, reason]);
    return false;
  }
}

export async function Nanoflow_location() {
  opened('Location_Permission');
  if (!(await askForPosition())) {
    await explain(
      [
        'To Use The Navigation Feature, We Need Access to Device Location.\nYou Can Enable The Location Service Anytime From More Menu',
        'نحتاج إلى معرفة موقع جهازك لنرشدك إلى وجهتك. يمكنك تفعيل خدمة الموقع في أي وقت من القائمة.',
      ],
      ['Got It', 'حسنا'],
    );
  }
  // Reached with or without the permission; a refusal only puts the explanation first.
  await Open_LocationSetting();
}

export async function Nanoflow_wifi() {
  opened('Wifi_Permission');
  // Asked again, because the phone may have joined Wi-Fi since the entry was drawn.
  if (await IsWifiConnection()) return;
  await explain(
    [
      'To Use The WiFi data upload Feature, We Need Access to Device Permission.\nYou Can Enable upload data over Wifi Service Anytime From More Menu',
      'نحتاج إلى إذن من جهازك لرفع البيانات عبر واي فاي. يمكنك تفعيل ذلك في أي وقت من القائمة.',
    ],
    ['Got It', 'حسنا'],
  );
}
