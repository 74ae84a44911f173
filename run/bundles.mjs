/*
 * Builds the app for web, Android and iOS into dist/all.
 */
import { build } from './ready.mjs';

await build(['web', 'android', 'ios'], 'dist/all');
