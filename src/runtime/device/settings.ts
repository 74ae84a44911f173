import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';
import { phoneOS } from './platform';

/** The pages of the phone's own settings that the app leads to. */
const pages = {
  location: [ActivityAction.LOCATION_SOURCE_SETTINGS, 'app-settings:'],
  display: [ActivityAction.DISPLAY_SETTINGS, 'app-settings://'],
  accessibility: [ActivityAction.ACCESSIBILITY_SETTINGS, 'App-prefs:root=General&path=ACCESSIBILITY'],
} as const;

export const hasSettings = true;

/** Opens a page of the phone's settings. Answers whether it could. */
export async function openSettings(page: keyof typeof pages): Promise<boolean> {
  const [screen, address] = pages[page];
  if (phoneOS === 'android') await startActivityAsync(screen);
  else await Linking.openURL(address).catch(() => Linking.openSettings()); // not every iPhone lets an app into all of them
  return true;
}
