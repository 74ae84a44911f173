import Big from 'big.js';
import { clock, create, message, setting, withProgress, type Pair } from '../runtime';
import { reverseGeocode } from '../runtime/device/geocoding';
import { currentPosition } from '../runtime/device/position';
import { hasSettings, openSettings } from '../runtime/device/settings';
import { ShowConfirmationWithCustomTitle } from './dialogs';
import { getlanguagEenORar } from './language';
import { Address, Geolocation, type Language } from './model';

const exact = (value: number | null) => (value === null ? undefined : Big(value).round(8));
/** A phone says -1 for what it can't tell. */
const exactIfKnown = (value: number | null) => (value === -1 ? undefined : exact(value));

/** One fix of the phone's position; none in time, or none allowed, is a failure. */
export async function GetCurrentLocation_QZ(timeout = 3000, highAccuracy = false, maxAge = 0) {
  const fix = await currentPosition(timeout, highAccuracy, maxAge);
  return create(Geolocation, {
    Timestamp: new Date(fix.at),
    Latitude: exact(fix.latitude),
    Longitude: exact(fix.longitude),
    Accuracy: exact(fix.accuracy),
    Altitude: exact(fix.altitude),
    AltitudeAccuracy: exactIfKnown(fix.altitudeAccuracy),
    Heading: exactIfKnown(fix.heading),
  });
}

/** Where the person is, with its address: a failure where the city has none, as abroad and out at sea, where its maps show nothing. */
export async function hereInCity(timeout: number, maxAge = 0) {
  const here = await GetCurrentLocation_QZ(timeout, false, maxAge);
  return { here, address: await reverseGeocode(here.Latitude!.toNumber(), here.Longitude!.toNumber(), timeout) };
}

let last: { here?: Geolocation; at: Date } | undefined;
/**
 * Where the person is, for what is of no use without it: who gives no position is led to the settings. A page that was
 * opened for a position takes the same one again, as long as it isn't older than `maxAge`.
 */
export async function findPosition(maxAge = 0, timeout = 3000) {
  if (last?.here && clock.now().getTime() - last.at.getTime() < maxAge) return last.here;
  const here = await withProgress(() => GetCurrentLocation_QZ(timeout, false, maxAge).catch(() => undefined));
  last = { here, at: clock.now() };
  if (!here) await locationSettingsAlert();
  return here;
}

/** Where whoever gives no position begins. */
export const cityCentre = () =>
  create(Geolocation, { Latitude: Big(setting('CommonModule.CITY_LATITUDE')), Longitude: Big(setting('CommonModule.CITY_LONGITUDE')) });

const question: Pair = [
  'App requires GPS Location to be enabled within Mobile Settings',
  'يتطلب التطبيق تفعيل تحديد الموقع في إعدادات الهاتف',
];

/** After a fix failed: offers the phone's location settings, where there is a way there. */
export async function locationSettingsAlert(Language?: Language) {
  const isEnglish = Language?.Name ? Language.Name === 'English' : getlanguagEenORar() === 'en';
  const text = question[isEnglish ? 0 : 1];
  if (!hasSettings) return message([text, text]);
  const agreed = isEnglish
    ? await ShowConfirmationWithCustomTitle(text, 'No', 'Yes', 'Confirmation')
    : await ShowConfirmationWithCustomTitle(text, 'لا', 'نعم \n', 'التأكيد');
  if (agreed) await Open_LocationSetting();
}
export const Open_LocationSetting = () => openSettings('location');

/** Takes "Street - Building" apart. */
export function address(addressText: string) {
  const [Street, Building] = addressText.split('-').map(part => part.trim());
  return create(Address, { Street, Building });
}
