import * as accounts from './accounts';
import * as common from './common';
import * as dashboard from './dashboard';
import * as happiness from './happiness';
import * as map from './map';
import * as outbox from './outbox';
import * as pictures from './pictures';
import * as start from './start';
import type { Feature } from './serve';

/** Everything that the app finds on its server, feature by feature. */
const features: Feature[] = [start, accounts, common, dashboard, happiness, map, outbox, pictures];

const all = <Kind extends 'actions' | 'pages' | 'settings' | 'secrets'>(kind: Kind) => Object.assign(Object.create(null), ...features.map(feature => feature[kind])) as NonNullable<Feature[Kind]>;
export const actions = all('actions');
export const pages = all('pages');
export const settings = all('settings');
export const secrets = all('secrets');
export const synchronised: NonNullable<Feature['synchronised']> = session => features.flatMap(feature => feature.synchronised?.(session) ?? []);
