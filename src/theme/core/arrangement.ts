/*
 * Makes the layout classes, many of them by putting names together from pieces: sides with steps
 * for spacing, prefixes with places for alignment. A search for the full name of such a class
 * finds nothing here, so look for its pieces. The remaining classes are written out by name.
 */
import { box, sized, type ClassSet, type Style } from '../style';
import { CustomVariables, white } from '../variables';

const { spacing } = CustomVariables;
const sides = ['', 'Top', 'Right', 'Bottom', 'Left', 'Vertical', 'Horizontal'];
/**
 * Names and variables don't run in step: Small takes spacing.smallest and Medium takes
 * spacing.small, while Large, Larger and Largest match.
 */
const steps = { Small: spacing.smallest, '': spacing.smaller, Medium: spacing.small, Large: spacing.large, Larger: spacing.larger, Largest: spacing.largest };
/**
 * Top with Medium gives spacingInnerTopMedium, a paddingTop of spacing.small, and
 * spacingOuterTopMedium, a marginTop of the same size.
 */
const spaces = Object.fromEntries(
  sides.flatMap(side =>
    Object.entries(steps).flatMap(([step, space]) => [
      [`spacingInner${side}${step}`, () => box({ [`padding${side}`]: space })],
      [`spacingOuter${side}${step}`, () => box({ [`margin${side}`]: space })],
    ]),
  ),
);

/**
 * Object.entries yields the places as plain strings, so placed casts them to this type; a place
 * added below has to be added here too.
 */
type Across = 'flex-start' | 'center' | 'flex-end';
const places = { Start: 'flex-start', Center: 'center', End: 'flex-end' };
/**
 * The prefix makes the name and the property gets the value: alignChildren with End gives
 * alignChildrenEnd, an alignItems of 'flex-end'.
 */
const placed = (prefix: string, property: keyof Style) => Object.fromEntries(Object.entries(places).map(([name, place]) => [prefix + name, box({ [property]: place as Across })]));

/** Where things stand, and how much room is between them. */
export const arrangement: ClassSet = {
  ...spaces,
  ...placed('justifyContent', 'justifyContent'),
  ...placed('alignChildren', 'alignItems'),
  ...placed('alignSelf', 'alignSelf'),
  justifyContentSpaceBetween: () => box({ justifyContent: 'space-between' }),
  alignChildrenStretch: () => box({ alignItems: 'stretch' }),
  alignSelfStretch: () => box({ alignSelf: 'stretch' }),
  flexRow: () => box({ flexDirection: 'row' }),
  flexColumn: () => box({ flexDirection: 'column' }),
  flexWrap: () => box({ flexWrap: 'wrap' }),
  'flexMain flexItem': () => box({ flex: 1 }),
  ...sized({ flex5: 5, flex6: 6, flex7: 7, flex8: 8, flex9: 9, flex10: 10 }, flex => box({ flex })),
  backgroundPrimary: () => box({ backgroundColor: white }),
  backgroundSecondary: () => box({ backgroundColor: CustomVariables.background.secondary }),
};
