/*
 * Composes two kinds of pictures as SVG strings when the module loads: small round ones on a 48
 * grid, and wide scenes on a 320 by 120 grid. The helpers round, view and desert paint the ground
 * first and the given shapes after it, and in SVG what comes later covers what came before, so the
 * order within a string matters. The scenes paint far beyond their grid, because a box of another
 * shape shows what lies outside it.
 */
import { scene, svg } from './svg';

// What the landmark offers its visitors, each in a circle; and what heads the pages of the themed park.

const round = (ground: string, inside: string) => svg(48, 48, `<circle cx="24" cy="24" r="24" fill="${ground}"/>${inside}`);

/**
 * The red head repeats the sheet's corner radius of 3; with square corners it would stick out past
 * the white.
 */
export const Visit_plan = round(
  '#fcece7',
  '<rect x="13" y="14" width="22" height="21" rx="3" fill="#fff"/><path fill="#b71e3d" d="M16 14h16q3 0 3 3v4H13v-4q0-3 3-3z"/><path stroke="#9a102a" stroke-width="2" stroke-linecap="round" d="M18 11v5M30 11v5"/><path fill="none" stroke="#3f8f8a" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round" d="M19 28l4 4 7-7"/>',
);
/**
 * The dome's top lies at 31 - 11 = 20 and the knob reaches down to 20.2, so the two just overlap
 * and no gap shows.
 */
export const Visit_service = round(
  '#e0efed',
  '<path fill="#3f8f8a" d="M11 33h26v3H11z"/><path fill="#e9b44c" d="M13 31a11 11 0 0 1 22 0z"/><circle cx="24" cy="18" r="2.200" fill="#9a102a"/><path fill="none" stroke="#fff" stroke-width="1.800" stroke-linecap="round" d="M17 28q1-4 5-5"/>',
);
export const Visit_media = round(
  '#f8ecdc',
  '<path fill="#333" opacity=".8" d="M12 18h6l2-3h8l2 3h6v16H12z"/><circle cx="24" cy="26" r="6" fill="#e0efed"/><circle cx="24" cy="26" r="3" fill="#3f8f8a"/><circle cx="32.500" cy="21.500" r="1.300" fill="#e9b44c"/>',
);
/**
 * After z the pen is back at 14 10, so m4 4 starts the opening at 18 14. The towers keep within
 * it, from 19 to 29, and stand on the base at 36.
 */
export const Visit_about = round(
  '#efdfe3',
  '<path fill="#d99a2b" fill-rule="evenodd" d="M14 10h20v27H14zm4 4v23h12V14z"/><path fill="#9a102a" d="M10 36h28v2.500H10z"/><path fill="#cbe3e0" d="M19 28h3v8h-3zM23 24h3v12h-3zM27 30h2v6h-2z"/>',
);

/**
 * Here x and y are the middle of the crown, not the foot. The trunk ends 40 × size below: at size
 * 1 a y of 60 puts the foot on 100, under the edge of the ground, and at 0.9 a y of 64 does the
 * same. The crown is painted last and hides the trunk's upper end.
 */
const tree = (x: number, y: number, size = 1) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path stroke="#7d5a35" stroke-width="6" d="M0 8v32"/><circle r="22" fill="#4f9468"/><circle cx="11" cy="10" r="14" fill="#3f8459"/></g>`;
/**
 * A box of 640 by 120 shows x from -160 to 480, so sky and ground run from -400 to 720. That fills
 * boxes up to 1120 by 120; a wider one would show bare sides.
 */
const view = (inside: string) =>
  scene(
    320,
    120,
    `<path fill="#d6ece0" d="M-400-200H720v400H-400z"/><circle cx="262" cy="26" r="12" fill="#fff" opacity=".8"/><path fill="#a9cfa4" d="M-400 94H0q160-18 320 0h400v300H-400z"/>${inside}`,
  );

export const Lumeric_attractions = view(
  `${tree(40, 60)}${tree(286, 62)}<path fill="#bfe0dc" d="M92 100V76a68 54 0 0 1 136 0v24z"/><path fill="none" stroke="#fff" stroke-width="4" d="M126 100V32M160 100V22M194 100V32M92 70h136"/><path fill="#3f8f8a" d="M88 96h144v8H88z"/>`,
);
/**
 * Four scallops of 19.5 lead the awning's lower edge back over its width of 78. Another number of
 * scallops needs another step, or the edge misses its start.
 */
export const Lumeric_facilities = view(
  `${tree(34, 60)}<path fill="#fff" d="M70 66h74v40H70zM154 34h14v72h-14z"/><path fill="#3f8f8a" d="M75 66a32 30 0 0 1 64 0zM152 34l9-18 9 18z"/><path fill="#7d5a35" d="M98 106V92a9 9 0 0 1 18 0v14z"/><path fill="#fff" d="M202 66h66v40h-66z"/><path fill="#b71e3d" d="M196 52h78v14a10 10 0 0 1-19.500 0 10 10 0 0 1-19.500 0 10 10 0 0 1-19.500 0 10 10 0 0 1-19.500 0z"/>`,
);
export const Lumeric_about = view(
  `${tree(52, 54, 1.1)}${tree(98, 64, 0.9)}${tree(278, 58)}<ellipse cx="186" cy="104" rx="76" ry="14" fill="#5fb0c0"/><path stroke="#cfeaf2" stroke-width="3" stroke-linecap="round" d="M150 102h22M196 108h26"/>`,
);
export const Lumeric_way = view(
  `${tree(44, 60)}${tree(280, 60)}<path fill="#8d8689" d="M120 140q10-30 34-44h12q24 14 34 44z"/><path stroke="#fff" stroke-width="3" stroke-dasharray="7 6" d="M160 98v30"/><path fill="#b71e3d" d="M112 98V44l48-24 48 24v54h-20V62a28 28 0 0 0-56 0v36z"/>`,
);
export const Lumeric_contact = view(
  `${tree(44, 60)}${tree(284, 62)}<rect x="128" y="16" width="52" height="92" rx="10" fill="#9a102a"/><rect x="133" y="24" width="42" height="74" rx="5" fill="#fff"/><path fill="#e9b44c" d="M166 34h48q8 0 8 8v20q0 8-8 8h-32l-14 12V70q-8 0-8-8V42q0-8 6-8z"/><path stroke="#fff" stroke-width="4" stroke-linecap="round" d="M174 47h34M174 57h22"/>`,
);

/**
 * The first path holds the houses beyond the grid, seen only in wide boxes. The second leaves 92
 * to 228 empty, so that the landmark, from 116 to 204 in Frame_about, stands clear of the houses.
 */
const town =
  '<path fill="#bcd0d8" d="M-400 96V60h60V40h40v34h50V52h60v24h40V46h44v30h36V96zM320 96V56h34V40h50v30h40V48h60v28h50V42h40v34h60v20z"/><path fill="#bcd0d8" d="M0 96V66h22V50h24v20h26V58h20v38zM228 96V60h20V46h26v22h22V56h24v40z"/>';
/**
 * The sand comes after the town: the houses reach down to 96, and the sand, which starts at 94 or
 * higher, covers their feet.
 */
const desert = (inside: string) =>
  scene(
    320,
    120,
    `<path fill="#cfeaf2" d="M-400-200H720v400H-400z"/>${town}<path fill="#ecd3a6" d="M-400 94H0q160-14 320 0h400v300H-400z"/>${inside}`,
  );

// The landmark itself, what is special about it, and what is inside.
export const Frame_about = desert(
  '<path fill="#d99a2b" fill-rule="evenodd" d="M116 6h88v100h-88zm14 14v86h60V20z"/><path fill="#f3d48a" d="M120 10h80v4h-80zM120 20h5v86h-5zM195 20h5v86h-5z"/>',
);
export const Frame_qualities = desert(
  '<path fill="#d99a2b" d="M40 76h240v10H40zM40 22h240v10H40z"/><path fill="#fff" opacity=".45" d="M40 32h240v44H40z"/><path stroke="#d99a2b" stroke-width="4" d="M42 22v64M102 32v44M160 32v44M218 32v44M278 22v64"/><circle cx="128" cy="50" r="6" fill="#a37a52"/><path fill="#b71e3d" d="M119 76V66a9 9 0 0 1 18 0v10z"/><circle cx="146" cy="58" r="4.500" fill="#a37a52"/><path fill="#3f8f8a" d="M139 76v-5a7 7 0 0 1 14 0v5z"/>',
);
/**
 * An indoor scene, so it brings its own wall and floor instead of using desert. Each golden
 * rectangle is painted before its view, which is 12 smaller both ways and so leaves a rim of 6.
 */
export const Frame_experience = scene(
  320,
  120,
  '<path fill="#f3e3cf" d="M-400-200H720v400H-400z"/><path fill="#b98a5a" d="M-400 98H720v300H-400z"/><path fill="#d99a2b" d="M42 22h66v50H42zM127 14h66v58h-66zM212 22h66v50h-66z"/><path fill="#cfeaf2" d="M48 28h54v38H48zM133 20h54v46h-54zM218 28h54v38h-54z"/><path fill="#ecd3a6" d="M48 56q27-10 54 0v10H48zM218 52h54v14h-54z"/><path fill="#7d5a35" d="M60 50h28l4-4-4 10H64z"/><path fill="#fff" d="M74 32l12 14H74z"/><path fill="#9a102a" d="M140 66V40h10v26zM155 66V30h10v36zM170 66V44h10v22z"/><path fill="#2f7d70" d="M244 36q-10-4-10 5 5-4 9-3-5 4-4 8 5-5 7-7 3 4 6 6 0-6-5-8 6 0 11 4-3-9-14-5z"/><path stroke="#7d5a35" stroke-width="2" d="M245 37v18"/>',
);
