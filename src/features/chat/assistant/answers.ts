import { log, startFlow } from '../../../runtime';
import { stack } from '../../../runtime/screens/stack';
import type { QuickReplies, Reply } from '../model';
import { ShowMapWidget } from '../place/place';
import { processBotMessage, SEPARATOR, type Understood } from '../talk/rules';
import { hear, sayThere, talk } from '../talk/talk';
import { createSession, getSuggestions, postAsk } from './service';

/** What people ask an agent about. */
const CATEGORIES = {
  Inquiries: ['Inquiries', 'استفسارات'],
  report_incident_or_service_request: ['Report Incident or Service Request', 'تقديم بلاغ وطلب خدمة'],
  Suggestions_And_Complaints: ['Complaints And Suggestions', 'الشكاوى والمقترحات'],
  Technical_Support: ['Technical Support', 'الدعم الفني'],
} as const;

const agentWanted = /^(agent|موظف)$/i;
const markers = { ar: /#Frontend_Search_Agent=Arabic_Agent#\n?/, en: /#Frontend_Search_Agent=Agent#\n?/ };
/** It opens the map. */
const placeWanted = 'Please send the Location';
/** The Arabic assistant says it in English first, for the app alone. */
const signalBeforeArabic = /^Please send the Location\n(?=.*\p{Script=Arabic})/u;

let session: Promise<unknown> | undefined;
/** The assistant gets to know the person. If that fails, the next question tries again. */
export function introduce() {
  session = createSession(talk.form!);
  session.catch(error => {
    session = undefined;
    log.warning('The assistant does not know the person yet', error);
  });
}

/** Asks the assistant, and gives what it answers. */
export async function question(text: string) {
  if (!session) introduce();
  await session?.catch(() => {}); // it answers strangers too
  return (await postAsk(text)).response ?? '';
}

/** Shows what the assistant has answered to a question. */
export function understand(response: string, asked: string) {
  const answer = inItsLanguage(response);
  if (answer.includes('Sorry')) {
    if (agentWanted.test(asked.trim())) offerAgents();
    return;
  }
  const wantsPlace = answer.startsWith(placeWanted);
  const paragraphs = answer
    .replace(signalBeforeArabic, '')
    .split('\n\n')
    .filter(paragraph => paragraph.trim());
  const messages = withWaysBack(
    paragraphs.map(paragraph => processBotMessage(paragraph, talk.language)).filter(message => message !== undefined),
  );
  if (wantsPlace && messages[0]) messages[0].quickReplies ??= mapOffered();
  if (messages.length) hear(...messages);
  if (wantsPlace && isInSight()) void startFlow(() => ShowMapWidget(talk.form!));
}
/** An answer may end with nothing but the ways back: they belong to what was said before. */
function withWaysBack(messages: Understood[]) {
  const [said, last] = messages.slice(-2);
  if (last?.text !== `\n${SEPARATOR}`) return messages;
  said!.waysBack = last.quickReplies;
  return messages.slice(0, -1);
}
/** Whoever has left the map finds the way back there. */
const mapOffered = (): QuickReplies => ({
  type: 'radio',
  keepIt: true,
  values: [{ title: sayThere(['Choose the place', 'اختيار الموقع']), value: '', opensMap: true }],
});
const isInSight = () => stack.at(-1)?.name === 'Main.Chatbot_Revamp_Form';

/** The talk goes on in the language that the answer's marker names. */
function inItsLanguage(response: string) {
  for (const language of ['ar', 'en'] as const) {
    if (!markers[language].test(response)) continue;
    talk.language = language;
    return response.replace(markers[language], '');
  }
  return response;
}

function offerAgents() {
  const values = Object.entries(CATEGORIES).map(([categoryType, label]): Reply => ({
    title: sayThere(label),
    value: sayThere(label),
    categoryType,
  }));
  hear({
    text: sayThere(['Please select a support category', 'الرجاء تحديد فئة الدعم']),
    quickReplies: { type: 'radio', keepIt: false, values },
  });
}

/** What is being typed may be a question that the assistant knows. */
export async function suggest(typed: string) {
  const suggested = talk.chat ? [] : await getSuggestions(typed.trim()).catch(() => []);
  if (talk.draft === typed) talk.suggestions = suggested;
}
