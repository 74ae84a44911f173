/*
 * Styles cards, their pictures and their bodies through functions that give a style when called;
 * pictures marked 'cover' fill their frame and lose what doesn't fit.
 */
import { card } from '../families';
import { box, picture, type ClassSet } from '../style';

export const cards: ClassSet = {
  'card cardShadow cardAction': () => card(),
  cardActionImage: () => picture('100%', 140, { resizeMode: 'cover' }),
  // Only the upper corners are round, so the lower edge meets a body below it straight;
  // cardProductImageFull rounds all four.
  cardProductImage: () => picture('100%', 160, { resizeMode: 'cover', borderTopLeftRadius: 20, borderTopRightRadius: 20 }),
  cardProductImageFull: () => picture('100%', 240, { resizeMode: 'cover', borderRadius: 20 }),
  cardProductBody: () => box({ padding: 16 }),
  cardRating: () => box({ alignItems: 'center', gap: 4 }),
  cardPaymentImage: () => picture(64, 40),
  FullWidth: () => box({ width: '100%' }),
  GioLocationIcon: () => picture(25),
  captionGiolation: () => ({ text: { fontSize: 15, width: '90%' } }),
};
