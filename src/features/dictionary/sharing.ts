import { share } from '../../common/sharing';
import { linkCopied, storePage } from '../dashboard/introduction/storePage';
import type { WordInDB_NP } from './model';

export const ACT_ShareWord = ({ Word = '', Meaning = '' }: WordInDB_NP) =>
  share(`Word : ${Word}   Meaning : ${Meaning}`, ['The word has been copied.', 'تم نسخ الكلمة.']);

export async function ACT_ShareApp() {
  const store = await storePage();
  if (store) await share(`Electronic dictionary contains more than 3000 words of the local Emirati terms.\n${store.address}`, linkCopied);
}
