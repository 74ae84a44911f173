import { explain, ShowDialog } from '../../common/dialogs';
import { language, say, type Pair } from '../../runtime';
import { MF_StaticError_En_Msg, type Answer } from './model';

const notFound: Pair = [
  'We could not find your reference number, please try again later',
  'لم نتمكن من العثور على رقمك المرجعي ، يرجى المحاولة مرة أخرى لاحقًا',
];
const impossible: Pair = ['This isn’t possible at the moment. Please try again later.', 'هذا غير ممكن حاليًا. يرجى المحاولة لاحقًا.'];
export const ok: Pair = ['Ok', 'حسنا'];

/** A reason comes in Arabic; whoever reads English is told the same. */
export async function reasonIn({ Message }: Pick<Answer, 'Message'>) {
  const text = language.code === 'ar' || !Message ? Message : await MF_StaticError_En_Msg({ Msg_Ar: Message });
  return text || say(impossible);
}
export const tellWhy = async (answer: Pick<Answer, 'Message'>) => void ShowDialog(await reasonIn(answer), say(ok));
export const tellNotFound = () => void explain(notFound, ok);

/** What has come back once the service has done what it was asked; nothing when the person was told why it hasn't. */
export async function accepted<Given extends Answer>(asked: Promise<Given | undefined>): Promise<Given | undefined> {
  const answer = await asked;
  if (answer?.Is_success === 'true') return answer;
  if (answer) await tellWhy(answer);
  else tellNotFound();
  return undefined;
}
