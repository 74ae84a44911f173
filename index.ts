import { show } from './src/start/show';

if (__DEV__) require('expo'); // fast refresh
void show();
