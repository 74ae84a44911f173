// The models of what the synchronisation brings to everybody: they are there before it comes. Others are loaded when they
// are needed.
export * as common from '../common/model';
export * as signIn from '../features/accounts/signin/model';
export * as subscription from '../features/beachpark/subscription/model';
export * as catalogue from '../features/catalogue/model';
export * as visit from '../features/landmark/visit/model';
export * as fines from '../features/payments/fines/model';
export * as park from '../features/themedpark/model';
