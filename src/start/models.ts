import type { Models } from '../runtime/server/models';

/** Where the types of each module are declared: an object can come in before any screen of its feature was opened. */
export const models: Models = {
  CommonModule: [() => import('../common/model'), () => import('./model')],
  Email: [() => import('../common/model')],
  Language: [() => import('../common/model')],
  Main: [() => import('../common/model'), () => import('./model'), () => import('../search/model'), () => import('../help/model')],
  UserManagement: [() => import('../accounts/model')],
  Varno_Park_And_Beaches: [() => import('../parks/model')],
};
