import type { Feature } from '../serve';
import * as guide from './guide';
import * as listing from './listing';

export const actions: Feature['actions'] = { ...listing.actions, ...guide.actions };
