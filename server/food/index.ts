/*
 * Joins the parts of the food feature into one. Should two parts use the same name, the one spread
 * later wins.
 */
import type { Feature } from '../serve';
import * as establishments from './establishments';
import * as inspections from './inspections';
import * as products from './products';
import * as reports from './reports';

export const actions: Feature['actions'] = { ...products.actions, ...reports.actions, ...establishments.actions, ...inspections.actions };
export const pages: Feature['pages'] = { ...establishments.pages, ...inspections.pages };
export const { secrets } = products;
