/*
 * Runs the type check, linter and formatter beside the tests, and ends with exit code 1 if any of
 * them fails. The three are started first as processes of their own, so they work on while
 * succeeds blocks this one.
 */
import { existsSync, readFileSync, rmSync } from 'node:fs';
import { needChromium } from './chromium.mjs';
import { install, runQuietly, succeeds } from './ready.mjs';

// npm test -- parks checks one feature: besides types, linter and formatter, its unit tests and its walks.

install();
needChromium();
const checks = Promise.allSettled([
  runQuietly('npx', ['tsc']),
  runQuietly('npx', ['oxlint', '--deny-warnings']),
  runQuietly('npx', ['oxfmt', '--check']),
]);
const chosen = process.argv.slice(2);
const report = 'dist/tests.json';
// Otherwise a run that breaks off before it writes its report would show the counts of the one
// before.
rmSync(report, { force: true });
const isFine = succeeds('npx', [
  'vitest',
  'run',
  '--reporter=default',
  '--reporter=json',
  `--outputFile=${report}`,
  ...(chosen.length ? ['--maxConcurrency=4', ...chosen] : []),
]);
if (existsSync(report)) {
  const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(report, 'utf8'));
  console.log(`${numPassedTests} passed, ${numFailedTests} failed`);
}
const failed = (await checks).filter(({ reason }) => reason);
for (const { reason } of failed) console.error(reason.message);
if (!isFine || failed.length) process.exitCode = 1;
