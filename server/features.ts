// What each feature of the app finds on its server: actions, pages, settings.
export * as accounts from './accounts';
export * as beachpark from './beachpark';
export * as catalogue from './catalogue';
export * as chat from './chat';
export * as common from './common';
export * as dashboard from './dashboard';
export * as help from './help';
export * as hub from './hub';
export * as instalments from './instalments';
export * as maps from './maps';
export * as outbox from './outbox';
export * as page from './page';
export * as payments from './payments';
export * as pictures from './pictures';
export * as requests from './requests';
export * as search from './search';
export * as start from './start';
