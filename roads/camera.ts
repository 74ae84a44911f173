import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { barsOf, type Format } from '../src/widgets/BarCodeGenerator/bars';

/** What a camera sees of a barcode: a film of one picture, which the browser plays for ever. */
function filmOf(code: string, format: Format) {
  const [width, height, bar] = [640, 480, 3];
  const bars = barsOf(code, format)!;
  const margin = Math.floor((width - bars.length * bar) / 2);
  const line = Buffer.alloc(width, 235);
  for (let x = 0; x < bars.length * bar; x++) if (bars[Math.floor(x / bar)] === '1') line[margin + x] = 16;
  const file = join(mkdtempSync(join(tmpdir(), 'camera-')), 'barcode.y4m');
  writeFileSync(
    file,
    Buffer.concat([
      Buffer.from(`YUV4MPEG2 W${width} H${height} F5:1\nFRAME\n`),
      Buffer.alloc(width * height, line),
      Buffer.alloc((width * height) / 2, 128),
    ]),
  );
  return file;
}

/** What starts a browser whose camera sees a barcode, for `prepareWalks`. */
export const seeing = (code: string, format: Format) => [
  '--use-fake-device-for-media-stream',
  '--use-fake-ui-for-media-stream',
  `--use-file-for-fake-video-capture=${filmOf(code, format)}`,
];
