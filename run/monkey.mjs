import { needChromium } from './chromium.mjs';
import { freshWalks } from './fresh.mjs';
import { install, run } from './ready.mjs';

// Many people tap and type at random while every tenth answer fails; what broke is told in the end.
//   npm run monkey -- --minutes 5 --people 10 --faults 10 (every how many-th answer; 0: none) --seed 1

install();
needChromium();
await freshWalks();
run('npx', ['tsx', 'run/monkey/run.ts', ...process.argv.slice(2)]);
