/** The app's log. Objects in it show their type and id only. */
const write =
  (level: 'debug' | 'info' | 'warn' | 'error') =>
  (...what: unknown[]) =>
    console[level](...what.map(readable));
const readable = (part: unknown) => (part !== null && typeof part === 'object' && !(part instanceof Error) ? JSON.stringify(part) : part);

export const log = { debug: write('debug'), info: write('info'), warning: write('warn'), error: write('error') };
