/*
 * Makes the sources for the park's web pages, one per language. The chalet address takes a server
 * call and so comes as a promise, while the facility address is read straight from the settings.
 */
import { create, setting, withProgress } from '../../../runtime';
import { ACT_GetUserSorvelData, Config } from './model';

const chaletPage = (name: string) => () =>
  withProgress(async () => create(Config, { Sorvel_ChaletUrl: await ACT_GetUserSorvelData({ url: setting(name) }) }));
export const DS_ConfigUrl_Chalet_En = chaletPage('CommonModule.Chalet_Map_Url_En');
export const DS_ConfigUrl_Chalet_Ar = chaletPage('CommonModule.Chalet_Map_Url_Ar');

const facilityPage = (name: string) => () => create(Config, { Sorvel_FacilityUrl: setting(name) });
export const DS_ConfigUrl_Facility_En = facilityPage('CommonModule.Facility_Map_Url_En');
export const DS_ConfigUrl_Facility_Ar = facilityPage('CommonModule.Facility_Map_Url_Ar');
