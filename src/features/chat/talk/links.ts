import { isEmail } from '../../../common/patterns';
import { hrefOf } from './rules';

/** A piece of a text; one with an address can be tapped. */
interface Piece {
  words: string;
  address?: string;
}

/** Takes a text apart into plain words and what leads somewhere: links with a name, web addresses, mail addresses, telephone numbers. */
export function piecesOf(text: string): Piece[] {
  const parts = text.split(/<\/a>/i);
  const rest = parts.pop()!;
  return [
    ...parts.flatMap(part => {
      const begin = part.search(/<a\s/i);
      const anchor = part.slice(begin);
      const [address, words] = [hrefOf(anchor), anchor.slice(anchor.indexOf('>') + 1)];
      return begin < 0 || !address ? inPlain(part) : [...inPlain(part.slice(0, begin)), { words: words.trim() || address, address }];
    }),
    ...inPlain(rest),
  ];
}

const opening = '("\'«“‘<[',
  closing = ')"\'»”’>].,;:!?،؛؟';
/** A word without the signs round it. */
function bareOf(word: string) {
  let [from, to] = [0, word.length];
  while (from < to && opening.includes(word[from]!)) from++;
  while (to > from && closing.includes(word[to - 1]!)) to--;
  return [word.slice(0, from), word.slice(from, to), word.slice(to)] as const;
}

function inPlain(text: string): Piece[] {
  const pieces: Piece[] = [];
  let plain = '';
  const add = (...found: Piece[]) => {
    pieces.push(...numbersIn(plain), ...found);
    plain = '';
  };
  for (const word of text.split(/(\s+)/)) {
    const [before, bare, after] = bareOf(word);
    const address = addressIn(bare);
    if (address) {
      plain += before;
      add({ words: bare.replace(/^(mailto|tel):/i, ''), address });
      plain = after;
    } else plain += word;
  }
  add();
  return pieces;
}

function addressIn(word: string) {
  if (/^(https?:\/\/|mailto:|tel:)./i.test(word)) return word;
  if (/^www\.[^.]/i.test(word)) return `https://${word}`;
  return isEmail(word) ? `mailto:${word}` : undefined;
}

/** Numbers of the country, with or without its code, and the free ones. */
const telephone = /^((\+|00)?971|0)?(5[0-9]|[2-4679])\d{7}$|^800\d{3,7}$|^\+\d{8,15}$/;

function numbersIn(text: string): Piece[] {
  const pieces: Piece[] = [];
  let end = 0;
  for (const { 0: words, index } of text.matchAll(/\+?\d+(?: \d+)*/g)) {
    const isWithin = /[\w/-]/.test(text[index - 1] ?? '') || /[\w/-]/.test(text[index + words.length] ?? ''); // part of another number
    const number = words.replaceAll(' ', '');
    if (isWithin || !telephone.test(number)) continue;
    pieces.push({ words: text.slice(end, index) }, { words, address: `tel:${number}` });
    end = index + words.length;
  }
  return [...pieces, { words: text.slice(end) }].filter(({ words }) => words);
}
