/*
 * Joins the actions of the request modules into one feature; a name that two of them define goes
 * to the later.
 */
import type { Feature } from '../serve';
import * as feedback from './feedback';
import * as filing from './filing';
import * as photos from './photos';
import * as place from './place';
import * as status from './status';

export const actions: Feature['actions'] = {
  ...filing.actions,
  ...place.actions,
  ...photos.actions,
  ...status.actions,
  ...feedback.actions,
};
export const { pages, settings, secrets } = feedback;
