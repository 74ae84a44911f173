/*
 * English titles that all share one Arabic text, which stands second in each pair.
 */
import type { Pair } from '../../runtime';

const arabic = 'نظام فارنو لتراخيص البناء';
export const permits: Pair = ['Varno BPS', arabic];
export const overview: Pair = ['Varno BPS Overview', arabic];
export const building: Pair = ['Building', arabic];
export const timeline: Pair = ['Application TimeLine', arabic];
