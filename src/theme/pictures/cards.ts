/*
 * Builds the wide service pictures, each 320 by 150 units, as SVG strings made once at load. Most
 * go through card, which layers sky, towers and ground from a Place and puts the subject on top;
 * those needing a background of their own call svg directly. Subjects are assembled from raw paths
 * and the small shapes of './things'. SVG has no depth but the order of writing, so moving a piece
 * within a string changes what it hides. Most things that stand on the ground end at y 130, a
 * little below the ground's upper edge at 122.
 */
import { svg } from './svg';
import { glass, lines, palm, pin, shadow, tick, towers } from './things';

// The service cards of the home screen. All stand in one city: its towers far behind, one line of ground, light from the upper left.
// The subject keeps to the middle 240 units, so that a narrower card may cut off the sides.

interface Place {
  sky: string;
  /**
   * Fill of the towers. In the four palettes it lies between sky and ground in darkness, which
   * keeps the skyline faint.
   */
  far: string;
  ground: string;
  /** How far the towers have moved on, so that no two neighbours show the same skyline. */
  along?: number;
}
/**
 * The shift is written after a minus sign, so along must not be negative: -5 would give
 * translate(--5), which is not a valid transform. With along 70 the picture shows the towers' path
 * from x 70 to 390. The ground is painted after the towers and covers whatever reaches below 122.
 */
const card = ({ sky, far, ground, along = 0 }: Place, inside: string) =>
  svg(
    320,
    150,
    `<path fill="${sky}" d="M0 0h320v150H0z"/><path fill="${far}" transform="translate(-${along})" d="${towers}"/><path fill="${ground}" d="M0 122h320v28H0z"/>${inside}`,
  );

/**
 * The palettes are shared between cards. A card that needs a shift spreads one into a new object
 * and adds along, so the palette itself stays unchanged. The shifts in use all differ; give a new
 * card one that its neighbours do not have.
 */
const pink = { sky: '#efdfe3', far: '#e5ccd3', ground: '#dcbcc5' };
const peach = { sky: '#fcece7', far: '#f6dcd3', ground: '#efcabd' };
const sand = { sky: '#f8ecdc', far: '#efdcc3', ground: '#e6cba8' };
const sea = { sky: '#e0efed', far: '#cbe3e0', ground: '#b3d5d1' };

/**
 * Receipt and bank card are each turned about a point near their own middle, then the phone is
 * drawn over their inner edges. The phone's axis is x 161, from 131 + 60 / 2, and the tick and the
 * button, 146 + 30 / 2, sit on the same axis, so they must move together.
 */
export const Pay_instantly = card(
  pink,
  `${shadow(160, 150)}
<g transform="rotate(-9 104 78)"><path fill="#fff" d="M78 34h52v84l-6.5-6-6.5 6-6.5-6-6.5 6-6.5-6-6.5 6-6.5-6-7 6z"/>${lines('M87 48h20M87 60h34M87 72h28')}${lines('M87 90h12', '#b71e3d', 5)}</g>
<g transform="rotate(10 214 72)"><rect x="166" y="44" width="94" height="60" rx="8" fill="#e9b44c"/><path fill="#333" opacity=".75" d="M166 56h94v11h-94z"/><rect x="226" y="78" width="24" height="14" rx="4" fill="#fff" opacity=".8"/></g>
<rect x="131" y="18" width="60" height="112" rx="12" fill="#9a102a"/><path fill="#7d0c22" d="M185 20q6 3 6 10v88q0 12-12 12h-6q12 0 12-12z"/><rect x="137" y="27" width="48" height="94" rx="6" fill="#fff"/>
${tick(161, 60)}${lines('M149 87h24M153 97h16')}<rect x="146" y="106" width="30" height="8" rx="4" fill="#b71e3d"/>`,
);

/**
 * The first path repeats the ground's outline in dark grey and hides the peach ground, turning it
 * into a road. The road marks start every 70 units, and the last runs from 294 to 328, past the
 * edge, so the road seems to go on. In the ticket's transform the rotation applies first and the
 * shift of 14 right and 6 up second. The tick stands outside that group and is not turned with it.
 */
export const Clear_your_fines = card(
  { ...peach, along: 36 },
  `<path fill="#5b5558" d="M0 122h320v28H0z"/>${lines('M14 137h34M84 137h34M154 137h34M224 137h34M294 137h34', '#fcece7')}
<g transform="translate(14 -6) rotate(8 226 54)"><rect x="200" y="20" width="52" height="66" rx="5" fill="#fff"/><path fill="#b71e3d" d="M200 32v-7q0-5 5-5h42q5 0 5 5v7z"/>${lines('M209 44h34M209 55h26M209 66h16')}</g>${tick(262, 70)}
<path fill="#b71e3d" d="M66 116V98q0-9 9-11l22-5 17-22q5-6 13-6h33q8 0 13 6l17 22 16 4q12 3 12 14v13q0 4-4 4H70q-4 0-4-4z"/><path fill="#9a102a" d="M66 104h152v12q0 4-4 4H70q-4 0-4-4z"/>
<path fill="#e0efed" d="M108 82l13-17q3-4 8-4h10v21zM146 61h13q5 0 8 4l13 17h-34z"/><path fill="#e9b44c" d="M218 96h-8q-4 0-4-4v-2l5 1q6 2 7 5z"/>${lines('M148 92h9', '#7d0c22', 3)}
<circle cx="102" cy="120" r="15" fill="#333"/><circle cx="102" cy="120" r="6" fill="#efdfe3"/><circle cx="184" cy="120" r="15" fill="#333"/><circle cx="184" cy="120" r="6" fill="#efdfe3"/>`,
);

/**
 * Three stages stand 25 units apart, at y 50, 75 and 100: two ticks and an open ring for the one
 * not yet done. The text rows beside them keep the same step, at 47, 72 and 97. The vertical line
 * is drawn first so that the markers cover it; a further stage would need all of these moved
 * together.
 */
export const Request_Status = card(
  { ...sand, along: 58 },
  `${shadow(156, 110)}
<rect x="106" y="22" width="94" height="108" rx="9" fill="#9a102a"/><rect x="113" y="30" width="80" height="93" rx="4" fill="#fff"/><rect x="134" y="14" width="38" height="16" rx="6" fill="#e9b44c"/>
${lines('M129 52v44', '#3f8f8a', 3)}${tick(129, 50, 0.55)}${tick(129, 75, 0.55)}<circle cx="129" cy="100" r="8" fill="#fff" stroke="#b71e3d" stroke-width="4"/>
${lines('M146 47h36M146 54h22M146 72h30M146 79h24', '#e6cba8')}${lines('M146 97h32M146 104h18', '#b71e3d')}${glass(208, 88)}`,
);

/**
 * The crane's rope starts at y 36 and is 20 long, so it ends at 56, where the beam begins, and x
 * 176 is the middle of the beam from 156 to 196. The last shape among the windows is 19 high
 * rather than 12: from 111 it reaches 130, the foot of the wall, and so reads as a door.
 */
export const Building_project_status = card(
  { ...sea, along: 20 },
  `${shadow(170, 170)}
<path fill="#e9b44c" d="M92 130V30h8v100z"/><path fill="none" stroke="#e9b44c" stroke-width="5" stroke-linejoin="round" d="M74 34h128M96 16l-22 18M96 16l84 18M96 16v14"/><path fill="#333" d="M70 34h18v14H70z"/>${lines('M176 36v20', '#333', 2)}<path fill="#b71e3d" d="M156 56h40v7h-40z"/>
<path fill="#b71e3d" d="M134 84h92v46h-92z"/><path fill="#9a102a" d="M206 84h20v46h-20z"/><path fill="#fcece7" d="M143 92h12v12h-12zM163 92h12v12h-12zM183 92h12v12h-12zM143 111h12v12h-12zM183 111h12v12h-12zM163 111h12v19h-12z"/>
<path fill="none" stroke="#7d0c22" stroke-width="4" d="M136 84V70M166 84V70M196 84V70M224 84V70M132 70h96"/><path fill="none" stroke="#5b5558" stroke-width="3" d="M238 130V66M252 130V66M234 72h22M234 92h22M234 112h22M238 92l14-20M238 112l14-20M238 130l14-18"/>`,
);

/**
 * Brackets mark three corners of a scanning frame, and the shield takes the side of the fourth.
 * Its darker half repeats the right-hand curve of the full shield and closes along x 212, so a
 * change to one outline must be made in both. The tip lies at 81 + 20 + 29 = 130.
 */
export const Document_verifications = card(
  { ...pink, along: 44 },
  `${shadow(160, 130)}
<rect x="92" y="26" width="128" height="96" rx="7" fill="#fff"/><rect x="100" y="34" width="112" height="80" rx="3" fill="none" stroke="#e9b44c" stroke-width="3"/>
${lines('M132 50h48', '#9a102a', 6)}${lines('M116 66h80M116 78h58M116 90h40')}
<path fill="#333" d="M66 18h18v5H71v13h-5zM246 18h-18v5h13v13h5zM66 134h18v-5H71v-13h-5z" opacity=".55"/>
<path fill="#3f8f8a" d="M212 72l26 9v20q0 19-26 29-26-10-26-29V81z"/><path fill="#2f7671" d="M212 72l26 9v20q0 19-26 29z"/><path fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" stroke-linejoin="round" d="M201 101l8 8 15-16"/>`,
);

/**
 * Bottle, tin and fruit all end at y 130, for instance 62 + 68 for the bottle and 70 + 60 for the
 * tin. The label is painted after the tin's dark side, and the bars after the label. The
 * magnifying glass comes last so that it lies over the goods.
 */
export const Food_product_inquiry = card(
  { ...peach, along: 8 },
  `${shadow(160, 170)}
<path fill="#fff" d="M88 62l8-14h28l8 14v68H88z"/><path fill="#e0efed" d="M118 62l6-14 8 14v68h-14z"/><path fill="#3f8f8a" d="M96 40h28v8H96zM88 82h44v26H88z"/><path fill="#fff" d="M103 101q-6-7 6-15 12 8 6 15-6 5-12 0z"/>
<rect x="144" y="70" width="50" height="60" rx="9" fill="#b71e3d"/><path fill="#9a102a" d="M184 70q10 0 10 9v42q0 9-10 9z"/><rect x="147" y="58" width="44" height="13" rx="4" fill="#e9b44c"/><rect x="144" y="86" width="50" height="28" fill="#fff"/><path fill="#333" d="M152 92h3v16h-3zM158 92h2v16h-2zM163 92h4v16h-4zM170 92h2v16h-2zM175 92h3v16h-3zM181 92h4v16h-4z"/>
<path fill="#d98a2b" d="M232 96c-8-6-24-3-24 14 0 14 10 22 17 20 3-1 5-1 8 0 7 2 17-6 17-20 0-17-12-20-18-14z"/>${lines('M229 96q0-7 4-11', '#7d5a35', 3)}<path fill="#3f8f8a" d="M234 88q4-9 14-8-3 9-14 8z"/>${glass(178, 96, 0.95)}`,
);

/**
 * The awning is seven strips of 20 units, four crimson and three pale in turn, which fill the
 * roof's width of 140 from x 90 to 230. Each strip ends in a half circle of radius 10, so it hangs
 * down to 68 + 10 = 78 and stays clear of the window at 88. The markup handed to pin is drawn
 * around the pin's own origin, with negative y pointing up into its head.
 */
export const Food_establishment = card(
  { ...sand, along: 30 },
  `${shadow(160, 190)}
<path fill="#fff" d="M96 62h128v68H96z"/><path fill="#f6dcd3" d="M208 62h16v68h-16z"/><path fill="#9a102a" d="M90 40h140v12H90z"/>
<path fill="#b71e3d" d="M90 52h20v16a10 10 0 0 1-20 0zM130 52h20v16a10 10 0 0 1-20 0zM170 52h20v16a10 10 0 0 1-20 0zM210 52h20v16a10 10 0 0 1-20 0z"/><path fill="#fcece7" d="M110 52h20v16a10 10 0 0 1-20 0zM150 52h20v16a10 10 0 0 1-20 0zM190 52h20v16a10 10 0 0 1-20 0z"/>
<rect x="108" y="88" width="58" height="30" rx="3" fill="#cbe3e0"/><path fill="#7d0c22" d="M178 130V92q0-4 4-4h22q4 0 4 4v38z"/><circle cx="202" cy="110" r="2.5" fill="#e9b44c"/>
<path fill="#e9b44c" d="M121 112a16 13 0 0 1 32 0z"/><path fill="#333" d="M117 112h40v4h-40z"/><circle cx="137" cy="98" r="3" fill="#333"/>
${palm(76, 130, 1.1)}<path fill="none" stroke="#7d5a35" stroke-width="4" stroke-linecap="round" d="M238 108h28M252 108v22M246 130h12"/><path fill="#fff" d="M245 98h12v6q0 4-4 4h-4q-4 0-4-4z"/>${pin(160, 40, 0.85, '<path stroke="#fff" stroke-width="3.5" stroke-linecap="round" fill="none" d="M-5-34v16M5-34v16M-8-34v5q3 4 6 0v-5"/>')}`,
);

/**
 * Day and night share one picture, so it paints its own two skies instead of using card. The
 * border slants from x 178 at the top to 142 at the bottom. At the ground line, y 122, that gives
 * 178 - 36 * 122 / 150, about 149, which is why the night ground starts at 149 and runs back to
 * 142. The clock tower stands on x 160, the border's middle, and is drawn last to cover the join.
 */
export const Varno_247 = svg(
  320,
  150,
  `<path fill="#fcece7" d="M0 0h320v150H0z"/><circle cx="92" cy="46" r="22" fill="#e9b44c"/>${lines('M92 12v5M92 75v5M58 46h5M121 46h5M68 22l4 4M112 66l4 4M68 70l4-4M112 26l4-4', '#e9b44c')}
<path fill="#e5a89a" d="M20 122V92h30v30zM56 122V84h22v38zM84 122V96h26v26zM116 122V76l11-10 11 10v46z"/><path fill="#efcabd" d="M0 122h320v28H0z"/>
<path fill="#5a0b1c" d="M178 0h142v150H142z"/><path fill="#e9b44c" d="M244 26a22 22 0 1 0 20 31 18 18 0 0 1-20-31z"/><path fill="#fff" d="M206 24l2 5 5 2-5 2-2 5-2-5-5-2 5-2zM284 20l1.5 4 4 1.5-4 1.5-1.5 4-1.5-4-4-1.5 4-1.5zM290 62l1.5 4 4 1.5-4 1.5-1.5 4-1.5-4-4-1.5 4-1.5z"/>
<path fill="#7d0c22" d="M208 122V88h24v34zM238 122V78h20v44zM264 122V94h32v28zM300 122V82h20v40z"/><path fill="#430814" d="M149 122h171v28H142z"/><path fill="#e9b44c" d="M214 94h4v5h-4zM222 94h4v5h-4zM214 106h4v5h-4zM244 86h4v5h-4zM250 98h4v5h-4zM272 100h5v5h-5zM284 110h5v5h-5zM306 90h5v5h-5z"/>
${shadow(160, 80)}<path fill="#b71e3d" d="M132 130V64h7V50h10V38h22v12h10v14h7v66z"/><path fill="#9a102a" d="M160 38h11v12h10v14h7v66h-28z"/><circle cx="160" cy="74" r="17" fill="#fff"/>${lines('M160 64v10l7 5', '#333', 3.5)}<path fill="#fcece7" d="M141 100h8v10h-8zM171 100h8v10h-8z"/><path fill="#430814" d="M152 130v-20a8 8 0 0 1 16 0v20z"/>`,
);

/**
 * Three containers share the base line y 130: 124 + 6 for the first, 112 + 18 for the tube's cap,
 * 92 + 38 for the jar. The tube itself ends at 114, two units inside its cap, so no gap shows
 * between them. The darker strips on the right follow the light from the upper left.
 */
export const Belvori = card(
  { ...sea, along: 48 },
  `${shadow(160, 170)}
<path fill="#b71e3d" d="M92 74q0-8 8-8h28q8 0 8 8v50q0 6-6 6h-32q-6 0-6-6z"/><path fill="#9a102a" d="M124 66h4q8 0 8 8v50q0 6-6 6h-6z"/><path fill="#333" d="M106 54h16v12h-16zM111 44h6v10h-6zM98 38h18q4 0 4 4v4h-22q-4 0-4-4t4-4z"/><rect x="100" y="84" width="28" height="28" rx="4" fill="#fcece7"/><path fill="#3f8f8a" d="M106 106q-2-16 16-17 1 17-16 17z"/>
<path fill="#fff" d="M154 44h38l-5 70h-28z"/><path fill="#e0bcc5" d="M182 44h10l-5 70h-9z"/><rect x="156" y="112" width="34" height="18" rx="3" fill="#e9b44c"/>${lines('M163 62h20M165 74h12', '#b71e3d')}
<rect x="204" y="92" width="50" height="38" rx="7" fill="#fff"/><path fill="#e0bcc5" d="M242 92h5q7 0 7 7v24q0 7-7 7h-5z"/><rect x="201" y="80" width="56" height="15" rx="4" fill="#e9b44c"/>${lines('M213 108h20M213 118h12', '#3f8f8a')}${tick(234, 52, 1.15)}`,
);

/**
 * Both animals are drawn around their own origin, with the feet of the drawing at y 96, then
 * scaled and only then moved. The shifts are chosen to bring them to the ground: 58 + 96 * 0.75 =
 * 130 and 72 + 96 * 0.6 = 129.6. After changing a scale, work out the vertical shift again.
 */
export const Pimzo = card(
  { ...pink, along: 70 },
  `${shadow(166, 170)}
<g transform="translate(128 58) scale(.75)"><path fill="#e0b070" d="M-62 96q-2-62 62-62t62 62z"/><path fill="#f6e3c4" d="M-24 96q0-40 24-40t24 40z"/><path fill="none" stroke="#b71e3d" stroke-width="9" stroke-linecap="round" d="M-33 43q33 15 66 0"/><path fill="#e0b070" d="M0-58c30 0 44 20 44 44S26 42 0 42-44 10-44-14s14-44 44-44z"/><path fill="#c68f4c" d="M-30-50q-26-8-34 20t8 46q14 6 16-16 2-28 10-50zM30-50q26-8 34 20t-8 46q-14 6-16-16-2-28-10-50z"/><ellipse cy="16" rx="23" ry="20" fill="#f6e3c4"/><path fill="#333" d="M-10 4q10-6 20 0 0 11-10 12T-10 4z"/><path fill="none" stroke="#333" stroke-width="3" stroke-linecap="round" d="M0 16v6q-5 6-11 2M0 22q5 6 11 2"/><circle cx="-18" cy="-12" r="6" fill="#333"/><circle cx="18" cy="-12" r="6" fill="#333"/></g>
<g transform="translate(210 72) scale(.6)"><path fill="#9aa0a8" d="M-62 96q-2-62 62-62t62 62z"/><path fill="#eceff1" d="M-24 96q0-40 24-40t24 40z"/><path fill="#6d737c" d="M-8-46l-34-32q-10 26 0 56zM8-46l34-32q10 26 0 56z"/><path fill="#9aa0a8" d="M0-54c32 0 50 18 50 44S28 40 0 40-50 16-50-10s18-44 50-44z"/><path fill="none" stroke="#6d737c" stroke-width="5" stroke-linecap="round" d="M0-50v15M-13-47v11M13-47v11"/><ellipse cy="18" rx="20" ry="14" fill="#eceff1"/><path fill="#b71e3d" d="M-6 8h12l-6 7z"/><path fill="none" stroke="#333" stroke-width="3" stroke-linecap="round" d="M0 15v4q-5 6-11 2M0 19q5 6 11 2"/><circle cx="-21" cy="-8" r="7" fill="#333"/><circle cx="21" cy="-8" r="7" fill="#333"/></g>`,
);

/**
 * The person is drawn before the desk, whose top at y 98 hides the flat lower edge of the body at
 * 110. The ticket's side notches run from 81 to 95, and the dashed tear line lies at their middle,
 * 88. Everything on the ticket sits inside its group, so it turns with it.
 */
export const Parvolo = card(
  { ...peach, along: 24 },
  `${shadow(166, 200)}
<rect x="176" y="24" width="72" height="34" rx="6" fill="#5b5558"/><path fill="#e9b44c" d="M184 33h14v6h-14zM184 44h14v6h-14z"/><path fill="#bfe0dc" d="M206 33h32v6h-32zM206 44h24v6h-24z"/>
<circle cx="212" cy="78" r="10" fill="#d9a47a"/><path fill="#7d0c22" d="M212 65a13 13 0 0 1 13 13q0 9 3 13h-10q4-6 3-13-9 0-14-5-4 4-4 8 0 6 3 10h-10q3-4 3-13a13 13 0 0 1 13-13z"/><path fill="#3f8f8a" d="M192 110q0-20 20-20t20 20z"/>
<path fill="#b71e3d" d="M166 102h92v28h-92z"/><path fill="#9a102a" d="M240 102h18v28h-18z"/><path fill="#fff" d="M160 98h104v7H160z"/>
<g transform="rotate(-8 112 78)"><path fill="#fff" d="M84 30h56q5 0 5 5v46a7 7 0 0 0 0 14v24q0 5-5 5H84q-5 0-5-5V95a7 7 0 0 0 0-14V35q0-5 5-5z"/><path fill="none" stroke="#e0bcc5" stroke-width="3" stroke-dasharray="5 5" d="M90 88h44"/><circle cx="112" cy="56" r="16" fill="none" stroke="#b71e3d" stroke-width="5"/>${lines('M112 47v9l6 4', '#333', 4)}${lines('M94 102h36M102 112h20', '#9a102a')}</g>`,
);

/**
 * The door is an arch of radius 15 from x 112 to 142, and the dark strip from 126 to 128 parts it
 * into two leaves. The pin shares x 176 with the middle of the panel, 156 + 40 / 2, and comes last
 * so that it lies over the wall.
 */
export const Tolvar = card(
  { ...sea, along: 12 },
  `${shadow(160, 190)}
<path fill="#fff" d="M96 66h122v64H96z"/><path fill="#efdcc3" d="M200 66h18v64h-18z"/><path fill="#9a102a" d="M90 56h134v11H90z"/><path fill="#fff" d="M112 30h34v26h-34z"/><path fill="#9a102a" d="M108 24h42v8h-42z"/><path fill="#e6cba8" d="M118 36h5v16h-5zM127 36h5v16h-5zM136 36h5v16h-5z"/>
<path fill="#b71e3d" d="M112 130V98a15 15 0 0 1 30 0v32z"/><path fill="#7d0c22" d="M126 83h2v47h-2z"/><circle cx="132" cy="109" r="2.5" fill="#e9b44c"/>
<rect x="156" y="82" width="40" height="26" rx="4" fill="#3f8f8a"/>${lines('M164 91h24M164 99h14', '#fff', 4)}${palm(238, 130, 1.25)}${pin(176, 78, 1.1)}`,
);

/**
 * A street map has no skyline, so it calls svg directly. Streets are white strokes 12 wide, and
 * the route follows two of them, along y 50 and down x 204 to the pin. Its dashes are 1 long with
 * gaps of 10; the round caps swell each into a dot, so without them only thin slivers would
 * remain. The white disc passed to pin forms the ground for the small building in its head.
 */
export const Nearest_location = svg(
  320,
  150,
  `<path fill="#f8ecdc" d="M0 0h320v150H0z"/><path fill="#bfe0dc" d="M0 96q34-8 62 14t58 40H0z"/><path fill="#cfe3cf" d="M214 96h72v54h-72zM22 0h52v36H22z"/>
<path fill="none" stroke="#fff" stroke-width="12" d="M-4 50h328M92-4v70q0 30 30 50l44 40M204-4v160M204 88h120M92 50"/><path fill="#efdcc3" d="M106 8h36v28h-36zM152 8h38v28h-38zM218 8h36v28h-36zM264 8h48v28h-48zM22 62h56v18q-24-2-40 2H22zM218 62h40v14h-40zM268 62h44v14h-44zM110 62h80v22h-40v24h-20q-20-14-20-46zM166 96h24v40h-16l-8-8z"/>
<path fill="none" stroke="#b71e3d" stroke-width="5" stroke-linecap="round" stroke-dasharray="1 10" d="M98 86V62q0-12 12-12h82q12 0 12 12v24"/><circle cx="98" cy="92" r="13" fill="#3f8f8a" opacity=".25"/><circle cx="98" cy="92" r="7.5" fill="#3f8f8a" stroke="#fff" stroke-width="3"/>
${shadow(204, 30, 99)}${pin(204, 98, 1.7, '<circle cy="-26" r="12" fill="#fff"/><path fill="#9a102a" d="M-8-28l8-6 8 6zM-7-26h3v7h-3zM-1.5-26h3v7h-3zM4-26h3v7H4zM-8-18H8v2H-8z"/>')}`,
);

/**
 * The first dune reaches down to y 124, two units into the ground, so no sky shows between them.
 * The house is the same outline twice, once as a pale fill and once as a dashed stroke, which
 * makes it look planned rather than built. Change both paths together.
 */
export const Dovrela = card(
  { ...sand, along: 64 },
  `<path fill="#efdcc3" d="M0 122q60-26 130-12t190-4v18H0z"/><path fill="#d9b98e" d="M102 104h116l38 34H64z"/>
<path fill="#fff" opacity=".6" d="M118 124V66l42-32 42 32v58z"/><path fill="none" stroke="#b71e3d" stroke-width="4" stroke-linecap="round" stroke-linejoin="round" stroke-dasharray="8 7" d="M118 124V66l42-32 42 32v58zM148 124V98h24v26"/>${tick(160, 72, 0.85)}
<path fill="none" stroke="#fff" stroke-width="3" d="M102 97H86L66 126M218 97h16l20 29M66 128h188"/><path fill="#7d5a35" d="M82 92h6v16h-6zM232 92h6v16h-6zM62 120h7v20h-7zM251 120h7v20h-7z"/>
<path fill="#5b5558" d="M218 50h4v56h-4z"/><path fill="#b71e3d" d="M222 50l34 11-34 12z"/>${palm(58, 114, 1.15)}`,
);

/**
 * The bricks are laid with joints of 2 units: the lower pair spans 84 to 110 and 112 to 138, and
 * the upper one, 98 to 124, has its middle at 111, right above the joint. The bank card's details
 * belong to its rotated group, while bricks and helmet stay level.
 */
export const Trevik_Card = card(
  { ...pink, along: 16 },
  `${shadow(164, 190)}
<path fill="#d98a78" d="M84 116h26v14H84zM112 116h26v14h-26zM98 100h26v14H98z"/><path fill="#c7705e" d="M84 126h26v4H84zM112 126h26v4h-26zM98 110h26v4H98z"/>
<g transform="rotate(-8 166 74)"><rect x="108" y="34" width="118" height="76" rx="10" fill="#b71e3d"/><path fill="#9a102a" d="M186 34h30q10 0 10 10v56q0 10-10 10h-70z"/><rect x="120" y="60" width="20" height="15" rx="3" fill="#e9b44c"/><path fill="#fff" d="M176 58l22-17 22 17-3 4-3-2v20h-32V60l-3 2z"/><path fill="#b71e3d" d="M193 66h10v14h-10z"/>${lines('M120 92h34M120 100h20', '#efdfe3')}</g>
<path fill="#e9b44c" d="M204 124a26 24 0 0 1 52 0z"/><path fill="#d99a2b" d="M225 101h10v23h-10zM198 122h64q2 0 2 3t-2 4h-64q-2 0-2-4t2-3z"/>`,
);

/**
 * A plan seen from above, so there is no sky or ground; the white base shows through between the
 * plots as streets. The four handles are squares of 8 centred on the corners of the marked plot:
 * the first starts at 106, 48 and so has its middle at 110, 52. Moving a corner means moving the
 * fill, the outline and its handle. The outline follows the hatching in order to cover the ends of
 * its lines.
 */
export const Zenmorida = svg(
  320,
  150,
  `<path fill="#fff" d="M0 0h320v150H0z"/><path fill="#efdcc3" d="M0 0h44l6 38H0zM50 0h44l6 38H56zM196 0h48l-5 38h-49zM0 56h52l6 42H0zM250 0h70v38h-75zM260 56h60v42h-66zM0 116h60l6 34H0zM242 116h78v34h-82z"/>
<path fill="#cfe3cf" d="M100 0h40v38h-34zM66 116h44l3 34H72z"/><path fill="#e6cba8" d="M146 0h44l-5 38h-39zM58 56h44l5 42H64zM206 56h48l-6 42h-45zM192 116h44l-4 34h-44z"/><path fill="#efcabd" d="M116 116h34v34h-31zM156 116h30l-4 34h-26z"/>
<path fill="#e5a89a" d="M110 52h90l-5 50h-80z"/><path fill="none" stroke="#f3cbc1" stroke-width="4" d="M113 80l28-28M116 100l48-48M138 102l50-50M162 102l34-34M185 102l12-12"/><path fill="none" stroke="#9a102a" stroke-width="4" stroke-linejoin="round" d="M110 52h90l-5 50h-80z"/>
<path fill="#fff" stroke="#9a102a" stroke-width="3" d="M106 48h8v8h-8zM196 48h8v8h-8zM111 98h8v8h-8zM191 98h8v8h-8z"/>${pin(155, 82, 1.3)}${glass(238, 92, 1.15)}`,
);
