/*
 * Answers what the app asks whoever uses it, signed in or not: whether they are a guest, who they
 * are, which build is current and whether a language can change. The session decides the answers
 * about people, while `build` and `settings` supply the rest. The store addresses in `settings`
 * lead to the pages served here, so the paths must stay the same in both.
 */
import * as model from '../src/common/model';
import { AnalyticsUser, BuildDetails } from '../src/common/model';
import { create } from '../src/runtime/objects';
import { gatewayToken } from './gateway';
import { answers, type Feature } from './serve';
import { isGuest, nameForSignIn } from './sessions';

export const actions = answers(model, {
  Check_AnynmousRole: (_, session) => isGuest(session),
  Act_IsAnonymus: (_, session) => isGuest(session),
  MF_SyncEntities: () => true,
  MF_API_ENCODED_TOKEN: () => gatewayToken,

  Check_UserAnynmousRole_Analytics: (_, session) =>
    create(AnalyticsUser, {
      IsAnonymous: isGuest(session),
      beaconUrl: '/telemetry/actions',
      applicationId: 'city-services',
      Name: session.person?.name ?? 'guest',
    }),

  // Reads `settings` and `build`, which are declared further down; that works because it runs only
  // when called. Both platforms share one version and one flag, so setting `isRequired` demands
  // the update on Android and iPhone alike.
  ACT_getBuildDetails: () =>
    create(BuildDetails, {
      AndroidShareURL: settings['CommonModule.ANDROID_STORE_URL'],
      IOSShareURL: settings['CommonModule.IOS_STORE_URL'],
      IsAndriodUpdate: build.isRequired,
      IOSUpdateFlag: build.isRequired,
      BuildVersionAndroid: build.version,
      BuildVersionIos: build.version,
      ReleaseDate: '01/12/2026',
    }),

  Act_LanguageChangeRequired_Anony: () => true,
  /** The person signs in again and says which language: what fails before that has changed nothing. */
  ChangeLanguage: (_, session) => session.person && nameForSignIn(session, session.person),

  // Fills the object that the app sent instead of returning one, and leaves it alone when nobody
  // is signed in. The person's own name stands in only when no `PotalUserName` is set.
  GET_LoggedIn_User({ PortalUser_LoginUser: details }, { person }) {
    if (!person || !details) return;
    const { EmailID, MobileNo, Gender, PotalUserName = person.name } = person.about;
    Object.assign(details, { UniqueID: person.id, EmailID, MobileNo, Gender, PotalUserName });
  },
});
/** The build that the stores hold, and whether every phone must have it. */
export const build = { version: '1.0.0.1', isRequired: false };

/**
 * Returns a function that builds the page when it is asked for.
 */
const store = (name: string) => () =>
  `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
  <title>City Services</title><body style="font: 18px/1.5 system-ui; text-align: center; padding: 3em 1em; color: #333">
  <h1 style="color: #9a102a">City Services</h1><p>This page stands for the app’s page in the ${name} store.</p></html>`;

export const pages: Feature['pages'] = {
  '/store/android': store('Android'),
  '/store/ios': store('iPhone'),
};

export const settings = {
  'CommonModule.ANDROID_STORE_URL': '/store/android',
  'CommonModule.IOS_STORE_URL': '/store/ios',
  'CommonModule.Const_AppSyncKey': 'AppSyncStatus',
  'CommonModule.ENV_NAME': 'local',
  'CommonModule.MAP_DIRECTIONS_URL': '',
  'CommonModule.MAP_ROUTE_URL': '',
};
