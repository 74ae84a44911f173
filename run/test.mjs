import { readFileSync } from 'node:fs';
import { needChromium } from './chromium.mjs';
import { install, run } from './ready.mjs';

// npm test -- parks checks one feature: its unit tests and its walks, after the types and the linter.

install();
needChromium();
run('npx', ['tsc']);
run('npx', ['oxlint', '--deny-warnings']);
const chosen = process.argv.slice(2);
const report = 'dist/tests.json';
try {
  run('npx', ['vitest', 'run', '--reporter=default', '--reporter=json', `--outputFile=${report}`, ...(chosen.length ? ['--maxConcurrency=4', ...chosen] : [])]);
} finally {
  const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(report, 'utf8'));
  console.log(`${numPassedTests} passed, ${numFailedTests} failed`);
}
