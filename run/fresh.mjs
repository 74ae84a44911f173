import { existsSync, readdirSync, readFileSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { build, buildEnv, runQuietly } from './ready.mjs';

const sources = ['src', 'assets', 'public', 'roads/bench', 'run', 'index.ts', 'app.json', 'metro.config.cjs', 'package-lock.json'];

/** Builds what the chosen walks take, if anything has changed since. */
export default async function fresh(project) {
  const { testFiles } = await project.globTestFiles(project.vitest.filenamePattern);
  const takes = name => testFiles.some(file => file.endsWith(`/${name}.road.ts`));
  const isOnPhones = testFiles.some(file => readFileSync(file, 'utf8').includes("from './phone'"));
  await Promise.all([
    freshWalks(),
    isOnPhones && renew('dist/phone', buildPhones),
    takes('opening') && renew('dist', () => build(['web'], 'dist')),
  ]);
}
export const freshWalks = () => renew('dist/walks', buildBrowsers);

async function renew(folder, build) {
  const marker = `${folder}/fresh`;
  if (existsSync(marker) && changedAt() < statSync(marker).mtimeMs) return;
  rmSync(marker, { force: true });
  const begun = new Date();
  await build();
  writeFileSync(marker, '');
  utimesSync(marker, begun, begun); // what was changed meanwhile counts
}
function changedAt() {
  const files = sources.flatMap(source => [
    source,
    ...(statSync(source).isDirectory() ? readdirSync(source, { recursive: true }).map(file => `${source}/${file}`) : []),
  ]);
  return Math.max(...files.filter(file => !file.includes('/.expo')).map(file => statSync(file).mtimeMs));
}

/** With all that the app warns of while it is developed, and with screens of their own for the widgets. */
const buildBrowsers = () =>
  runQuietly('npx', ['expo', 'export', '--dev', '--no-minify', '--platform', 'web', '--output-dir', '../../dist/walks'], {
    env: { ...buildEnv, EXPO_NO_BUNDLE_SPLITTING: '1' }, // while developing, parts of one name would overwrite each other
    cwd: 'roads/bench',
  });

/** What the phones run, as a text that Node can read too, for the walks' own server. */
const buildPhones = () =>
  runQuietly('npx', ['expo', 'export', '--platform', 'android', '--platform', 'ios', '--no-bytecode', '--output-dir', 'dist/phone'], {
    env: { ...buildEnv, EXPO_PUBLIC_SERVER: 'http://city' },
  });
