import type { Pair } from '../../runtime';
import type { PictureSource } from '../../runtime/device/files';

/** Phones open their camera app. */
export const WebcamSheet = (_: { title: Pair; chosen(source?: PictureSource): void }) => null;
