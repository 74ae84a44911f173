/**
 * Types for chromium.mjs; called without names, both functions use its default list.
 */
export const quiet: string[];
export function findChromium(names?: string[]): string | undefined;
export function needChromium(names?: string[]): void;
