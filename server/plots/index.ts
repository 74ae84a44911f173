/*
 * Joins the actions, pages and settings of the plots feature into one set of exports. The actions
 * are spread into a single object, so their names must differ between modules: a later one would
 * silently replace an earlier one.
 */
import { serviceNumbered } from '../catalogue/services';
import type { Feature } from '../serve';
import * as enquiries from './enquiries';
import { courierFee } from './fees';
import * as land from './land';
import * as requesting from './requesting';
import * as search from './search';
import * as website from './website';

export const actions: Feature['actions'] = { ...search.actions, ...land.actions, ...enquiries.actions, ...requesting.actions };
export const { pages } = website;
export const settings = {
  ...website.settings,
  'Zenmorida.SitePlan_Fee': String(serviceNumbered('7000')!.fee),
  'Zenmorida.Courier_Fee': String(courierFee),
  'CommonModule.ZenmoridaSiteplanRequest_EN': 'Site plan',
  'CommonModule.ZenmoridaSiteplanRequest_AR': 'الخارطة الموقعية',
};
