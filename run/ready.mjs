import { execFile, spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, renameSync, rmdirSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { dealOut } from './scripts.mjs';

/** Runs a command in the open, and says whether all went well. */
export const succeeds = (command, args, options = {}) =>
  spawnSync(command, args, { stdio: 'inherit', shell: process.platform === 'win32', ...options }).status === 0;
/** Without it nothing else makes sense. */
export const run = (...given) => void (succeeds(...given) || process.exit(1));

/** Runs a command beside others; what it prints is shown only when it fails. */
export async function runQuietly(command, args, options = {}) {
  try {
    await promisify(execFile)(command, args, { shell: process.platform === 'win32', maxBuffer: 1e8, ...options });
  } catch (error) {
    console.error(`${error.stdout}${error.stderr}`);
    throw new Error(`${command} ${args.join(' ')} has failed`);
  }
}

/** Installs the packages that are missing. */
export function install() {
  const marker = 'node_modules/.package-lock.json';
  const isInstalled = existsSync(marker) && statSync(marker).mtimeMs >= statSync('package-lock.json').mtimeMs;
  if (!isInstalled) run('npm', ['ci', '--no-audit', '--no-fund']);
}

export const buildEnv = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
/** Builds the app, or another one in this house, for one or more platforms. */
export async function build(platforms, folder, project = '.') {
  const chosen = platforms.flatMap(platform => ['--platform', platform]);
  console.log(`Builds ${folder} for ${platforms.join(', ')}`);
  await runQuietly('npx', ['expo', 'export', ...chosen, '--output-dir', `${folder}/new`], { env: buildEnv, cwd: project });
  const to = join(project, folder);
  for (const part of readdirSync(join(to, 'new'))) {
    // what else lies there stays
    rmSync(join(to, part), { recursive: true, force: true });
    renameSync(join(to, 'new', part), join(to, part));
  }
  rmdirSync(join(to, 'new'));
  if (project === '.' && platforms.includes('web')) lightenStart(folder);
}

/** The page asks for home's scripts alone, and begins when they are there. What only later screens need is fetched by loadPart.cjs. */
function lightenStart(folder) {
  const page = join(folder, 'index.html');
  const { start, shared } = dealOut(folder);
  const scripts = start.map(script => `<script src="${script}" defer fetchpriority="high"></script>`).join('');
  const html = readFileSync(page, 'utf8')
    .replace(/<script src="[^"]*__common-[^"]*" defer><\/script>/, `<link id="shared-code" href="${shared}">`)
    .replace(/<script src="[^"]*\/index-[^"]*" defer><\/script>/, scripts)
    .replace('</head>', () => `<script>${readFileSync('run/opening.js', 'utf8')}</script></head>`);
  writeFileSync(page, html);
}
