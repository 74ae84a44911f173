/*
 * Registers the styles of the parks by name as a side effect of being imported. It exports
 * nothing, so a page using these names needs the bare import, as ViewAll has it.
 */
import { addClasses, white } from '../../theme';
import { card } from '../../theme/families';
import { space } from '../../theme/scale';
import { box, merge, picture } from '../../theme/style';

addClasses({
  // Widens the section by space.l on both sides; parkSectionName pads the title by the same
  // amount, which brings it back in line.
  parkSection: () => box({ marginHorizontal: -space.l }),
  parkSectionName: () => box({ paddingHorizontal: space.l }),
  parkCard: () =>
    merge(card({ marginVertical: space.xs, marginHorizontal: space.s, padding: 0, overflow: 'hidden', backgroundColor: white })),
  parkPicture: () => picture('100%', 170, { resizeMode: 'cover' }),
  parkName: () => box({ paddingHorizontal: space.l, paddingVertical: space.m, minHeight: 72 }),
  parkLine: () => box({ gap: space.s, alignItems: 'flex-start', paddingVertical: 2 }),
  parkMark: () => box({ paddingTop: 3 }),
  parkDoor: () => picture(40),
});
