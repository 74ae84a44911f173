import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';

/** Runs a command in the open; what it prints is seen. */
export function run(command, args, options = {}) {
  execFileSync(command, args, { stdio: 'inherit', shell: process.platform === 'win32', ...options });
}

/** Installs the packages that are missing. */
export function install() {
  const marker = 'node_modules/.package-lock.json';
  const isInstalled = existsSync(marker) && statSync(marker).mtimeMs >= statSync('package-lock.json').mtimeMs;
  if (!isInstalled) run('npm', ['ci', '--no-audit', '--no-fund']);
}

const quietly = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
/** Builds the app, or another one in this house, for one or more platforms. */
export function build(platforms, folder, project = '.') {
  const chosen = platforms.flatMap(platform => ['--platform', platform]);
  run('npx', ['expo', 'export', ...chosen, '--output-dir', folder], { env: quietly, cwd: project });
  if (platforms.includes('web')) lightenStart(resolve(project, folder, 'index.html'));
}

/** What only later screens need is fetched when the browser has nothing else to do; see loadPart.cjs. */
function lightenStart(page) {
  const html = readFileSync(page, 'utf8');
  writeFileSync(page, html.replace(/<script src="([^"]*__common[^"]*)" defer><\/script>/, '<link id="shared-code" rel="prefetch" as="script" href="$1">'));
}
