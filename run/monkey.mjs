/*
 * Turns away unknown options before any slow preparation, then renews the walks' build and hands
 * the options on to run/monkey/run.ts.
 */
import { needChromium } from './chromium.mjs';
import { freshWalks } from './fresh.mjs';
import { install, run } from './ready.mjs';

const help = `Many people tap and type at random while some answers fail; what broke is told in the end.

  npm run monkey                   10 people for 5 minutes, every tenth answer fails
  npm run monkey -- --minutes 1    for another time
  npm run monkey -- --people 4     another number of people
  npm run monkey -- --faults 20    every twentieth answer fails (0: none)
  npm run monkey -- --seed 2       other errands and taps`;

/**
 * The help text is the list of options: --seed=2 is looked up as '--seed ' with its space. --help
 * isn't in it, so it ends here too, with exit code 0.
 */
const strange = process.argv.find(word => word.startsWith('--') && !help.includes(`${word.split('=')[0]} `));
if (strange) {
  console.log(help);
  process.exit(strange === '--help' ? 0 : 1);
}
install();
needChromium();
await freshWalks();
run('npx', ['tsx', 'run/monkey/run.ts', ...process.argv.slice(2)]);
