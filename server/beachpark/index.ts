import type { Feature } from '../serve';
import * as listing from './listing';

export const actions: Feature['actions'] = { ...listing.actions };
