/*
 * Connects the accounts area to the rest of the app through three tables: screens by name, type
 * declarations by module, and the entry for catalogue and search. The names are what callers pass
 * to open, as with 'UserManagement.UserSaved_Details_NewEdit', so renaming a key breaks its
 * callers without a type error here. Several names may lead to one screen: the plain and the _AR
 * name of the profile both load MyProfile. A module's types may likewise be spread over several
 * places, and each has to be listed under that module.
 */
import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'NativeMobile.GluuLogin_UAEPAss': () => import('./signin/IdentitySignIn'),
  'UserManagement.RedirectAppURL_UAEPassSuccess': () => import('./signin/IdentityPage'),
  'NativeMobile.GluuLogout_new': () => import('./signin/LogoutPage'),
  'NativeMobile.PG_Authentication_Enable': () => import('./lock/LockOffer'),
  'NativeMobile.PG_Biometric_Settings': () => import('./lock/LockSettings'),
  'Reserve_Public_Park.GluuLogin_UAEPAss_2': () => import('./signin/SignIn'),
  'NativeMobile.GluuLogin': () => import('./signin/SignIn'),
  'UserManagement.ForgotPassword': () => import('./recovery/ForgottenPassword'),
  'UserManagement.ForgotPassword_AR': () => import('./recovery/ForgottenPassword'),
  'UserManagement.ForgotUsername': () => import('./recovery/ForgottenUserName'),
  'UserManagement.ForgotUsername_AR': () => import('./recovery/ForgottenUserName'),
  'UserManagement.RegisterPublicUser': () => import('./registration/RegisterPublicUser'),
  'UserManagement.RegisterPublicUser_AR_C': () => import('./registration/RegisterPublicUser'),
  'UserManagement.UserSaved_Details_NewEdit': () => import('./profile/MyProfile'),
  'UserManagement.UserSaved_Details_NewEdit_AR': () => import('./profile/MyProfile'),
  'Main.RedirectAppURL_UAEPAss': () => import('./signin/IdentityPage'),
  'UserManagement.Show_UserConfirmation': () => import('./registration/Registered'),
  'UserManagement.RegisterPublicUser_EDIT': () => import('./profile/ModifyUser'),
  'UserManagement.RegisterPublicUser_EDIT_AR': () => import('./profile/ModifyUser'),
  'UserManagement.PG_UAEPassInstallPage': () => import('./signin/IdentityInstall'),
};

/** Where the types of each module are declared. */
export const models = {
  CommonModule: [() => import('./lock/model')],
  GluuAuth: [() => import('./signin/model')],
  NativeMobile: [() => import('./lock/model')],
  UserManagement: [
    () => import('./signin/model'),
    () => import('./recovery/model'),
    () => import('./details/model'),
    () => import('./profile/model'),
  ],
};

/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  ACC: {
    name: ['Sign in and profile', 'تسجيل الدخول والملف الشخصي'],
    words:
      'login log account register registration new password user name username identity uae pass my details change phone number address email دخول حساب حسابي انشاء جديد كلمة المرور السر مستخدم هوية بياناتي تغيير رقم هاتف عنوان بريد',
    // Imported on opening rather than at the top, so that reading this table for a search doesn't
    // load the profile code. The result of showAccount is passed back, so a caller can wait for it
    // and sees its failure.
    open: async () => (await import('./profile/profile')).showAccount(),
  },
};
