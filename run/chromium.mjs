import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { succeeds } from './ready.mjs';

/** What people use. */
export const whole = ['chromium', 'chromium-browser', 'google-chrome'];
/** The same without its windows comes first: a walk costs half as much in it. */
const light = ['chromium-headless-shell', ...whole];

/** Without these a browser on a closed network spends its time looking for home. */
export const quiet = ['--disable-background-networking', '--disable-quic', '--disable-component-update', '--disable-sync'];

/** A browser named by the setting CHROMIUM, or found on PATH. */
export function findChromium(names = light) {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap(name => folders.map(folder => join(folder, name))).find(existsSync);
}

/** Installs the first of them from Debian's packages where this user may; else says in one line what to install. */
export function needChromium(names = light) {
  if (findChromium(names.slice(0, 1))) return;
  if (existsSync('/usr/bin/apt-get') && process.getuid?.() === 0) {
    succeeds('apt-get', ['update', '-qq']);
    succeeds('apt-get', ['install', '-y', '-qq', names[0], 'fonts-noto-core']);
  }
  if (findChromium(names)) return;
  console.error('The walks through the app need Chromium: install it, or name it in the setting CHROMIUM.');
  process.exit(1);
}
