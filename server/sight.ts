// The city's eyes: what is on a photo decides which service fits it and whether it shows garbage. This server can't see,
// so it goes by the photo's shape: an upright one shows a full bin, a lying one a cat, a square one a cup.

export type Seen = 'bin' | 'cat' | 'cup';

/** What is on a photo; nothing when it is none. */
export function seenOn(base64 = ''): Seen | undefined {
  const size = sizeOf(Buffer.from(base64, 'base64'));
  if (!size) return undefined;
  const [width, height] = size;
  return width < height ? 'bin' : width > height ? 'cat' : 'cup';
}

const png = Buffer.from('89504e470d0a1a0a', 'hex');
function sizeOf(file: Buffer): readonly [width: number, height: number] | undefined {
  if (file.length > 24 && file.subarray(0, 8).equals(png)) return [file.readUInt32BE(16), file.readUInt32BE(20)];
  if (file.length < 4 || file.readUInt16BE(0) !== 0xffd8) return undefined;
  for (let at = 2; at + 9 < file.length; at += 2 + file.readUInt16BE(at + 2)) {
    const marker = file.readUInt16BE(at);
    const isFrame = marker >= 0xffc0 && marker <= 0xffcf && ![0xffc4, 0xffc8, 0xffcc].includes(marker);
    if (isFrame) return [file.readUInt16BE(at + 7), file.readUInt16BE(at + 5)];
  }
  return undefined;
}
