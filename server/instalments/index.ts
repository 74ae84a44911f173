/*
 * Merges the actions of five modules into one object. Should two modules share a name, the one
 * spread later wins.
 */
import './samples';
import type { Feature } from '../serve';
import * as documents from './documents';
import * as existing from './existing';
import * as holds from './holds';
import * as preparing from './preparing';
import * as sending from './sending';

export const actions: Feature['actions'] = {
  ...preparing.actions,
  ...documents.actions,
  ...sending.actions,
  ...existing.actions,
  ...holds.actions,
};
export const { pages } = documents;
