import './samples';
import type { Feature } from '../serve';
import * as search from './search';

export const actions: Feature['actions'] = { ...search.actions };
export const settings = {
  'CommonModule.Adhocpayment': 'Other payment',
  'CommonModule.Adhocpayment_AR': 'دفعة أخرى',
  'CommonModule.QZFinespayment_EN': 'Fine',
  'CommonModule.QZFinespayment_AR': 'غرامة',
};
