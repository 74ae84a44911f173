/*
 * Brings the park's settings to the information page in two steps. The functions made by picked
 * find a section's setting in the answer already fetched, by its key and the language of the app.
 * Those made by imported send that setting to the server and return the table or contact details
 * that come back. Lost and found needs only the first step.
 */
import { DSS_CreateLanguageContext } from '../../../common/language';
import { child, children, create, log, open } from '../../../runtime';
import { logged } from './logged';
import * as model from './model';
import { Al_Information, SettingsJsonObject, SettingsResponse } from './model';

/** What the park says about itself, beginning with when it is open. */
export function DS_CreateInformationContext() {
  logged('Information');
  open('Al_Sorvel.Information', create(Al_Information, { SelectedInfo: 'Opening_Hours' }));
}

export async function ACT_GetSettings() {
  logged('Get_Settings');
  const settings = child(await model.ACT_GetSettings_REST(), SettingsResponse);
  // Thrown instead of returned as undefined, which the page takes for still loading.
  if (!settings) throw new Error('The park tells nothing about itself');
  return settings;
}

/** Older settings carry stray slashes; those of an address stay. */
const withoutSlashes = (value = '') => value.replace(/(https?:)?\/\//g, (found, scheme) => (scheme ? found : ''));

/** The setting of a section in the language of the app. */
const picked =
  (key: string, arabicKey = `${key}_AR`, isCleaned = true) =>
  (Response: SettingsResponse) => {
    // For contacts an app in English seeks MOBILE_INTERFACE_INFO_CONTACTS, and one in any other
    // language the same key with _AR at its end.
    const sought = DSS_CreateLanguageContext().Name === 'English' ? key : arabicKey;
    const setting = children(Response, SettingsJsonObject).find(({ SettingKey }) => SettingKey === sought);
    // Changes the setting inside the fetched answer, so picking it again cleans text that is
    // already clean. That alters nothing more: three slashes in a row leave one, and one stays. A
    // missing value becomes empty text.
    if (setting && isCleaned) setting.SettingValue = withoutSlashes(setting.SettingValue);
    return setting;
  };
const priced = (pick: ReturnType<typeof picked>) => (Response: SettingsResponse) => {
  const setting = pick(Response);
  log.info(`boject value is ${setting?.SettingValue ?? ''}`);
  return setting;
};
const fees = 'MOBILE_INTERFACE_INFO_FEES';
/**
 * The fees have one setting for both languages, so their key is passed as the Arabic one too.
 */
export const DS_GetParkTicketDetails = priced(picked(fees, fees));
export const DS_GetPoolDetail = priced(picked('MOBILE_INTERFACE_INFO_SWIMMING_POOL'));
export const DS_GetOpeningHours = picked('MOBILE_INTERFACE_INFO_OPENNING_HOURS');
/**
 * Undefined keeps the usual _AR key, and false leaves the text as it came, double slashes
 * included.
 */
export const ACT_GetLostAndFoundDetails = picked('MOBILE_INTERFACE_INFO_LOST_FOUNDS', undefined, false);
export const DS_ContactDetails = picked('MOBILE_INTERFACE_INFO_CONTACTS');

/** What the server makes of a section's setting. */
const imported =
  <Section>(screenName: string, read: (given: { JsonObject: SettingsJsonObject }) => Promise<Section | undefined>) =>
  ({ SettingsId, SettingKey, SettingValue, IsDeleted, IsActive, CreatedBy, UpdatedBy, UpdatedDate }: SettingsJsonObject) => {
    logged(screenName);
    // Sends a new object with just these members, so whatever else the setting carries stays
    // behind.
    return read({
      JsonObject: create(SettingsJsonObject, {
        SettingsId,
        SettingKey,
        SettingValue,
        IsDeleted,
        IsActive,
        CreatedBy,
        UpdatedBy,
        UpdatedDate,
      }),
    });
  };
export const ACT_GetParkTicketDetails = imported('Import_ParkTickets', model.ACT_ImportParkTickets);
export const ACT_GetPoolDetails = imported('Import_Pool', model.ACT_ImportPoolTickets);
export const ACT_GetOpeningHours = imported('Open_Hour', model.ACT_ImportOpeningHours);
export const ACT_GetContactDetails = imported('Get_ContactDetails', model.ACT_ImportContactDetails);
