/*
 * Produces the borders, corners and list rows of many class names from four small helpers and the
 * row family. Rows are functions that build their style when called; the borders are plain objects
 * made at load and passed through containers. BorderBottomFull stands outside that call because it
 * styles a text part as well as a container.
 */
import { row } from '../families';
import { containers, type ClassSet } from '../style';
import { azure, crimson, CustomVariables, hairline, line } from '../variables';

/**
 * The colour applies to all sides, but the line shows only where a width is set. Left out, the
 * width is 1; BorderBottomLineThin passes 0.5.
 */
const below = (borderColor: string, borderBottomWidth = 1) => ({ borderBottomWidth, borderColor });
/**
 * Padding lies above the line and margin below it, so content and the next element stand 12 + 1 +
 * 12 = 25 apart.
 */
const apart = { ...below(hairline), paddingBottom: 12, marginBottom: 12 };
/**
 * Without the hidden overflow a picture inside would keep its square corners and cover the rounded
 * ones.
 */
const clipped = (borderRadius: number) => ({ borderRadius, overflow: 'hidden' }) as const;
/**
 * The radius is fixed at 15; only the colour varies.
 */
const framed = (borderColor: string) => ({ borderWidth: 1, borderColor, borderRadius: 15 });

/** Lines, frames and corners, and the rows of lists. */
export const lines: ClassSet[] = [
  {
    'listItem listItem2 sourceCont parcelFilterRow reqRow DashboardList parkRow': () => row({ gap: 10 }),
    'appsRow MenuOption moreMenuLinkOuter moreMenuLinkOuterLang': () => row({ gap: 12, minHeight: 56 }),
    BorderBottomFull: { container: { ...below(line), width: '100%' }, text: { ...below(line), width: '100%' } },
  },
  containers({
    'BorderBottomLine BottomLineContainer BorderBottomWidthNote': below(line),
    BorderBottomLineThin: below(line, 0.5),
    'BorderBottomLine1 bottomBorder borderTextBottom lineDivider': below(hairline),
    BorderBottomLineFullWidth: { ...apart, width: '100%' },
    'BorderBottomPad BorderBottomContainer BorderBottomContainerAR1 BorderBottomLinePZicket': apart,
    BorderBottomBlueLine: below(azure, 2),
    serviceTitleBorder: { ...below(crimson, 2), paddingBottom: 4 },
    borderBottom: { borderColor: CustomVariables.border.color, borderBottomWidth: 3, borderBottomColor: 'black', paddingBottom: 5 },
    BorderTopLine1: { borderTopWidth: 1, borderColor: hairline },
    BorderLineLeftRight: { borderLeftWidth: 1, borderRightWidth: 1, borderColor: hairline },
    BorderLineLeftWidthCls: { borderLeftWidth: 1, borderColor: hairline },
    'rightBorder borderRight': { borderRightWidth: 1, borderColor: hairline },
    righttbaleBoreder: { borderRightWidth: 1, borderColor: line, width: 40, height: 100, alignItems: 'center', justifyContent: 'center' },
    divTableCell: { flex: 1, padding: 8, borderWidth: 1, borderColor: hairline },
    borderGreySlider: { borderWidth: 1, borderColor: '#e6e6e6' },
    'borderAll groupBoxQZBorder': framed(hairline),
    borderFullCheckStatus: framed(crimson),

    CardBorderRadius: { borderRadius: 20 },
    'CardRadiusImage BorderRadiusLandingBox BorderRadiusLandingBoxOne BorderRadiusLandingBoxTwo': clipped(20),
    'RadiusImage RadiusImageVarnoFrame BorderRadiusThreeRow BorderRadiusFourthRow BorderRadiusFifthRow ImageBorderRadius14 ImageContainerMG TitleImgWrapper':
      clipped(15),
    NumberborderRadius: clipped(12),
  }),
];
