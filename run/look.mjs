/*
 * Takes pictures in one of two ways, chosen by the first name on the command line. A name with a
 * dot is a screen: the walks' build is renewed and roads/look.ts gets the names. Any other is a
 * feature, whose walk vitest runs. LOOK and SMALL carry the switches to either through the
 * environment.
 */
import { needChromium } from './chromium.mjs';
import { freshWalks } from './fresh.mjs';
import { install, run } from './ready.mjs';

const help = `Leaves pictures in dist/look, in both languages, 390 and 320 wide.

  npm run look -- Main.DashBoardFooter                         a screen by its name, for a guest
  npm run look -- Main.DashBoardFooter --as maryam.alhashimi   for one of the city's sample people
  npm run look -- payments                                     where the walks of a feature call look('name')
  npm run look -- payments --every                             each screen that they come by
  npm run look -- payments -t 'who pays a fine'                where one of them does
  npm run look -- payments --small                             on a phone of 320 x 568 with letters half as large again

A screen that shows an object is reached by a walk: write \`await walk.look('voucher')\` where it stands.`;

const [every, small] = ['--every', '--small'].map(way => process.argv.includes(way));
/**
 * What is left is passed on in its order: `payments -t 'who pays'` becomes roads/payments.road.ts,
 * -t and the pattern.
 */
const names = process.argv.slice(2).filter(name => name !== '--every' && name !== '--small');
if (!names.length || names.includes('--help')) {
  console.log(help);
  process.exit();
}
install();
needChromium();
const env = { ...process.env, LOOK: every ? 'every' : '1', SMALL: small ? '1' : '' };
const isScreen = names[0].includes('.');
if (isScreen) {
  await freshWalks();
  run('npx', ['tsx', 'roads/look.ts', ...names], { env });
} else run('npx', ['vitest', 'run', '--project', 'roads', ...names.map((name, i) => (i ? name : `roads/${name}.road.ts`))], { env });
