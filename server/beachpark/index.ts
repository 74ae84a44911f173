/*
 * Joins the parts of the beach park into the one set of actions, pages, settings and synchronised
 * objects that it exports.
 */
import type { Feature } from '../serve';
import * as booking from './booking';
import * as chalets from './chalets';
import * as facilities from './facilities';
import * as guide from './guide';
import * as listing from './listing';
import { parkName } from './facts';
import * as subscriptions from './subscriptions';
import * as website from './website';

/**
 * Where two parts use the same action name, the later spread wins silently, so names must differ.
 */
export const actions: Feature['actions'] = {
  ...listing.actions,
  ...chalets.actions,
  ...facilities.actions,
  ...booking.actions,
  ...subscriptions.actions,
  ...website.actions,
  ...guide.actions,
};
export const { synchronised } = subscriptions;
export const { pages } = website;
export const settings = {
  ...website.settings,
  'CommonModule.Parks_EN': parkName[0],
  'CommonModule.Parks_AR': parkName[1],
};
