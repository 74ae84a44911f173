/*
 * Supplies small single-purpose classes that are meant to be combined: sizes, colours, margins,
 * heights, borders and corners. `sized` turns a table of names and values into classes through one
 * function, so a new step needs only a new entry in its table. Several names carry the same value,
 * and each has to stay, since screens may ask for any of them. Which parts a class sets decides
 * where it works: `writing` covers five text parts, whereas `box` and `picture` serve containers
 * and images.
 */
import { column, down } from '../column';
import { fill, touchable } from '../families';
import { box, picture, sized, words, type ClassSet, type Style, type StyleClass } from '../style';
import { crimson, hairline, ink, line, maroon, quiet, white } from '../variables';

/** The same writing in whichever widget the class is given to. */
const writing = (style: Style): StyleClass => ({ text: style, caption: style, label: style, input: style, value: style });
/**
 * Handed to `sized` as it is, so it must go on taking the radius as its first argument. Without
 * `overflow: 'hidden'` a picture inside would keep its square corners and stick out over the
 * rounded ones.
 */
const rounded = (borderRadius: number) => box({ borderRadius, overflow: 'hidden' });

/** Text sizes and colours, distances, heights and lines that serve everywhere. */
export const plain: ClassSet = {
  ...sized({ font11: 11, font12: 12, font13: 13, font14: 14, font15: 15, font16: 16, font18: 18, font20: 20, font20a: 20, font21: 21, font30: 30 }, fontSize =>
    writing({ fontSize }),
  ),
  // Sets the line height too, as the size alone would leave a taller line from another class in
  // force.
  font8: () => ({ text: { fontSize: 8, lineHeight: 12 }, input: { fontSize: 8, lineHeight: 12 } }),
  textBold: () => writing({ fontWeight: 'bold' }),
  ...sized({ greyText: quiet, whiteText: white, maroonText: maroon, orangeText: '#a8430f', green: '#2c7a3f' }, color => words({ color })),
  // The large `flex` gives the title ten shares of the free room in its row for each one that a
  // neighbour with `flex: 1` gets.
  navTextENU1: () => ({ container: { flex: 10 }, text: { fontSize: 18, fontWeight: '600', lineHeight: 27 } }),
  IntroSubheading: () => words({ fontSize: 16, fontWeight: '600', color: ink }),
  UnderlineTxt: () => words({ textDecorationLine: 'underline' }),
  LineHeightContact: () => words({ lineHeight: 24 }),
  boldlineHeightTextfix: () => words({ lineHeight: 25 }),
  privacyArText: () => words({ writingDirection: 'rtl' }),
  // Works at two levels: `alignSelf` moves the widget itself to the end, and `textAlign` moves the
  // writing within it. `writing` returns no `container`, so the spread can't overwrite the one set
  // before it.
  alignRight: () => ({ container: { alignSelf: 'flex-end' }, ...writing({ textAlign: 'right' }) }),
  text100: () => words({ width: '100%' }),

  ...sized(
    {
      mt2: 2,
      mt4: 4,
      mt8: 8,
      mt8Min: -8,
      top2Minus: -2,
      top2: 2,
      top3: 3,
      top4: 4,
      top5: 5,
      mintop8: -8,
      vtTop: 10,
      selTop: 5,
      selTopMinus: -5,
      selTopMinus3: -3,
      selTopMinus5: -5,
      customTopFine: 3,
      tagMargin: 1.5,
    },
    marginTop => ({ container: { marginTop }, text: { marginTop }, image: { marginTop } }),
  ),
  ...sized({ mb2Min: -2, mb8Min: -8 }, marginBottom => ({ container: { marginBottom }, text: { marginBottom } })),
  ml25Min: () => ({ container: { marginLeft: -25 }, text: { marginLeft: -25 } }),
  mr25Min: () => ({ container: { marginRight: -25 }, text: { marginRight: -25 } }),
  ...sized({ pad10Hor: 10, pad15Hor: 15, padAccessibility: 6 }, paddingHorizontal => box({ paddingHorizontal })),
  ...sized({ LandingBoxMargin: 8, LandingBoxMarginTen: 10, LandingBoxMarginEighteen: 18 }, margin => box({ margin })),
  LandingBoxMarginTenRight: () => box({ marginRight: 10 }),
  // Reaches 10 past the parent's content on both sides, so a stretched box becomes 20 wider and
  // cancels a side padding of 10.
  marMinusZenmorda: () => box({ marginHorizontal: -10 }),
  // Moves nothing by itself; it takes effect on a box that another class positions absolutely.
  RightZeero: () => box({ right: 0 }),
  privacyHeader: () => box({ marginTop: -30, marginBottom: 25 }),

  ...sized(
    { height20: 20, height48: touchable, height60: 60, HeightHundredPercent: '100%', HeightEightyPercent: '80%', HeightTwentyPercent: '20%', heightAuto: 'auto' } as Record<
      string,
      Style['height']
    >,
    height => box({ height }),
  ),
  'minHeight48 TargetAreaHeight': () => box({ minHeight: touchable }),
  'iconTargetArea accessibilityTargetWidthAndHeight': () => box({ minWidth: touchable, minHeight: touchable, alignItems: 'center', justifyContent: 'center' }),
  width48: () => box({ width: touchable }),
  'fullHeight fullPage layoutHeight': () => box({ minHeight: down(100) }),
  ...sized({ Introhp15: 15, Introhp25: 25 }, share => box({ width: column.width, height: down(share) })),
  // Sets the container and the image, since a wide container alone would not widen the picture in
  // it.
  width100: () => ({ container: { width: '100%' }, image: { width: '100%' } }),
  // Four of these fill 96% of a row and leave 4% for the gaps between them.
  colWidth24: () => box({ width: '24%' }),
  SISautowidth: () => box({ width: 'auto' }),
  // Lets content that is shorter than its scroll view grow to fill it, while longer content still
  // scrolls.
  FlexGrowScrollView: () => box({ flexGrow: 1 }),
  'overflow overflowHidden': () => box({ overflow: 'hidden' }),
  // Takes the widget out of the layout altogether, so it leaves no gap behind.
  hide: () => box({ display: 'none' }),

  noBorder: () => ({ container: { borderWidth: 0 }, input: { borderWidth: 0 } }),
  BorderBottomFull: () => ({ container: { borderBottomWidth: 1, borderColor: line, width: '100%' }, text: { borderBottomWidth: 1, borderColor: line, width: '100%' } }),
  'BorderBottomPad BorderBottomContainer BorderBottomContainerAR1': () => box({ borderBottomWidth: 1, borderColor: hairline, paddingBottom: 10, marginBottom: 10 }),
  borderRight: () => box({ borderRightWidth: 1, borderColor: hairline }),
  borderFullCheckStatus: () => box({ borderWidth: 1, borderColor: crimson, borderRadius: 15 }),
  'whiteBgrd whiteBgrdOriginal': () => fill(white),

  ...sized(
    {
      CardRadiusImage: 20,
      RadiusImage: 15,
      RadiusImageVarnoFrame: 15,
      BorderRadiusLandingBox: 20,
      BorderRadiusThreeRow: 15,
      BorderRadiusFourthRow: 15,
      BorderRadiusFifthRow: 15,
      BorderRadiusLandingBoxOne: 20,
      BorderRadiusLandingBoxTwo: 20,
      NumberborderRadius: 12,
      ImageBorderRadius14: 14,
    },
    rounded,
  ),
  bigIcon: () => picture(64),
  imgIcon: () => picture(28),
  img20: () => picture(20),
  imgFull: () => picture('100%', undefined),
  imgEnd: () => box({ alignSelf: 'flex-end', alignItems: 'center', justifyContent: 'center', padding: 0, margin: 0 }),
  // The margin of 2 around a picture of 20 brings the room it takes to 24 each way.
  TopIconsContainerImgA: () => ({ image: { width: 20, height: 20, margin: 2, resizeMode: 'contain', alignSelf: 'center' } }),
  LikeShareBox: () => box({ alignItems: 'center', justifyContent: 'center', gap: 12, paddingVertical: 8 }),
};
