import { build } from './ready.mjs';

build(['web', 'android', 'ios'], 'dist/all');
