/*
 * Installs missing packages, builds the web app into dist and runs the server.
 */
import { build, install, run } from './ready.mjs';

install();
await build(['web'], 'dist');
run('npx', ['tsx', 'server/index.ts']);
