// Every feature of the app: its index announces its screens and its models.
export * as accounts from '../features/accounts';
export * as beachpark from '../features/beachpark';
export * as catalogue from '../features/catalogue';
export * as chat from '../features/chat';
export * as dashboard from '../features/dashboard';
export * as help from '../features/help';
export * as hub from '../features/hub';
export * as instalments from '../features/instalments';
export * as landmark from '../features/landmark';
export * as parks from '../features/parks';
export * as payments from '../features/payments';
export * as requests from '../features/requests';
export * as search from '../features/search';
export * as themedpark from '../features/themedpark';
