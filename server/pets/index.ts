/*
 * Joins the actions, pages and settings of the pet services into one feature; in a spread a later
 * entry replaces an earlier one of the same name, so names must differ between modules.
 */
import type { Feature } from '../serve';
import * as account from './account';
import * as adoption from './adoption';
import * as clinics from './clinics';
import * as dictionary from './dictionary';
import * as registered from './registered';
import * as strays from './strays';
import * as transport from './transport';

export const actions = {
  ...account.actions,
  ...adoption.actions,
  ...dictionary.actions,
  ...transport.actions,
  ...registered.actions,
  ...strays.actions,
};
export const pages: Feature['pages'] = { ...clinics.pages, ...registered.pages };
export const { settings } = clinics;
