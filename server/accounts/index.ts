/*
 * Gathers what the account modules offer into one set of actions, pages and settings, plus what is
 * synchronised for a session.
 */
import type { Feature } from '../serve';
import * as identity from './identity';
import * as mobile from './mobile';
import * as nationalities from './nationalities';
import * as profile from './profile';
import * as recovery from './recovery';
import * as registration from './registration';
import * as routes from './routes';
import * as signOn from './signOn';
import * as website from './website';

/**
 * Where two modules share a key, the later spread wins, so the order counts.
 */
export const actions: Feature['actions'] = {
  ...signOn.actions,
  ...identity.actions,
  ...routes.actions,
  ...recovery.actions,
  ...registration.actions,
  ...nationalities.actions,
  ...mobile.actions,
  ...profile.actions,
};
export const pages: Feature['pages'] = { ...signOn.pages, ...identity.pages, ...recovery.pages, ...website.pages };
export const settings = { ...identity.settings, ...website.settings };
export const synchronised: Feature['synchronised'] = session => [signOn.configuration(session)];
