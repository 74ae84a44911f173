/*
 * Gives a word the address of its recording and answers requests there with an mp3 from the
 * recordings directory beside this module. The address carries the Latin file name, not the Arabic
 * word, so the route needs only the set of names and no decoding.
 */
import { join } from 'node:path';
import { played } from '../played';
import type { Feature } from '../serve';

const folder = '/dictionary/recordings/';
/** Words that can be heard, and the names of their files. */
// oxfmt-ignore
const recorded: Record<string, string | undefined> = {
  'دريشة': 'dreesha', 'وايد': 'wayed', 'الحين': 'alheen', 'يهال': 'yahhal', 'خاشوقة': 'khashooga', 'موتر': 'motar', 'بيزات': 'baizat', 'برنوص': 'barnoos',
  'غوري': 'ghoori', 'عود': 'oud', 'فنيان': 'finyan', 'دلة': 'dalla', 'كندورة': 'kandoora', 'برقع': 'burga', 'محمل': 'mahmal', 'نوخذة': 'nokhatha',
  'دانة': 'dana', 'همبا': 'hamba', 'لومي': 'loomi', 'سنور': 'sannoor', 'هامور': 'hamour', 'مريحانة': 'mraihana', 'كشمة': 'kashma', 'قبقب': 'gubgub',
  'شحالك': 'shhalak', 'مرحبا الساع': 'marhaba', 'يح': 'yih', 'هريس': 'harees', 'لقيمات': 'lgaimat', 'كرك': 'karak', 'ميلس': 'maylis', 'فريج': 'freej',
};
/** The address at which a word is heard. */
export const recordingOf = (word: string) => recorded[word] && `${folder}${recorded[word]}.mp3`;
export const recordedWords = Object.keys(recorded);

const names = new Set(Object.values(recorded));
export const pages: Feature['pages'] = {
  [`${folder}*`](request) {
    const name = request.path.slice(folder.length).replace('.mp3', '');
    // The name becomes part of a path on disk, so only a listed one may go on. Anything else, such
    // as a name with '../' in it, ends here as a 404.
    if (!names.has(name)) return { status: 404, body: '' };
    return played(join(import.meta.dirname, 'recordings', `${name}.mp3`), 'audio/mpeg', request);
  },
};
