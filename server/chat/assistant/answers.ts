import { languageOf } from '../../../src/features/chat/talk/rules';
import type { Pair } from '../../../src/runtime/language';
import type { Topic } from '../../advice/telling';
import { metresBetween, type Position } from '../../maps/ground/sheet';
import type { PlaceKind } from '../../maps/places';
import { nearest } from '../../maps/search';
import { lookUpIn } from '../../search/matching';
import { normalizeText } from '../../writing';
import { agent, inMenus, mainMenu, questionsOfHelp, topics } from './topics';

/** Where somebody is in their talk with the assistant. */
export interface Visitor {
  language: 'en' | 'ar';
  at: Topic;
  /** They were asked where they are, to find the nearest place of this kind. */
  seeks?: PlaceKind;
  knowsMenus?: boolean;
}

// The app takes an answer apart at its empty lines. It shows option lines as buttons, "00" and "0" in quotes as the ways
// back, and goes over to the language that the marker names. Each answer has one: the answer before may have got lost.

const markers = { en: '#Frontend_Search_Agent=Agent#', ar: '#Frontend_Search_Agent=Arabic_Agent#\n' };
const hint: Pair = ['Type "00" for the previous menu\nor "0" for the main menu.', 'اكتب "00" للقائمة السابقة\nأو "0" للقائمة الرئيسية.'];
const bareHint = '<option>"00"</option>\n<option>"0"</option>';

const find = lookUpIn(topics, true);
const findWhileTyping = lookUpIn(topics);
/** A question needs no question mark. */
const lettersOf = (text: string) =>
  normalizeText(text)
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim();
const isCalled =
  (text: string) =>
  ({ name }: Topic) =>
    name.some(own => lettersOf(own) === lettersOf(text));
const above = (topic: Topic) => inMenus.find(({ leadsTo }) => leadsTo?.includes(topic)) ?? mainMenu;

const agentWords = /^(agent|موظف)$/i; // after which the app understands a "Sorry"
const menuWords = /^(0|menu|main menu|قائمة|القائمة|القائمة الرئيسية)$/i;
const backWords = /^(00|previous menu|للقائمة السابقة|القائمة السابقة)$/i;
// Of a text in plain letters.
const greeting =
  /^(?:hi|hello|hey|good (?:morning|afternoon|evening)|مرحبا|اهلا|السلام عليكم(?: ورحمه الله)?(?: وبركاته)?|صباح الخير|مساء الخير)(?: there)?(?!\p{L})[\s!.,،]*/u;
const thanks = /^(?:ok(?:ay)?[ ,]+)?(?:thanks|thank you|شكرا)(?: (?:so|very) much| a lot| لك| جزيلا)*(?!\p{L})[\s!.,،]*/u;

/** What the assistant answers. `site` is where links to the city's pages lead. */
export function answerTo(text: string, visitor: Visitor, site: string): string {
  const asked = text.trim();
  visitor.language = languageOf(asked) ?? visitor.language;
  const say = (pair: Pair) => pair[visitor.language === 'ar' ? 1 : 0];

  /** The app shows each two Arabic options the other way round. */
  const inOrder = (options: readonly Topic[]) =>
    visitor.language === 'ar' ? options.map((_, i) => options[i ^ 1] ?? options[i]!) : options;
  const offer = (heading: Pair, options: readonly Topic[]) =>
    [say(heading), ...inOrder(options).map(({ name }) => `<option>${say(name)}</option>`)].join('\n');
  function withWaysBack(answer: string) {
    const shown = visitor.knowsMenus ? bareHint : say(hint);
    visitor.knowsMenus = true;
    return `${answer}\n\n${shown}`;
  }
  /** Whoever asks in their own words reads what it is that they are told about. */
  function goTo(topic: Topic, heading?: Pair): string {
    visitor.at = topic;
    visitor.seeks = topic.nearest;
    if (topic === mainMenu) return offer(mainMenu.says!, mainMenu.leadsTo!);
    if (topic === agent) return offer(['An agent can help you.', 'يمكن لأحد موظفينا مساعدتك.'], [agent]);
    if (topic.nearest)
      return say([
        `Please send the Location, so that I can find the ${topic.name[0].toLowerCase()}.`,
        `Please send the Location\nيرجى إرسال الموقع للعثور على ${topic.name[1]}.`,
      ]);
    return withWaysBack(
      topic.leadsTo
        ? offer(topic.name, topic.leadsTo)
        : [heading && say(heading), say(topic.says!)].filter(Boolean).join('\n').replaceAll('{site}', site),
    );
  }
  function leadThere(from: Position) {
    const kind = visitor.seeks ?? 'serviceCentre';
    const { name, address, position } = nearest(kind, from)[0]!;
    const way = `${site}/maps/dir/${from.lat},${from.lng}/${position.lat},${position.lng}?hl=${visitor.language}`;
    const distance = (metresBetween(from, position) / 1000).toFixed(1);
    return withWaysBack(
      say([
        `${name[0]} is the nearest, ${distance} km away.\n${address[0]}\n<a href="${way}">Directions</a>`,
        `الأقرب إليك هو ${name[1]}، على بعد ${distance} كم.\n${address[1]}\n<a href="${way}">الاتجاهات</a>`,
      ]),
    );
  }
  function answer() {
    const place = /\/maps\/@(-?\d+(?:\.\d+)?),(-?\d+(?:\.\d+)?)/.exec(asked);
    if (place) return leadThere({ lat: Number(place[1]), lng: Number(place[2]) });
    if (agentWords.test(asked)) return say(['Sorry, that is something for one of our agents.', 'Sorry، يمكن لأحد موظفينا مساعدتك.']);
    if (menuWords.test(asked)) return goTo(mainMenu);
    if (backWords.test(asked)) return goTo(above(visitor.at));
    const named = [...(visitor.at.leadsTo ?? []), ...topics, ...questionsOfHelp].find(isCalled(asked));
    if (named) return goTo(named);
    const words = normalizeText(asked);
    const [found] = find(words.replace(greeting, '').replace(thanks, ''));
    if (found) return goTo(found, found.name);
    if (greeting.test(words)) return offer(['Hello! What can I help you with?', 'مرحبًا! كيف يمكنني مساعدتك؟'], mainMenu.leadsTo!);
    if (thanks.test(words)) return say(['You’re welcome. Is there anything else?', 'على الرحب والسعة. هل تحتاج إلى شيء آخر؟']);
    return offer(
      [
        'I don’t know the answer to that. Choose a topic, or talk to an agent.',
        'لا أعرف الإجابة عن هذا السؤال. اختر موضوعًا أو تحدث إلى موظف.',
      ],
      mainMenu.leadsTo!,
    );
  }
  return markers[visitor.language] + answer();
}

/** What a question that is being typed may become. */
export const suggestionsFor = (typed: string) =>
  findWhileTyping(typed)
    .slice(0, 4)
    .map(({ name }) => name[languageOf(typed) === 'ar' ? 1 : 0]);

/** The plain facts about something, as a person would tell them; nothing when there are none. */
export function factsAbout(asked: string, language: 'en' | 'ar') {
  const [found] = find(asked);
  if (!found?.says) return;
  return [found.name, found.says]
    .map(pair => pair[language === 'ar' ? 1 : 0])
    .join('\n')
    .replace(/<a href="(?:mailto:|tel:)?([^"]*)"[^>]*>[^<]*<\/a>/g, '$1');
}
