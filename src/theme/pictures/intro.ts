/*
 * Composes five slides on a stage of 360 by 300. The function slide lays down sky, distant towers
 * and ground in that order and then the slide's own content, so the content covers all of them.
 * Sky and ground meet at 222 down, which is the horizon that figures and buildings are placed
 * against. Both reach from -900 to 1300 across, far past the stage, so that colour is still there
 * if more than the stage comes into view. Figures, palms, pins and line work come from the shared
 * things as pieces of markup and are joined into one string.
 */
import { scene } from './svg';
import { lines, man, palm, pin, shadow, tick, towers, woman } from './things';

// The slides that introduce the app.

const slide = (sky: string, far: string, ground: string, inside: string) =>
  scene(
    360,
    300,
    `<path fill="${sky}" d="M-900-900h2200V222H-900z"/><path fill="${far}" transform="translate(-140 22) scale(1.64)" d="${towers}"/><path fill="${ground}" d="M-900 222h2200v1400H-900z"/>${inside}`,
  );
/**
 * Draws a dark case with a white screen 6 in from each side, then the content. The group is
 * shifted to x and y, so the content counts from the upper left corner of the case and not from
 * the slide. In Intro_services the phone stands at 122,30 and is 120 by 236: its screen is 108 by
 * 224 and begins at 128,36, and the button at 60,208 lands at 182,238. Half the width, 60 there
 * and 54 in Intro_payments, centres a shape. Nothing clips the content, so it has to keep within
 * the screen by its own numbers.
 */
const phone = (x: number, y: number, width: number, height: number, inside: string) =>
  `<g transform="translate(${x} ${y})"><rect width="${width}" height="${height}" rx="16" fill="#333"/><rect x="6" y="6" width="${width - 12}" height="${height - 12}" rx="11" fill="#fff"/>${inside}</g>`;

/** The city greets its people. */
export const Intro_city = slide(
  '#fcece7',
  '#f6dcd3',
  '#efcabd',
  `<circle cx="262" cy="66" r="30" fill="#e9b44c"/>
<path fill="#b3d5d1" d="M-900 222h2200v40H-900z"/>${lines('M20 236h34M76 243h22M282 234h40M318 243h20', '#e0efed')}
<path fill="#9a102a" d="M112 222V84q0-6 4-9l58-39q6-4 12 0l58 39q4 3 4 9v138h-30V104q0-5-4-8l-30-20q-4-3-8 0l-30 20q-4 3-4 8v118z"/><path fill="#b71e3d" d="M112 222V84q0-6 4-9l58-39q3-2 6-2v40q-2 0-4 2l-30 20q-4 3-4 8v118z"/>
<path fill="#7d5a35" d="M276 214h56q-4 16-16 16h-26q-10 0-14-16z"/><path fill="#fff" d="M306 210v-62q24 24 22 62z"/><path fill="#e5a89a" d="M301 210v-48q-18 20-19 48z"/>
<path fill="#efcabd" d="M-900 258q540 0 900-8 180-22 360 0 360 8 900 8v1000H-900z"/>${palm(48, 256, 2.2)}${palm(84, 260, 1.5)}${shadow(182, 130, 274)}
${man(152, 274, { size: 0.95 })}${woman(192, 274, { size: 0.9 })}<g>${woman(222, 274, { size: 0.55, scarf: '#5a3420', robe: '#3f8f8a' })}</g>`,
);

/** All services in one hand, at any hour. */
export const Intro_services = slide(
  '#efdfe3',
  '#e5ccd3',
  '#dcbcc5',
  `${shadow(180, 190, 276)}${phone(
    122,
    30,
    120,
    236,
    `<rect x="16" y="20" width="88" height="22" rx="11" fill="#efdfe3"/><circle cx="29" cy="31" r="4.5" fill="none" stroke="#9a102a" stroke-width="2.5"/><path stroke="#9a102a" stroke-width="2.5" stroke-linecap="round" d="M32.5 34.5l3.5 3.5"/>
<rect x="16" y="52" width="40" height="40" rx="9" fill="#fcece7"/><rect x="64" y="52" width="40" height="40" rx="9" fill="#e0efed"/><rect x="16" y="100" width="40" height="40" rx="9" fill="#f8ecdc"/><rect x="64" y="100" width="40" height="40" rx="9" fill="#efdfe3"/><rect x="16" y="148" width="40" height="40" rx="9" fill="#e0efed"/><rect x="64" y="148" width="40" height="40" rx="9" fill="#fcece7"/>
<path fill="#b71e3d" d="M25 74l11-10 11 10v10H25z"/><path fill="#3f8f8a" d="M82 76h4v9h-4z"/><circle cx="84" cy="69" r="9" fill="#3f8f8a"/><path fill="#e9b44c" d="M25 112h22v16H25z"/><path fill="#333" d="M25 116h22v4H25z"/><path fill="#9a102a" d="M74 110h20v20l-3.3-3-3.3 3-3.4-3-3.3 3-3.3-3-3.4 3z"/><path fill="#3f8f8a" d="M26 172l4-10h12l4 10v8H26z"/><path fill="#b71e3d" d="M84 156c7 0 11 5 11 11 0 7-7 9-11 16-4-7-11-9-11-16 0-6 4-11 11-11z"/>
<circle cx="60" cy="208" r="14" fill="#b71e3d"/><rect x="57" y="200" width="6" height="10" rx="3" fill="#fff"/><path fill="none" stroke="#fff" stroke-width="2" stroke-linecap="round" d="M53.5 208a6.5 6.5 0 0 0 13 0M60 214.5v2"/>`,
  )}
<circle cx="68" cy="76" r="24" fill="#e9b44c"/>${lines('M68 60v16l11 7', '#fff', 5)}<circle cx="292" cy="84" r="24" fill="#7d0c22"/><path fill="#e9b44c" d="M292 70a14 14 0 1 0 13 19 12 12 0 0 1-13-19z"/>
${lines('M264 232q10 6 10 16M270 222q16 8 16 26M98 232q-10 6-10 16M92 222q-16 8-16 26', '#b71e3d', 5)}`,
);

/** Fees and fines are paid on the spot. */
export const Intro_payments = slide(
  '#f8ecdc',
  '#efdcc3',
  '#e6cba8',
  `${shadow(184, 240, 270)}
<g transform="rotate(-8 120 150)"><path fill="#fff" d="M72 66h92v158l-11.5-10-11.5 10-11.5-10-11.5 10-11.5-10-11.5 10-11.5-10-11.5 10z"/>${lines('M88 92h32M88 112h60M88 128h50M88 144h60', '#e6cba8', 6)}${lines('M88 176h24', '#b71e3d', 8)}</g>
${phone(156, 50, 108, 216, `<circle cx="54" cy="74" r="30" fill="#e0efed"/>${tick(54, 74, 1.35)}${lines('M28 126h52M38 142h32', '#e0bcc5', 6)}`)}
<g transform="rotate(12 268 196)"><rect x="206" y="156" width="124" height="80" rx="11" fill="#b71e3d"/><path fill="#9a102a" d="M282 156h37q11 0 11 11v58q0 11-11 11h-67z"/><path fill="#333" d="M206 172h124v14H206z"/><rect x="218" y="200" width="24" height="18" rx="4" fill="#e9b44c"/></g>`,
);

/** Every request is followed to its end. */
export const Intro_requests = slide(
  '#e0efed',
  '#cbe3e0',
  '#b3d5d1',
  `${shadow(150, 190, 274)}
<rect x="70" y="44" width="150" height="226" rx="14" fill="#9a102a"/><rect x="82" y="58" width="126" height="200" rx="6" fill="#fff"/><rect x="114" y="32" width="62" height="26" rx="9" fill="#e9b44c"/>
${lines('M108 96v118', '#cbe3e0', 5)}${tick(108, 94, 0.9)}${tick(108, 138, 0.9)}${tick(108, 182, 0.9)}<circle cx="108" cy="226" r="12" fill="#fff" stroke="#b71e3d" stroke-width="5"/>
${lines('M134 88h56M134 101h34M134 132h48M134 145h56M134 176h56M134 189h28', '#cbe3e0', 6)}${lines('M134 220h50M134 233h30', '#b71e3d', 6)}
${woman(266, 274, { size: 1.5, scarf: '#efdfe3', robe: '#9a102a' })}<path fill="none" stroke="#b71e3d" stroke-width="15" stroke-linecap="round" d="M248 182q-8 26 2 32"/><path fill="none" stroke="#d9a47a" stroke-width="9" stroke-linecap="round" d="M252 215l6 0"/><rect x="254" y="196" width="20" height="32" rx="4" fill="#333"/>
<circle cx="296" cy="74" r="26" fill="#fff"/><path fill="#e9b44c" d="M296 58c9 0 12 6 12 13 0 8 5 11 5 14h-34c0-3 5-6 5-14 0-7 3-13 12-13zM291 88h10a5 5 0 0 1-10 0z"/><circle cx="313" cy="56" r="8" fill="#b71e3d"/>`,
);

/** The way to a counter, a park or the beach. */
export const Intro_places = slide(
  '#e0efed',
  '#cbe3e0',
  '#f3e3cf',
  `<path fill="#cfe3cf" d="M-900 222h1110q-50 34-190 40T-900 270z"/><path fill="#bfe0dc" d="M1260 236H250q-30 20 60 34t950 14z"/>
<path fill="#fff" d="M196 222h10q-4 22-66 34t-42 44L-60 1400h600L250 300q-24-26 26-40t-70-38z"/>${palm(30, 246, 1.9)}${palm(72, 252, 1.3)}
<path fill="#9a102a" d="M150 128l51-34 51 34v10H150z"/><path fill="#fff" d="M156 138h90v84h-90z"/><path fill="#b71e3d" d="M166 146h10v66h-10zM186 146h10v66h-10zM206 146h10v66h-10zM226 146h10v66h-10zM150 212h102v10H150z"/>
<path stroke="#7d5a35" stroke-width="4" stroke-linecap="round" d="M300 206l10 46"/><path fill="#b71e3d" d="M266 212a34 34 0 0 1 66-14z"/><path fill="#fff" d="M287 207.5q-4-22 5.5-34.5 15 5 18 30z"/>
${pin(201, 88, 1.45)}${pin(52, 148, 0.95, '<circle cy="-26" r="9" fill="#fff"/><circle cy="-28" r="5" fill="#3f8f8a"/><path fill="#3f8f8a" d="M-1-26h2v7h-2z"/>')}${pin(302, 164, 0.95, '<circle cy="-26" r="9" fill="#fff"/><path fill="none" stroke="#3f8f8a" stroke-width="2.2" stroke-linecap="round" d="M-5-28q2.5-2 5 0t5 0M-5-23.5q2.5-2 5 0t5 0"/>')}`,
);
