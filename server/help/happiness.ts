/*
 * Shows the voting form for a signed address and records the vote that comes back. `ask` checks
 * the address and marks its nonce as open in `votes`; `take` accepts a vote for an open nonce and
 * stores it in that place, which uses the address up. The votes live in memory and end with the
 * process. Every answer is a whole HTML page built by `page`, and a refusal has status 403.
 */
import { clock } from '../../src/runtime/clock';
import { createHash, randomUUID, timingSafeEqual } from 'node:crypto';
import { sayIn, typefaces, type Say } from '../page';
import { escaped, type Feature, type Reply, type Request } from '../serve';
import { beginningOf } from '../writing';

// The government's happiness meter: an outside page that takes one anonymous vote for each signed address.

const secretKey = randomUUID();
/**
 * Ends in '?' so that the query can follow directly.
 */
export const settings = { 'CommonModule.HAPPINESS_METER': '/happiness?' };
/**
 * New at each start, so addresses signed for an earlier run are refused.
 */
export const secrets = { 'CommonModule.HAPPINESS_METER_SECRETKEY': secretKey };

const faces = {
  happy: { name: ['Happy', 'سعيد'], mouth: 'M32 58q18 20 36 0' },
  neutral: { name: ['Neutral', 'محايد'], mouth: 'M34 64h32' },
  unhappy: { name: ['Unhappy', 'غير سعيد'], mouth: 'M32 70q18-20 36 0' },
} as const;
type Face = keyof typeof faces;

/** By its nonce: asked for, or given. */
const votes = new Map<string, 'open' | { face: Face; comment: string }>();

/**
 * Expects the SHA-512 of the text, a '|' and the key, as 128 hex digits in lower case. A missing
 * digest already fails at the length. timingSafeEqual takes equally long wherever the first
 * difference lies, so the time tells nothing about the right digest.
 */
const isDigest = (digest: string | null, of: string) => {
  const expected = createHash('sha512').update(`${of}|${secretKey}`).digest('hex');
  return digest?.length === expected.length && timingSafeEqual(Buffer.from(digest), Buffer.from(expected));
};
/**
 * 900,000 milliseconds, counted both ways: a phone whose clock runs ahead is let in as well.
 */
const validFor = 15 * 60_000;
const isFresh = (stamp: string) => {
  // Any single character that is no digit separates the parts, and the time is read as UTC.
  // Date.UTC counts months from 0, so month 3 goes in as 2. A part that is missing makes the
  // difference NaN, and NaN is never below the limit, so a broken stamp counts as too old.
  const [day, month, year, hour, minute] = stamp.split(/\D/).map(Number) as [number, number, number, number, number];
  return Math.abs(clock.now().getTime() - Date.UTC(year, month - 1, day, hour, minute)) < validFor;
};

/** The app's description of the vote, if the address is signed, fresh and not used up. */
function checked(query: URLSearchParams) {
  const payload = query.get('json_payload') ?? '';
  const timestamp = query.get('timestamp') ?? '';
  const nonce = query.get('nonce');
  // The signature covers the payload, the nonce covers the random number and the timestamp.
  // Together they cover everything that is used below.
  const isSigned = isDigest(query.get('signature'), payload) && isDigest(nonce, `${query.get('random')}|${timestamp}`);
  if (!isSigned || !isFresh(timestamp)) return;
  // Parsed only after the signature has matched, so other text doesn't reach JSON.parse.
  const { header } = JSON.parse(payload) as { header: { timestamp: string; themeColor: string } };
  // An open nonce is a string and a given vote an object, so the page can be loaded again until
  // the vote is in.
  const isUsedUp = typeof votes.get(nonce!) === 'object';
  // The timestamp stands in the payload and in the query. Comparing them ties the two digests
  // together; otherwise a payload would pass with the nonce of another address.
  return header.timestamp === timestamp && !isUsedUp ? { nonce: nonce!, color: header.themeColor } : undefined;
}

function page(language: string | null, color: string, content: (say: Say) => string, status = 200): Reply {
  const say = sayIn(language);
  // The colour goes straight into the style sheet, so only six hex digits are let through:
  // 'E04912' becomes '#E04912', and anything else, such as the empty text from `refused`, gives
  // the default.
  const accent = /^[0-9a-f]{6}$/i.test(color) ? `#${color}` : '#9a102a';
  const body = `<!doctype html><html lang="${say(['en', 'ar'])}" dir="${say(['ltr', 'rtl'])}"><meta charset="utf-8">
    <meta name="viewport" content="width=device-width"><title>${say(['Happiness Meter', 'مؤشر السعادة'])}</title>
    <style>
      ${typefaces}
      * { box-sizing: border-box } body { --accent: ${accent}; font: 1.0625rem/1.5 Cairo, system-ui, sans-serif; margin: 0; padding: 28px 20px; color: #333; text-align: center }
      h1 { font-size: 1.35em; line-height: 1.4; margin: 0 0 24px } fieldset { border: 0; margin: 0; padding: 0; display: flex; justify-content: center; gap: 12px }
      label.face { flex: 0 1 112px; padding: 12px 4px; border-radius: 20px; border: 2px solid #eee; cursor: pointer } .face input { position: absolute; opacity: 0 }
      .face svg { display: block; width: 68px; max-width: 80%; margin: 0 auto 6px; fill: none; stroke: #6b6b6b; stroke-width: 5; stroke-linecap: round }
      .face:has(:checked) { border-color: var(--accent); background: color-mix(in srgb, var(--accent) 8%, white); font-weight: 600 } .face:has(:checked) svg { stroke: var(--accent) }
      .face:has(:focus-visible) { outline: 3px solid #333; outline-offset: 2px }
      textarea { width: 100%; max-width: 400px; min-height: 92px; margin: 24px 0 16px; padding: 12px; font: inherit; border: 1px solid #767676; border-radius: 14px; resize: vertical }
      button { width: 100%; max-width: 400px; min-height: 50px; font: inherit; font-weight: 700; border: 0; border-radius: 25px; background: #b71e3d; color: white; cursor: pointer }
      .done { width: 110px; margin: 30px auto 18px; display: block; fill: none; stroke: var(--accent); stroke-width: 5; stroke-linecap: round }
    </style>${content(say)}</html>`;
  // What an address shows changes once the vote is in, so no copy of the page may be kept.
  return { body, status, headers: { 'cache-control': 'no-store' } };
}

/**
 * The eyes and the mouth share one path, so each `mouth` has to begin with its own M. `look` is
 * for further attributes of the drawing.
 */
const drawing = (face: Face, look = '') =>
  `<svg ${look} viewBox="0 0 100 100" aria-hidden="true"><circle cx="50" cy="50" r="45"/><path d="M35 38v4M65 38v4${faces[face].mouth}"/></svg>`;
/**
 * The radio buttons share one name: only one can be chosen, and `required` makes the browser ask
 * for it before it sends the form.
 */
const choice = (face: Face, say: Say) =>
  `<label class="face"><input type="radio" name="face" value="${face}" required>${drawing(face)}${say(faces[face].name)}</label>`;

const refused = (language: string | null) =>
  page(
    language,
    '',
    say =>
      `<h1 role="alert">${say(['This link is not valid any more. Please open the happiness meter again.', 'لم يعد هذا الرابط صالحًا. يرجى فتح مؤشر السعادة من جديد.'])}</h1>`,
    403,
  );

/** Inside the app a new page would come between the person and the way back. */
const sendInPlace = `
  const form = document.forms[0];
  form.onsubmit = event => {
    event.preventDefault();
    fetch(form.action, { method: 'POST', body: new URLSearchParams(new FormData(form)) })
      .then(answer => answer.text())
      .then(page => { document.documentElement.innerHTML = page; }, () => form.submit());
  };`;

function ask({ query }: Request): Reply {
  const language = query.get('lang');
  const vote = checked(query);
  if (!vote) return refused(language);
  // `checked` has refused nonces with a vote, so this can't overwrite one. Opening the page twice
  // changes nothing.
  votes.set(vote.nonce, 'open');
  // The nonce, language and colour travel on in hidden fields, because `take` sees only the form.
  // They are escaped since they come with the request.
  return page(
    language,
    vote.color,
    say => `<form method="post" action="/happiness/vote">
      <h1 id="question">${say(['How happy are you with our services?', 'ما مدى سعادتك بخدماتنا؟'])}</h1>
      <fieldset aria-labelledby="question">${(Object.keys(faces) as Face[]).map(face => choice(face, say)).join('')}</fieldset>
      <textarea name="comment" maxlength="500" aria-label="${say(['Comment', 'تعليق'])}" placeholder="${say(['Tell us more (optional)', 'أخبرنا بالمزيد (اختياري)'])}"></textarea>
      ${Object.entries({ nonce: vote.nonce, lang: language ?? '', color: vote.color })
        .map(([name, value]) => `<input type="hidden" name="${name}" value="${escaped(value)}">`)
        .join('')}
      <button>${say(['Send', 'إرسال'])}</button></form>
      <script>${sendInPlace}</script>`,
  );
}

/**
 * The signature and the age aren't checked again: an open nonce shows that `ask` has done so.
 * Someone who takes longer than fifteen minutes over a comment can therefore still send it.
 */
function take({ form }: Request): Reply {
  const nonce = form.get('nonce') ?? '';
  const face = form.get('face') ?? '';
  // The same limit as in the form. It is cut before the comparison below, so that a repeated vote
  // is measured against the shortened comment that was stored.
  const comment = beginningOf(form.get('comment') ?? '', 500);
  const before = votes.get(nonce);
  const isAgain = typeof before === 'object' && before.face === face && before.comment === comment; // tapped twice, or its answer got lost
  // Refuses an unknown nonce, a second vote that differs from the first, and a face that isn't in
  // the list. Object.hasOwn leaves out inherited names such as 'constructor'. A wrong face doesn't
  // use up the nonce.
  if (!isAgain && (before !== 'open' || !Object.hasOwn(faces, face))) return refused(form.get('lang'));
  // From here on the nonce holds an object, which closes the address. A repeated vote only writes
  // the same again.
  votes.set(nonce, { face: face as Face, comment });
  return page(
    form.get('lang'),
    form.get('color') ?? '',
    say => `${drawing('happy', 'class="done"')}<h1 role="status">${say(['Thank you for your vote', 'شكرًا لتصويتك'])}</h1>`,
  );
}

export const pages: Feature['pages'] = { '/happiness': ask, '/happiness/vote': take };
