import type { Models } from '../runtime/server/models';

/** Where the types of each module are declared: an object can come in before any screen of its feature was opened. */
export const models: Models = {
  CommonModule: [() => import('../common/model'), () => import('./model'), () => import('../accounts/lock/model')],
  Email: [() => import('../common/model')],
  GluuAuth: [() => import('../accounts/signin/model')],
  Language: [() => import('../common/model')],
  Main: [() => import('../common/model'), () => import('./model'), () => import('../search/model'), () => import('../help/model'), () => import('../dashboard/model')],
  QZ_24_7_Main: [() => import('../dashboard/model')],
  Smart_Installments: [() => import('../instalments/model')],
  NativeMobile: [() => import('../accounts/lock/model')],
  UserManagement: [
    () => import('../accounts/model'),
    () => import('../accounts/signin/model'),
    () => import('../accounts/recovery/model'),
    () => import('../accounts/request/model'),
    () => import('../accounts/profile/model'),
  ],
  Varno_Park_And_Beaches: [() => import('../parks/model')],
};
