import { readFileSync } from 'node:fs';
import { buildForWalks, buildPhones, install, run } from './ready.mjs';
import { needChromium } from './chromium.mjs';

install();
needChromium();
run('npx', ['tsc']);
run('npx', ['oxlint', '--deny-warnings']);
buildForWalks();
buildPhones('dist/phone');
const report = 'dist/tests.json';
try {
  run('npx', ['vitest', 'run', '--reporter=default', '--reporter=json', `--outputFile=${report}`]);
} finally {
  const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(report, 'utf8'));
  console.log(`${numPassedTests} passed, ${numFailedTests} failed`);
}
