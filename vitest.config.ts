import { defineConfig } from 'vitest/config';

/** The browser's version of the app, as Metro would put it together. */
const app = {
  resolve: {
    alias: [
      { find: /^react-native$/, replacement: 'react-native-web' },
      { find: /^expo$/, replacement: 'expo-modules-core' },
    ],
    extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.web.js', '.js', '.mjs', '.json'],
    mainFields: ['module', 'main'],
  },
  define: { __DEV__: 'true', 'process.env.EXPO_OS': '"web"' },
};
const server = { deps: { inline: [/expo/, /react-native/] } };

export default defineConfig({
  // A busy machine takes its time, and some tests are about time.
  test: {
    silent: 'passed-only',
    maxConcurrency: 2, // walks side by side in each of the files that run side by side
    projects: [
      {
        ...app,
        test: {
          name: 'code',
          environment: 'jsdom',
          include: ['src/**/*.test.{ts,tsx}', 'server/**/*.test.ts'],
          server,
          pool: 'vmThreads',
          setupFiles: 'run/jsdom.mjs',
          testTimeout: 30_000,
          retry: 1,
        },
      },
      {
        ...app,
        test: {
          name: 'roads',
          environment: 'node',
          include: ['roads/*.road.ts'],
          globalSetup: 'run/fresh.mjs',
          server,
          maxWorkers: '50%',
          sequence: { groupOrder: 1 },
          testTimeout: process.env.LOOK ? 900_000 : 120_000, // pictures take their time
          hookTimeout: 60_000,
          expect: { poll: { timeout: 20_000 } },
          retry: 1,
        },
      },
    ],
  },
});
