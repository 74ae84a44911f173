/*
 * Styles a page that describes a visit, with its details, ticket card, tabs and weather figures.
 */
import { shadow } from './families';
import { box, words, type ClassSet } from './style';

/** The landmark's plan of a visit, with its weather. */
export const landmark: ClassSet = {
  ServiceCategoryAbsoluteBoxEngAnd: () => box({ width: '100%' }),
  ServiceCategoryBoxImgEngAnd: () => box({ backgroundColor: '#Faeae4', borderRadius: 10 }),
  PlanVisitDetailTitle: () => words({ color: '#999999' }),
  PlanVisitDetailDetail1: () => words({ color: '#333333' }),
  PlanVisitFreeTicket: () => box({ backgroundColor: 'white', borderRadius: 15, padding: 15, margin: '1%', width: '100%', ...shadow(3, 0.27, 4.65) }),
  requiredField: () => words({ marginTop: 4 }),
  // Just the upper corners are rounded, so the picture can sit flush on what follows it.
  carHeaderImage: () => ({ image: { borderTopLeftRadius: 15, borderTopRightRadius: 15, position: 'relative' } }),
  aboutUsContent: () => box({ paddingVertical: 10 }),
  navigationTabARA1: () => box({ flexDirection: 'row', marginTop: 10 }),
  // Sets nothing of its own, yet keeps the name known to the lookup.
  weatherTextFormat: () => words({}),
  'weatherTextFormatTemp weatherTextFormatCec': () => words({ color: '#333333', fontSize: 50, lineHeight: 60, paddingTop: 5 }),
  // The line height of 22 exceeds the letters of 16, so look() keeps it instead of working out 24.
  weatherTextFormatDeg: () => words({ color: '#333333', fontSize: 16, lineHeight: 22 }),
};
