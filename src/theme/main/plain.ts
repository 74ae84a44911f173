/*
 * Holds the small general-purpose styles: spacing, alignment, lines, grounds and text colours.
 * Most entries set one or two keys and are meant to be combined with others. Some keys list
 * several names separated by spaces; each such string is a single property, so looking up one of
 * its names needs the string split first. Numbered spacing comes from small tables passed to
 * sized, and three local helpers keep lines and headings alike.
 */
import { down } from '../column';
import { fill } from '../families';
import { bottomLine, box, sized, words, type ClassSet, type Style } from '../style';
import { crimson, frame, hairline, ink, line, maroon, mist, white } from '../variables';

/**
 * borderColor covers all four sides, but only the bottom has a width here, so only that line
 * shows.
 */
const under = (width: number, borderColor: string) => box({ borderBottomWidth: width, borderColor });
/**
 * The padding, size and width follow the spread, so they win over the same keys from bottomLine.
 */
const dateLine = (borderColor: string): Style => ({ ...bottomLine(borderColor), paddingBottom: 1, paddingLeft: 0, fontSize: 14, width: '98%' });
/**
 * as const keeps 'bold' a literal type, which the style types accept where a plain string would
 * fail.
 */
const heading = { fontSize: 18, fontWeight: 'bold', color: ink } as const;

/** Spaces, lines, grounds and texts that serve everywhere. */
export const plain: ClassSet = {
  ...sized({ marginBottom5: 5, marginBottom10: 10, marginBottom20: 20, marginBottom30: 30 }, marginBottom => box({ marginBottom })),
  marginTop20: () => box({ marginTop: 20 }),
  marginRight5: () => box({ marginRight: 5 }),
  marginLeft5: () => box({ marginLeft: 5 }),
  ...sized({ paddingLeft10: 10, paddingLeft15: 15, paddingLeft20: 20 }, paddingLeft => box({ paddingLeft })),
  ...sized({ paddingRight10: 10, paddingRight20: 20 }, paddingRight => box({ paddingRight })),
  // A written 0 is a value and can override another style's padding; leaving the key out could
  // not.
  paddingZero: () => box({ padding: 0 }),
  paddingTopZero: () => box({ paddingTop: 0 }),
  paddingBottomZero: () => box({ paddingBottom: 0 }),
  marginZero: () => box({ margin: 0 }),
  'negativeMargin RemoveMarginContainer': () => box({ marginHorizontal: -10 }),
  // The same as the left-to-right version, because a margin on both sides has nothing to mirror.
  negativeMarginAR: () => box({ marginHorizontal: -10 }),
  negativeMargin1: () => box({ marginHorizontal: -1 }),
  negativeMargin5: () => box({ marginHorizontal: -5 }),
  // Draws the box up over what stands before it by 30.
  marginFix: () => box({ marginTop: -30 }),
  'MoveToTop MoveToTopText MoveToTopHelpPage': () => ({ container: { marginTop: -10 }, text: { marginTop: -10 } }),
  'ShapingClass ShapingClass1 ShapingClass2 ShapingClass3 ShapingClass4 ShapingClass5 ShapingClass6 ShapingClass7 ShapingClass9 ShapingClass10 ShapingClass11 ShapingClass12 ShapingClass13 ShapingClass14 ShapingClass15 ShapingClass16 ShapingClass17 ShapingClass18 ShapingClass19':
    () => box({ marginVertical: 4 }),

  'FloatRight colRightAr RightAlign': () => box({ alignSelf: 'flex-end' }),
  'FloatLeft colLeftAr TextAlignTop': () => box({ alignSelf: 'flex-start' }),
  'colRight colLeft FlexContainer FlexClass1': () => box({ flex: 1 }),
  // Takes twice the share of a flex 1 sibling: in a row of 360 they get 240 and 120.
  FlexClass2: () => box({ flex: 2 }),
  rowMain: () => box({ width: '100%', alignItems: 'center' }),
  'centerAlign ImageCentrer': () => ({ container: { alignItems: 'center' }, text: { textAlign: 'center' }, image: { alignSelf: 'center' } }),
  // Text slots are centred with textAlign, but a container has no text of its own and centres its
  // children with alignItems.
  alignCenter: () => ({
    container: { alignItems: 'center' },
    label: { textAlign: 'center' },
    input: { textAlign: 'center' },
    select: { textAlign: 'center' },
    text: { textAlign: 'center' },
  }),
  reversRow: () => ({}),
  // Hides the element from screen readers too, unlike the hidden labels further down, which stay
  // in the layout.
  DisplayNone: () => box({ display: 'none' }),
  FullWidth: () => box({ width: '100%' }),

  BorderBottomLine: () => under(1, line),
  // Half a point is one physical pixel on a screen of density 2.
  BorderBottomLineThin: () => under(0.5, line),
  BottomLineContainer: () => under(1, line),
  BorderBottomLine1: () => under(1, hairline),
  // Puts 12 inside the line and 12 outside it, so the line lies midway between the content and
  // what follows.
  BorderBottomLineFullWidth: () => box({ borderBottomWidth: 1, borderColor: hairline, width: '100%', paddingBottom: 12, marginBottom: 12 }),
  BorderBottomBlueLine: () => under(2, '#0073a8'),
  BorderTopLine1: () => box({ borderTopWidth: 1, borderColor: hairline }),
  BorderLineLeftRight: () => box({ borderLeftWidth: 1, borderRightWidth: 1, borderColor: hairline }),
  BorderLineLeftWidthCls: () => box({ borderLeftWidth: 1, borderColor: hairline }),
  // Colours just the bottom edge, so a colour set for the other sides stays as it is.
  borderBottom: () => box({ paddingBottom: 5, borderBottomWidth: 3, borderBottomColor: 'black' }),
  'bottomBorder borderTextBottom lineDivider': () => under(1, hairline),
  rightBorder: () => box({ borderRightWidth: 1, borderColor: hairline }),
  borderGreySlider: () => box({ borderWidth: 1, borderColor: '#e6e6e6' }),
  slashLine: () => words({ color: line, marginHorizontal: 6 }),

  'WhiteBG bgColorWhite WhiteBackGroundColor CheckStatusBG ImgScrollCOntainerBg': () => fill(white),
  'MainContainerBG CustomStyleBg CCCGroundColor mainContainer': () => fill(mist),
  ImgScrollCOntainer: () => box({ width: '100%' }),
  // Clears both slots, as an input with its own ground would still cover what lies behind the
  // container.
  TransparentBg: () => ({ container: { backgroundColor: 'transparent' }, input: { backgroundColor: 'transparent' } }),
  MaroonBg: () => fill(maroon),

  'HeadingText SubHeading': () => words(heading),
  // The size follows the spread, so 16 replaces the heading's 18.
  SubHeading2: () => words({ ...heading, fontSize: 16 }),
  SubHeading2Orange: () => words({ ...heading, fontSize: 16, color: '#a8430f' }),
  TextPara: () => words({ fontSize: 15, color: ink }),
  'textColour customTextColor textFrame': () => words({ color: ink }),
  'textOnColorBackground WhiteText': () => words({ color: white }),
  maroonTxt: () => words({ color: maroon }),
  BrownText: () => words({ color: '#683319' }),
  fontTextOrange: () => words({ color: '#a8430f' }),
  FontColorBlue: () => words({ color: '#0073a8' }),
  linkStyle: () => words({ color: crimson, textDecorationLine: 'underline' }),
  // Alignment moves the text to the right; the writing direction settles the order of mixed
  // scripts and punctuation.
  rtlTxt: () => words({ textAlign: 'right', writingDirection: 'rtl' }),
  // numberOfLines is a prop of Text, not a style, and must be passed on as one. flexShrink lets
  // the text become narrower than its content in a row, so it is cut short there.
  NoWrapText: () => ({ text: { flexShrink: 1, numberOfLines: 1 } }),
  FontSize14: () => words({ fontSize: 14 }),
  lineHeigh20: () => words({ lineHeight: 20 }),
  lineHeigh30: () => words({ lineHeight: 30 }),
  // Names a picture or an icon for those who don't see it.
  'customLabelHidden customLabelHome': () => words({ position: 'absolute', width: 1, height: 1, opacity: 0, overflow: 'hidden' }),

  'WebViewContainer WebViewContainerChatBotnew WebViewNavigation': () => box({ width: '100%', height: down(70) }),
  WebViewContent: () => box({ width: '100%', flexGrow: 1 }),
  ExpiryDateText: () => ({ container: dateLine('#fff'), value: dateLine('red') }),
  // Sets only the colour; a line shows only if another style gives the border a width.
  DatePicker: () => ({ value: { borderColor: frame } }),
  cardActionImage: () => ({ image: { borderRadius: 12 } }),
};
