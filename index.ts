import { show } from './src/start/show';

void show();
