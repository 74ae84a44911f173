import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './ready.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome'];

/** The browser that the walks use: named by the setting CHROMIUM, or found on PATH. */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? '').split(delimiter);
  return folders.flatMap(folder => names.map(name => join(folder, name))).find(existsSync);
}

/** Installs it from Debian's packages where this user may; else says in one line what to install. */
export function needChromium() {
  if (findChromium()) return;
  if (existsSync('/usr/bin/apt-get') && process.getuid?.() === 0) {
    run('apt-get', ['update', '-qq']);
    run('apt-get', ['install', '-y', '-qq', 'chromium', 'fonts-noto-core']);
  }
  if (findChromium()) return;
  console.error('The walks through the app need Chromium: install it, or name it in the setting CHROMIUM.');
  process.exit(1);
}
