export interface ChartRow {
  value: number;
  /** "#" and six hexadecimal digits. */
  color: string;
  desc: string;
}

/** The rows in their order; nothing for a text that holds none. */
export function rowsIn(text: string | undefined): ChartRow[] | undefined {
  let rows: unknown;
  try {
    rows = JSON.parse(text || 'null');
  } catch {
    return undefined;
  }
  if (!Array.isArray(rows)) return undefined;
  return rows.map(row => ({
    value: Number(row?.value) || 0,
    color: /^#[0-9a-f]{6}$/i.test(row?.color) ? row.color : '#cccccc',
    desc: String(row?.desc ?? ''),
  }));
}

/** White or black, whichever stands out more from the colour. */
export function inkOn(color: string): '#ffffff' | '#000000' {
  const [red, green, blue] = [1, 3, 5].map(at => {
    const channel = parseInt(color.slice(at, at + 2), 16) / 255;
    return channel <= 0.03928 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;
  }) as [number, number, number];
  const luminance = 0.2126 * red + 0.7152 * green + 0.0722 * blue;
  const withWhite = 2 / (luminance + 1);
  const withBlack = luminance + 1;
  return withWhite > withBlack ? '#ffffff' : '#000000';
}
