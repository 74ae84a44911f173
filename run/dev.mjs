/*
 * Two child processes run side by side: the watched server on PORT, or 8100 without it, and the
 * web app on 8081, each told the other's address through its environment.
 */
import { spawn } from 'node:child_process';
import { createRequire } from 'node:module';
import { install } from './ready.mjs';

// The app with fast refresh, beside the local server, which starts anew whenever its files change.

install();
const { resolve } = createRequire(import.meta.url);
const port = process.env.PORT ?? '8100';
const app = '8081';
const start = (tool, args, env) => spawn(process.execPath, [resolve(tool), ...args], { stdio: 'inherit', env: { ...process.env, ...env } });
const running = [
  start('tsx/cli', ['watch', 'server/index.ts'], { PORT: port, APP_ORIGIN: `http://localhost:${app}` }),
  start('expo/bin/cli', ['start', '--web', '--port', app], { EXPO_PUBLIC_SERVER: `http://localhost:${port}`, EXPO_NO_TELEMETRY: '1' }),
];
const stop = () => running.forEach(part => part.kill());
// Whichever part ends first takes the other with it, so neither is left holding its port.
for (const part of running) part.once('exit', stop);
for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, stop);
