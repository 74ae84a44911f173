import type { Pair } from '../../../runtime';
import type { QuickReplies, Reply } from '../model';

// The assistant answers in plain text with conventions of its own: "<option>" lines, the ways back in quotes, links.
// Here it becomes messages as people read them.

export type Spoken = 'en' | 'ar';
/** The language of a text; a number or a link has none. */
export const languageOf = (text: string): Spoken | undefined =>
  /\p{Script=Arabic}/u.test(text) ? 'ar' : /\p{L}/u.test(text.replace(/https?:\S+/g, '')) ? 'en' : undefined;

/** A message as it was understood. */
export interface Understood {
  text: string;
  quickReplies?: QuickReplies;
  waysBack?: QuickReplies;
}

/** Stands where there is nothing to read but something to tap. */
export const SEPARATOR = '-----';
const labels = { main: ['Main Menu', 'قائمة'], previous: ['Previous Menu', 'للقائمة السابقة'] } satisfies Record<string, Pair>;

const [opening, closing] = [`["'“(|*]`, `["'”)|*]`];
const back = `${opening}00${closing}`;
const menus: [hint: Record<Spoken, RegExp>, ways: Pair[]][] = [
  [
    { en: new RegExp(`${back}.*\\n.*${opening}0${closing}`), ar: new RegExp(`${back}.*\\n.*${opening}(0|قائمة)${closing}`) },
    [labels.previous, labels.main],
  ],
  [{ en: new RegExp(`${opening}0${closing}`), ar: new RegExp(`${opening}0${closing}`) }, [labels.main]],
  [{ en: new RegExp(back), ar: new RegExp(back) }, [labels.previous]],
];
const waysBack = (text: string, language: Spoken) => menus.find(([hint]) => hint[language].test(text))?.[1];

const offer = (values: readonly Reply[]): QuickReplies => ({ type: 'radio', keepIt: true, values });
const reply = (title: string): Reply => ({ title, value: title });
const inWords = (language: Spoken) => (pair: Pair) => pair[language === 'ar' ? 1 : 0];

export function processBotMessage(text: string, language: Spoken): Understood | undefined {
  return text.includes('<option>') ? processOptions(text, language) : processPlainText(text, language);
}

export function processPlainText(text: string, language: Spoken): Understood | undefined {
  const ways = waysBack(text, language);
  if (ways) return { text: /<option>/i.test(text) ? `\n${SEPARATOR}` : text, quickReplies: offer(ways.map(inWords(language)).map(reply)) };
  const reduced = processEmailTagUsingRegex(
    email,
    [telephone, tollFree].reduce((text, pattern) => processTagMessagesUsingRegex(pattern, text), text),
  );
  return reduced.trim() && reduced.length > 1 ? { text: reduced } : undefined;
}

export function processOptions(text: string, language: Spoken): Understood {
  if (waysBack(text, language)) return processPlainText(text, language)!;
  const heading = text.slice(0, text.indexOf('<option>')).trim();
  const options = text.split('\n').flatMap((line, at) => {
    const [, option] = /<option>(.*?)<\/option>/.exec(line) ?? [];
    return option === undefined ? [] : [{ option, place: heading ? at - 1 : at }];
  });
  const ordered = language === 'ar' ? inPairs(options) : options;
  const quickReplies = offer(ordered.map(({ option }) => reply(option)));
  return { text: (heading && processPlainText(heading, language)?.text) || SEPARATOR, quickReplies };
}

/** The Arabic assistant lists its options in pairs that are read from the right: the second of each comes first. */
function inPairs<Option extends { place: number }>(options: readonly Option[]) {
  const [even, odd] = [options.filter(({ place }) => place % 2 === 0), options.filter(({ place }) => place % 2)];
  const pairs = Math.min(even.length, odd.length);
  return [...odd.slice(0, pairs).flatMap((second, i) => [second, even[i]!]), ...even.slice(pairs), ...odd.slice(pairs)];
}

// Links

const telephone = /(\+971|00971|0)? ?(?:50|51|52|55|56|2|3|4|6|7|9) ?\d{7}/;
const tollFree = /800\d{3,4}/;
const email = /\S+@\S+\.\S+/;

const webPage = /^(https?:\/\/|www\.)/i;
/** Puts something else in the place of each whole "<a ...>...</a>". Nobody reads the address of a web page: it keeps its name. */
function replaceAnchors(text: string, instead: (anchor: string) => string | undefined) {
  const pieces = text.split(/<\/a>/i);
  const rest = pieces.pop()!;
  const replaced = pieces.map(piece => {
    const begin = piece.search(/<a\s/i);
    const [before, anchor] = begin < 0 ? [piece, '</a>'] : [piece.slice(0, begin), `${piece.slice(begin)}</a>`];
    return before + ((!webPage.test(hrefOf(anchor) ?? '') && instead(anchor)) || anchor);
  });
  return replaced.join('') + rest;
}

/** A link to such a number or mail address becomes the number or the address itself. */
export const processTagMessagesUsingRegex = (pattern: RegExp, text: string) => replaceAnchors(text, anchor => pattern.exec(anchor)?.[0]);
export const processEmailTagUsingRegex = (pattern: RegExp, text: string) =>
  replaceAnchors(text, anchor => (pattern.test(anchor) ? hrefOf(anchor) : undefined));
export const hrefOf = (anchor: string) =>
  /\shref\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s>]+))/i
    .exec(anchor)
    ?.slice(1)
    .find(address => address !== undefined);
