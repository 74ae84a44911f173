import JsBarcode from 'jsbarcode';

export type Format =
  | 'CODE39'
  | 'CODE128'
  | 'CODE128A'
  | 'CODE128B'
  | 'CODE128C'
  | 'EAN13'
  | 'EAN8'
  | 'EAN5'
  | 'EAN2'
  | 'UPC'
  | 'UPCE'
  | 'ITF14'
  | 'ITF'
  | 'MSI'
  | 'MSI10'
  | 'MSI11'
  | 'MSI1010'
  | 'MSI1110'
  | 'pharmacode'
  | 'codabar';

/** The bars and gaps of a barcode as ones and zeros; nothing when the data doesn't fit the format. */
export function barsOf(data: string, format: Format): string | undefined {
  const drawn: { encodings?: { data: string }[] } = {};
  let fits = true;
  JsBarcode(drawn, data, { format, flat: true, valid: is => (fits = is) });
  return fits ? drawn.encodings?.map(part => part.data).join('') : undefined;
}
