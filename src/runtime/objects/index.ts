// All that a model and the local server need: it draws in no screen code.
export * from './fields';
export { serverAction, type ServerAction } from './actions';
export { commit, refresh, remove, rollback, stored } from './commit';
export { child, children, create } from './objects';
export { Domain, domain, registerTypes, type Type } from './types';
