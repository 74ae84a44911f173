import type { Feature } from '../serve';
import * as status from './status';

export const actions: Feature['actions'] = { ...status.actions };
