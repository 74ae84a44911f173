// A PDF holds letters as they are drawn: Arabic ones joined to their neighbours, and from left to right.

/** How a letter looks after one that joins it, and before and between two where it joins what follows; alone it stays as it is. */
// oxfmt-ignore
const forms: { [letter: string]: string } = Object.fromEntries(
  ['ء', 'آﺂ', 'أﺄ', 'ؤﺆ', 'إﺈ', 'ئﺊﺋﺌ', 'اﺎ', 'بﺐﺑﺒ', 'ةﺔ', 'تﺖﺗﺘ', 'ثﺚﺛﺜ', 'جﺞﺟﺠ', 'حﺢﺣﺤ', 'خﺦﺧﺨ', 'دﺪ', 'ذﺬ', 'رﺮ', 'زﺰ', 'سﺲﺳﺴ', 'شﺶﺷﺸ', 'صﺺﺻﺼ', 'ضﺾﺿﻀ',
    'طﻂﻃﻄ', 'ظﻆﻇﻈ', 'عﻊﻋﻌ', 'غﻎﻏﻐ', 'فﻒﻓﻔ', 'قﻖﻗﻘ', 'كﻚﻛﻜ', 'لﻞﻟﻠ', 'مﻢﻣﻤ', 'نﻦﻧﻨ', 'هﻪﻫﻬ', 'وﻮ', 'ىﻰ', 'يﻲﻳﻴ'].map(([letter, ...drawn]) => [letter, drawn.join('')]),
);
/** Lam and alef are drawn as one letter. */
const pairs: { [pair: string]: string } = { لآ: 'ﻵﻶ', لأ: 'ﻷﻸ', لإ: 'ﻹﻺ', لا: 'ﻻﻼ' };

const isOpen = (letter = '') => (forms[letter]?.length ?? 0) > 1;

function joined(word: string) {
  const letters = [...word.replace(/[\u064b-\u0652]/g, '')];
  let drawn = '';
  for (let i = 0; i < letters.length; i++) {
    const letter = letters[i]!;
    const isAfter = isOpen(letters[i - 1]);
    const pair = pairs[letter + letters[i + 1]];
    if (pair) {
      drawn += pair[isAfter ? 1 : 0];
      i++;
      continue;
    }
    const isBefore = isOpen(letter) && letters[i + 1]! in forms;
    const form = isBefore ? (isAfter ? 2 : 1) : isAfter ? 0 : undefined;
    drawn += (form !== undefined && forms[letter]?.[form]) || letter;
  }
  return drawn;
}

const arabicWord = /[\u0600-\u06ff]/;
const other = '[^\\u0600-\\u06ff\\s]';
/** A sign after its end belongs to it only when another one follows. */
const latinWord = `${other}*\\w(?:${other}*[^\\u0600-\\u06ff\\s:.,;!?])?`;
/** Arabic words, what runs the other way, the signs between them, and blanks. */
const runs = new RegExp(`[\\u0600-\\u06ff]+|${latinWord}(?:[:.,;!?]*(?: +${other}+)* +${latinWord})?|${other}+| +`, 'g');
/** A line as it is drawn from left to right: Arabic words run the other way, numbers and Latin words among them don't. */
export function drawn(line: string) {
  if (!arabicWord.test(line)) return line;
  const parts = line.match(runs) ?? [];
  return parts
    .map(part => (arabicWord.test(part) ? [...joined(part)].reverse().join('') : part))
    .reverse()
    .join('');
}
