import { build, install, run } from './ready.mjs';

install();
build(['web'], 'dist');
run('npx', ['tsx', 'server/index.ts']);
