import { webcrypto } from 'node:crypto';

// Every browser has it, jsdom doesn't.
Object.defineProperty(globalThis, 'crypto', { value: webcrypto });
