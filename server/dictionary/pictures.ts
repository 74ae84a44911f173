/*
 * Holds SVG drawings as strings keyed by an Arabic meaning, and serves each one as a picture at an
 * address made from that meaning. The small helpers build shapes once, when the module loads; the
 * route then only adds the background and the outer svg element. pictureOf percent-encodes the
 * meaning into the address and yields undefined where there is no drawing. The route does no
 * decoding of its own, so it relies on the path arriving already decoded, or no Arabic key would
 * match.
 */
import type { Feature } from '../serve';

/**
 * The fill has to be switched off, because SVG fills a path with black unless told otherwise.
 * Round ends add half the width at both tips: 'M20 42h12' at width 3 paints from x 18.5 to 33.5,
 * not from 20 to 32.
 */
const line = (colour: string, width: number, path: string) =>
  `<path fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" d="${path}"/>`;
/**
 * Shapes are painted in the order they are joined, later ones on top. In the first drawing the
 * pale pane from (38,34) to (92,116) must come before the white bars, or it would hide them.
 */
const fill = (colour: string, path: string) => `<path fill="${colour}" d="${path}"/>`;
/**
 * Discs on one centre make rings: the car's wheel is a dark disc of radius 12 under a light one of
 * radius 5, which leaves a dark band 7 wide.
 */
const disc = (colour: string, x: number, y: number, radius: number) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${colour}"/>`;

/** What words stand for, by their meaning. */
// oxfmt-ignore
const drawings: Record<string, string | undefined> = {
  'نافذة': fill('#cfeaf2', 'M38 34h54v82H38z') + fill('#fff', 'M63 34h4v82h-4zM38 72h54v4H38z') + fill('#7d5a35', 'M14 30h24v90H14zM92 30h24v90H92z') + line('#a37a52', 3, 'M20 42h12M20 54h12M20 66h12M20 78h12M20 90h12M20 102h12M98 42h12M98 54h12M98 66h12M98 78h12M98 90h12M98 102h12') + fill('#5b3f22', 'M10 24h110v7H10zM10 118h110v8H10z'),
  'ملعقة': `<g transform="rotate(28 65 75)">${line('#8f9aa3', 7, 'M65 66v62')}<ellipse cx="65" cy="42" rx="18" ry="27" fill="#b9c3ca"/><ellipse cx="65" cy="42" rx="12" ry="20" fill="#dfe6ea"/></g>`,
  'سيارة': fill('#b71e3d', 'M14 92q0-14 12-16l10-3 10-20q3-6 10-6h22q7 0 11 5l14 20 8 2q8 2 8 11v10q0 4-4 4H18q-4 0-4-4z') + fill('#cfeaf2', 'M46 72l7-14q2-3 5-3h7v17zM71 55h7q4 0 6 3l9 14H71z') + disc('#333', 38, 98, 12) + disc('#dfe6ea', 38, 98, 5) + disc('#333', 94, 98, 12) + disc('#dfe6ea', 94, 98, 5) + fill('#e9b44c', 'M113 82h6v7h-6z'),
  'نقود': fill('#3f8f8a', 'M16 44h98v46H16z') + fill('#cbe3e0', 'M22 50h86v34H22z') + disc('#3f8f8a', 65, 67, 12) + [[38, 104], [62, 112], [86, 102]].map(([x, y]) => disc('#b8862b', x!, y! + 3, 15) + disc('#e9b44c', x!, y!, 15) + disc('#f3d48a', x!, y!, 9)).join(''),
  'بطانية': fill('#7d0c22', 'M20 88h90v20q0 5-5 5H25q-5 0-5-5z') + fill('#b71e3d', 'M20 64h90v24H20z') + fill('#d0566d', 'M25 40h80q5 0 5 5v19H20V45q0-5 5-5z') + line('#f3d48a', 3, 'M30 52h12M52 52h12M74 52h12M96 52h6M30 76h12M52 76h12M74 76h12M96 76h6M30 100h12M52 100h12M74 100h12M96 100h6'),
  'إبريق شاي': line('#2f6f9d', 7, 'M96 66q20-4 18 14-2 14-22 16') + fill('#2f6f9d', 'M36 58q-10 0-20-14-5-5-9 0 10 30 24 38z') + fill('#3f86b8', 'M30 82q0-34 34-34t34 34q0 30-20 32H50q-20-2-20-32z') + fill('#2f6f9d', 'M46 50q4-12 18-12t18 12z') + disc('#e9b44c', 64, 34, 5) + disc('#fff', 64, 84, 10) + disc('#e55b78', 64, 84, 5),
  'خشب البخور': line('#bcb0b4', 4, 'M54 42q-8-10 0-20M72 40q8-12-1-24') + fill('#5b3f22', 'M42 56l8-14 10 4-4 14zM58 60l4-18 11 3-3 16zM72 58l8-12 9 7-9 12z') + fill('#d99a2b', 'M34 60h62l-8 24H42z') + fill('#b8862b', 'M56 84h18l6 26H50z') + fill('#d99a2b', 'M38 110h54v10H38z') + line('#f3d48a', 3, 'M46 70h38'),
  'إبريق القهوة العربية': line('#b8862b', 7, 'M88 54q24 0 20 28-2 14-18 16') + fill('#d99a2b', 'M46 58q-12-6-32-4 8 20 30 26z') + fill('#e0aa3e', 'M48 46h34l-4 22q18 18 14 38-2 14-12 14H50q-10 0-12-14-4-20 14-38z') + fill('#b8862b', 'M46 46q2-16 19-18 17 2 19 18z') + fill('#b8862b', 'M62 12h6l2 16H60zM52 66h26v5H52z'),
  'فنجان القهوة': line('#bcb0b4', 4, 'M54 46q-7-9 0-18M74 46q7-9 0-18') + fill('#fff', 'M34 58h62q0 38-22 52H56Q34 96 34 58z') + fill('#5b3f22', 'M38 60h54q0 6-1 10H39q-1-4-1-10z') + line('#b71e3d', 3, 'M42 84q6 6 11 0t12 0 12 0 11 0') + fill('#dfe6ea', 'M54 110h22v5H54z'),
  'ثوب الرجل': fill('#fff', 'M50 22h30l26 16 12 44-16 5-10-28 4 76H34l4-76-10 28-16-5 12-44z') + line('#dcd3c6', 2.4, 'M65 30v34M40 60l-3 70M90 60l3 70') + fill('#ece4d8', 'M52 22h26q-3 10-13 10T52 22z') + line('#b8a98f', 2, 'M65 32v26') + fill('#b8a98f', 'M62 56h6l1 14h-8z'),
  'قناع تقليدي لوجه المرأة': fill('#8a6a1f', 'M20 46q45-16 90 0l-4 26q-12 8-28 4l-6 30q-7 8-14 0l-6-30q-16 4-28-4z') + fill('#f3e3cf', 'M30 54q12-6 28 0l-1 12q-16 6-26-1zM72 54q16-6 28 0l-1 11q-10 7-26 1z') + line('#d9b44a', 3, 'M65 44v58') + line('#7d0c22', 3, 'M20 48L6 34M110 48l14-14'),
  'سفينة خشبية': fill('#5fb0c0', 'M0 108h130v42H0z') + fill('#7d5a35', 'M16 94h84l22-14-16 34H32z') + line('#5b3f22', 3.5, 'M58 94V22') + fill('#fff', 'M62 22q36 22 40 66H62z') + fill('#f3e3cf', 'M54 34Q32 56 28 88h26z') + line('#cfeaf2', 3, 'M12 126h18M48 134h22M92 124h20'),
  'لؤلؤة كبيرة': fill('#c9a98f', 'M16 92q4-44 49-46 45 2 49 46-20 28-49 28T16 92z') + line('#a98872', 2.4, 'M65 48v30M42 53l8 28M88 53l-8 28M25 70l18 17M105 70L87 87') + fill('#efdfe3', 'M22 94q43-16 86 0-18 20-43 20T22 94z') + disc('#fff', 65, 92, 14) + disc('#f6dfe4', 69, 96, 8) + disc('#fff', 61, 88, 4),
  'مانجو': fill('#e9a23c', 'M36 54q22-24 48-8 30 20 22 48-10 30-44 26-40-6-36-38 2-16 10-28z') + fill('#d9663c', 'M84 46q30 20 22 48-8 24-32 26 20-34 10-74z') + line('#7d5a35', 4, 'M62 42q0-10 6-16') + fill('#4f9468', 'M68 28q18-14 34 0-18 12-34 0z'),
  'بطيخ أحمر': fill('#3f8459', 'M10 62h110q-4 52-55 54Q14 114 10 62z') + fill('#e6efd8', 'M18 62h94q-4 44-47 46-43-2-47-46z') + fill('#e0485f', 'M24 62h82q-4 38-41 40-37-2-41-40z') + fill('#333', 'M42 72l4 8-6-2zM62 78l4 8-6-2zM84 72l-2 8-4-4zM52 88l4 7-6-2zM76 90l3 6-6-1z'),
  'أرجوحة': fill('#a9cfa4', 'M0 116q65-14 130 0v34H0z') + line('#7d5a35', 7, 'M20 124l14-96 14 96M82 124l14-96 14 96M28 28h74') + line('#5b3f22', 2.4, 'M50 30l4 66M80 30l-4 66') + fill('#b71e3d', 'M46 94h38v7H46z'),
  'نظارة': line('#333', 5, 'M56 72q9-8 18 0M16 66l-6-8M114 66l6-8') + `<rect x="14" y="56" width="42" height="34" rx="14" fill="#cfeaf2" stroke="#333" stroke-width="5"/><rect x="74" y="56" width="42" height="34" rx="14" fill="#cfeaf2" stroke="#333" stroke-width="5"/>` + line('#fff', 3, 'M24 74l10-10M84 74l10-10'),
  'قط': fill('#d99a2b', 'M40 74q-6-24-2-40l18 12h18l18-12q4 16-2 40 12 12 10 44H30q-2-32 10-44z') + fill('#f3e3cf', 'M50 120q0-26 15-26t15 26z') + disc('#333', 54, 64, 4) + disc('#333', 76, 64, 4) + fill('#b71e3d', 'M61 72h8l-4 5z') + line('#5b3f22', 2, 'M65 77q-4 6-9 3M65 77q4 6 9 3M44 74l-16-3M44 79l-15 3M86 74l16-3M86 79l15 3') + line('#d99a2b', 8, 'M98 114q20-4 14-26'),
  'سرطان البحر': line('#b71e3d', 5, 'M38 92l-22 8M38 98l-18 16M92 92l22 8M92 98l18 16M40 76L24 58M90 76l16-18') + fill('#d0485f', 'M14 40q14-10 22 4-8 0-10 6 8 0 10-4 0 16-14 14-12-4-8-20zM116 40q-14-10-22 4 8 0 10 6-8 0-10-4 0 16 14 14 12-4 8-20z') + fill('#d0485f', 'M32 88q0-22 33-22t33 22q-4 26-33 26T32 88z') + disc('#fff', 54, 66, 6) + disc('#fff', 76, 66, 6) + disc('#333', 55, 66, 3) + disc('#333', 75, 66, 3) + line('#7d0c22', 3, 'M55 96q10 7 20 0'),
  'سمك بحري كبير لذيذ الطعم': fill('#8a7560', 'M12 74q20-32 58-28 18 2 28 18l22-16q-4 26 0 52l-22-16q-12 20-34 20-36-2-52-30z') + fill('#a99479', 'M30 84q28 12 58-4-10 20-30 20-18-2-28-16z') + [[48, 62], [64, 58], [58, 76], [78, 66], [74, 82], [42, 78]].map(([x, y]) => disc('#6a5646', x!, y!, 3.500)).join('') + disc('#fff', 30, 68, 5) + disc('#333', 30, 68, 2.500) + fill('#6a5646', 'M46 48q14-16 36 0z'),
};

/**
 * Shared by the address, the route's pattern and the cut that recovers the name. The slash at the
 * end matters: without it the name would keep a leading slash and match no key.
 */
const folder = '/dictionary/pictures/';
/** The address of a picture of what the word means. */
export const pictureOf = (meaning: string) => drawings[meaning] && `${folder}${encodeURIComponent(meaning)}.svg`;
/**
 * In the order the drawings are written above, since object keys that don't look like integers
 * keep their insertion order.
 */
export const drawnMeanings = Object.keys(drawings);

export const pages: Feature['pages'] = {
  [`${folder}*`]({ path }) {
    // For '/dictionary/pictures/قط.svg' this looks up 'قط'. A Map holds just the listed entries,
    // while indexing the plain object with a name such as 'constructor' would also find what it
    // inherits. The replacement takes out the first '.svg' if there is one, so the same path
    // without the ending finds the same drawing.
    const drawing = new Map(Object.entries(drawings)).get(path.slice(folder.length).replace('.svg', ''));
    // A meaning that isn't listed gives undefined, and the answer is an empty 404 without a cache
    // header.
    if (!drawing) return { status: 404, body: '' };
    // The drawings' coordinates all count within this 130 by 150 box, so changing the box shifts
    // or crops them together. The background comes first because it would cover anything painted
    // before it. The xmlns is needed as the picture is a document of its own here, not a part of
    // an HTML page.
    const body = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 130 150"><path fill="#f8ecdc" d="M0 0h130v150H0z"/>${drawing}</svg>`;
    // 86400 seconds are one day, so a changed drawing at the same address may show up that much
    // later for someone who has seen the old one.
    return { type: 'image/svg+xml', body, headers: { 'cache-control': 'max-age=86400' } };
  },
};
