/*
 * Asks the server for the platform's address, adds the language code and opens the screen on a new
 * object that holds both.
 */
import { create, open, withProgress } from '../../runtime';
import type { Language } from '../../common/model';
import { GET_UIPURL, UIP as Platform } from './model';

/** The government's unified interactive platform, in the language of the app. */
export const UIP = ({ Name }: Language) =>
  withProgress(async () => {
    // A language name other than `English` counts as Arabic.
    const [Language, code] = Name === 'English' ? (['English', 'en'] as const) : (['Arabic', 'ar'] as const);
    const address = await GET_UIPURL();
    // Stops before the code is added, as an empty address would otherwise turn into a bare `en` or
    // `ar`.
    if (!address) throw new Error('The interactive platform has no address');
    const platform = create(Platform, { Language, url: `${address}${code}` });
    open('Main.Unified_interactive_platform', platform);
    return platform;
  });
