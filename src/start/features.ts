/*
 * Gathers the features under one name each and states what the index of a feature may announce.
 * The code in announced.ts walks through these exports and merges their screens, models and doors,
 * so a feature left out here stays unknown to it. Feature itself is a type and doesn't turn up
 * among the values.
 */
import type { Doors } from '../features/catalogue/doors';
import type { Models } from '../runtime/server/models';

/** What the index of a feature announces. */
export interface Feature {
  /**
   * Maps a screen's name to a function that loads it, so announcing a screen doesn't yet load its
   * code. Names must be unique across features: on merging, the last one wins.
   */
  screens?: Record<string, () => Promise<object>>;
  models?: Models;
  doors?: Doors;
}

export * as accounts from '../features/accounts';
export * as addresses from '../features/addresses';
export * as beachpark from '../features/beachpark';
export * as buildersCard from '../features/buildersCard';
export * as catalogue from '../features/catalogue';
export * as chat from '../features/chat';
export * as dashboard from '../features/dashboard';
export * as dictionary from '../features/dictionary';
export * as food from '../features/food';
export * as help from '../features/help';
export * as housing from '../features/housing';
export * as housingFee from '../features/housingFee';
export * as hub from '../features/hub';
export * as instalments from '../features/instalments';
export * as landmark from '../features/landmark';
export * as media from '../features/media';
export * as parks from '../features/parks';
export * as payments from '../features/payments';
export * as permits from '../features/permits';
export * as pets from '../features/pets';
export * as plots from '../features/plots';
export * as queue from '../features/queue';
export * as requests from '../features/requests';
export * as search from '../features/search';
export * as themedpark from '../features/themedpark';
