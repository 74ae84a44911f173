import { build, install, run } from './ready.mjs';
import { needChromium } from './chromium.mjs';

install();
needChromium();
run('npx', ['tsc']);
run('npx', ['oxlint', '--deny-warnings']);
build(['web'], 'dist');
run('npx', ['vitest', 'run']);
