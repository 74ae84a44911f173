import { execFile } from 'node:child_process';
import { promisify } from 'node:util';
import { findChromium, quiet, whole } from '../chromium.mjs';

/** The newest version that runs on Node 20. Nothing else needs it: npx fetches it the first time. */
const lighthouse = 'lighthouse@12.8.2';

/** What Lighthouse says of a page on its usual phone, which has never seen it: points up to 100, and times in ms. */
export async function judge(address) {
  const flags = ['--headless', ...quiet, ...(process.getuid?.() === 0 ? ['--no-sandbox'] : [])];
  const options = ['--only-categories=performance', '--output=json', '--quiet', `--chrome-flags=${flags.join(' ')}`];
  const { stdout } = await promisify(execFile)('npx', ['--yes', lighthouse, address, ...options], {
    env: { ...process.env, CHROME_PATH: findChromium(whole) },
    maxBuffer: 1e8,
  });
  const { categories, audits } = JSON.parse(stdout);
  return {
    performance: categories.performance.score * 100,
    largestPaint: audits['largest-contentful-paint'].numericValue,
    blocked: audits['total-blocking-time'].numericValue,
  };
}
