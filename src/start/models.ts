import type { Models } from '../runtime/server/models';

/** Where the types of each module are declared: an object can come in before any screen of its feature was opened. */
export const models: Models = {
  UserManagement: [() => import('../accounts/model')],
};
