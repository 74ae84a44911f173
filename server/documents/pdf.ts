/*
 * Lays out one A4 page as PDF drawing commands and packs them with the embedded font into a
 * complete file. Text goes in as glyph numbers, not letters, so the measured lengths, the list of
 * widths and the embedded font must all come from the same font file. createPdf collects the
 * commands from top to bottom, while y counts upwards, so lower lines have smaller values. made
 * then numbers the objects and records where each one starts.
 */
import { deflateSync } from 'node:zlib';
import type { Pair } from '../../src/runtime/language';
import { file, glyphCount, glyphOf, widthOf } from './font';
import { drawn } from './letters';

const [width, height, margin, gap] = [595, 842, 48, 16];
export const crimson = '0.6 0.06 0.16';
const ink = '0.2 0.18 0.19';
export const quiet = '0.42 0.38 0.4';

type Place = { at: number; size: number; color?: string; from?: 'left' | 'right' | 'middle' };
const shares = { left: 0, middle: 0.5, right: 1 };
const glyphsOf = (text: string) => [...drawn(text)].map(glyphOf);
const lengthOf = (glyphs: number[], size: number) => (glyphs.reduce((sum, glyph) => sum + widthOf(glyph), 0) * size) / 1000;
export function words(text: string, x: number, { at, size, color = ink, from = 'left' }: Place) {
  const glyphs = glyphsOf(text);
  const length = lengthOf(glyphs, size);
  const hex = glyphs.map(glyph => glyph.toString(16).padStart(4, '0')).join('');
  // Identity-H reads two bytes for each glyph, hence the four hex digits. The start moves left by
  // the text's share of its length: 100 points of text set from the right at x 547 begin at 447.0.
  return `BT /F ${size.toFixed(1)} Tf ${color} rg ${(x - length * shares[from]).toFixed(1)} ${at.toFixed(1)} Td <${hex}> Tj ET`;
}
/** English stands at the left, Arabic at the right, in smaller letters where the line is too short for both. */
function both(pair: Pair, place: Place) {
  const length = pair.reduce((sum, text) => sum + lengthOf(glyphsOf(text), place.size), gap);
  // The room is 595 - 96 = 499 points, and text is never enlarged. A pair that measures 998 with
  // its gap is halved: size 22 becomes 11 and the gap of 16 becomes 8.
  const fitting = { ...place, size: place.size * Math.min(1, (width - 2 * margin) / length) };
  return [words(pair[0], margin, fitting), words(pair[1], width - margin, { ...fitting, from: 'right' })];
}

/** Where a drawing has its room, in points from the lower left corner of the page. */
export interface Frame {
  left: number;
  bottom: number;
  width: number;
  height: number;
}
export interface Paper {
  title: Pair;
  number?: string;
  rows: readonly (readonly [label: Pair, value: Pair | string])[];
  /** Draws between the title and the rows, of which five find room then. */
  draw?(frame: Frame): string[];
}
const drawing: Frame = { left: margin, bottom: height - 510, width: width - 2 * margin, height: 322 };

/** A document of the city on one page, in both languages, as base64 text. */
export function createPdf({ title, number, rows, draw }: Paper) {
  // The first row's baseline is at 306 under a drawing and at 626 without one. Rows are 58 apart,
  // so under a drawing the fifth is at 74 with its rule at 40; a sixth would put its value at -4,
  // below the page.
  const top = draw ? drawing.bottom - 26 : height - 216;
  const content = [
    `${crimson} rg 0 ${height - 84} ${width} 84 re f`,
    ...both(['Varno Municipality', 'بلدية فارنو'], { at: height - 52, size: 20, color: '1 1 1' }),
    ...both(title, { at: height - 140, size: 22, color: crimson }),
    ...(number ? both([`No. ${number}`, `رقم ${number}`], { at: height - 166, size: 12, color: quiet }) : []),
    ...(draw?.(drawing) ?? []),
    ...rows.flatMap(([label, value], row) => {
      const at = top - 58 * row;
      const said: Pair = typeof value === 'string' ? [value, value] : value;
      return [
        ...both(label, { at, size: 11, color: quiet }),
        ...both(said, { at: at - 20, size: 15 }),
        `0.9 0.87 0.88 rg ${margin} ${at - 34} ${width - 2 * margin} 0.7 re f`,
      ];
    }),
  ].join('\n');
  return made(content).toString('base64');
}

function made(content: string) {
  // Length counts the packed bytes, by which a reader finds the end of the data; the font's
  // Length1 gives its size before packing.
  const stream = (data: Buffer, more = '') => {
    const packed = deflateSync(data);
    return Buffer.concat([
      Buffer.from(`<< /Filter /FlateDecode /Length ${packed.length}${more} >>\nstream\n`),
      packed,
      Buffer.from('\nendstream'),
    ]);
  };
  const widths = Array.from({ length: glyphCount }, (_, glyph) => widthOf(glyph)).join(' ');
  // An object's number is its place in this list plus one, and references such as '4 0 R' are
  // written out by hand. Moving or inserting an entry means changing them too.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${width} ${height}] /Resources << /Font << /F 5 0 R >> >> /Contents 4 0 R >>`,
    stream(Buffer.from(content)),
    '<< /Type /Font /Subtype /Type0 /BaseFont /Cairo /Encoding /Identity-H /DescendantFonts [6 0 R] >>',
    `<< /Type /Font /Subtype /CIDFontType2 /BaseFont /Cairo /CIDSystemInfo << /Registry (Adobe) /Ordering (Identity) /Supplement 0 >> /CIDToGIDMap /Identity /FontDescriptor 7 0 R /W [0 [${widths}]] >>`,
    '<< /Type /FontDescriptor /FontName /Cairo /Flags 4 /FontBBox [-500 -600 2000 1400] /ItalicAngle 0 /Ascent 1303 /Descent -571 /CapHeight 700 /StemV 80 /FontFile2 8 0 R >>',
    stream(file, ` /Length1 ${file.length}`),
  ];
  const parts = [Buffer.from('%PDF-1.7\n')];
  const places = objects.map((object, i) => {
    // Measured before the object is added, so it is the byte offset where the object starts: 9 for
    // the first, right after the header line. Buffers are used throughout because these offsets
    // count bytes, not characters.
    const place = parts.reduce((sum, part) => sum + part.length, 0);
    parts.push(Buffer.from(`${i + 1} 0 obj\n`), Buffer.from(object as string), Buffer.from('\nendobj\n'));
    return place;
  });
  const end = parts.reduce((sum, part) => sum + part.length, 0);
  // Each entry must be exactly 20 bytes long, including the blank before the line break.
  const table = places.map(place => `${String(place).padStart(10, '0')} 00000 n \n`).join('');
  parts.push(
    Buffer.from(
      `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${end}\n%%EOF`,
    ),
  );
  return Buffer.concat(parts);
}
