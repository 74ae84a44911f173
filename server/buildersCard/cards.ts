import { verifiedIn } from '../accounts/identity';
import { createPdf, crimson, words, type Frame } from '../documents/pdf';
import { officialName } from '../identityRegister';
import { personNamed } from '../people';
import { belongings, holderOf, type Session } from '../sessions';
import type { Pair } from '../../src/runtime/language';

export interface IssuedCard {
  number: string;
  holder: Pair;
}
let last = 30_100;
/** By the identity card of their holders: each has one. */
const cards = new Map<string, IssuedCard>();
export function cardFor(identityCard: string, holder: Pair) {
  const card = cards.get(identityCard) ?? { number: `BC-${++last}`, holder };
  cards.set(identityCard, card);
  return card;
}

const hamad = personNamed('hamad.alnakhli')!;
cardFor(hamad.about.EmiratesID!, officialName(hamad));

const issued = belongings((): { card?: IssuedCard } => ({}), holderOf);
export const issueTo = (session: Session, card: IssuedCard) => void (issued(session).card = card);
/** A card is shown on the phone on which it was issued, until somebody signs in or out there, and to whom the digital identity knows as its holder. */
export const cardOf = (session: Session) => issued(session).card ?? cards.get(verifiedIn(session)?.about.EmiratesID ?? '');

const title: Pair = ['Builder’s card', 'بطاقة البناء'];
const white = '1 1 1';
/** Its sizes are in points. */
function drawCard({ number, holder }: IssuedCard, frame: Frame) {
  const [width, height, margin] = [340, 214, 22];
  const [left, bottom] = [frame.left + (frame.width - width) / 2, frame.bottom + (frame.height - height) / 2];
  const both = ([english, arabic]: Pair, at: number, size: number) => [
    words(english, left + margin, { at: bottom + at, size, color: white }),
    words(arabic, left + width - margin, { at: bottom + at, size, color: white, from: 'right' }),
  ];
  return [
    `${crimson} rg ${left} ${bottom} ${width} ${height} re f`,
    ...both(title, height - 44, 17),
    words(number, left + margin, { at: bottom + 76, size: 28, color: white }),
    ...both(holder, 30, 13),
  ];
}
export const onPaper = (card: IssuedCard) =>
  createPdf({
    title,
    draw: frame => drawCard(card, frame),
    rows: [
      [
        ['How to use it', 'طريقة الاستخدام'],
        ['Show it before you pay.', 'أبرزها قبل الدفع.'],
      ],
    ],
  });
