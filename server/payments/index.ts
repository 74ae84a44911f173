/*
 * Joins the payment modules into one feature; importing the samples matters only for its effect,
 * which is to fill the voucher store.
 */
import './samples';
import type { Feature } from '../serve';
import * as fines from './fines';
import * as history from './history';
import * as paying from './paying';
import * as search from './search';

/**
 * On a shared name the later spread would win.
 */
export const actions: Feature['actions'] = { ...search.actions, ...paying.actions, ...fines.actions, ...history.actions };
export const { pages } = paying;
export const { synchronised } = fines;
export const settings = {
  'CommonModule.Adhocpayment': 'Other payment',
  'CommonModule.Adhocpayment_AR': 'مدفوعات أخرى',
  'CommonModule.QZFinespayment_EN': 'Fine',
  'CommonModule.QZFinespayment_AR': 'غرامة',
};
