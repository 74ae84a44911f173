/*
 * Puts together the texts for sharing a word or the app and hands them to the common share
 * function.
 */
import { share } from '../../common/sharing';
import { say } from '../../runtime';
import { linkCopied, storePage } from '../dashboard/introduction/storePage';
import type { WordInDB_NP } from './model';

/** Its labels are English in both languages. */
export const ACT_ShareWord = ({ Word = '', Meaning = '' }: WordInDB_NP) =>
  share(`Word : ${Word}   Meaning : ${Meaning}`, ['The word has been copied.', 'تم نسخ الكلمة.']);

export async function ACT_ShareApp() {
  const store = await storePage();
  const about = say([
    'Electronic dictionary contains more than 3000 words of the local Emirati terms.',
    'قاموس إلكتروني يضم أكثر من 3000 كلمة من اللهجة الإماراتية.',
  ]);
  // Without a store page nothing is shared, since the text would lack the address that linkCopied
  // speaks of.
  if (store) await share(`${about}\n${store.address}`, linkCopied);
}
