/*
 * Asks the server about a plot's regulations, location and violations, and reads the parts out of
 * the answers. The two actions that open a screen work alike: ask, stop with a message if there is
 * nothing to show, copy the plot's details onto the answer, then open the screen with it.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { getlanguagEenORar } from '../../../common/language';
import { child, children, message, open, withProgress, type Pair } from '../../../runtime';
import type { Plot } from '../model';
import {
  ACT_GetPlotArea,
  ACT_GetPlotRegulation,
  COASTALDETAILS,
  METRODETAILS,
  MF_GetBuildingViolations,
  REGULATION,
  SingleViolation,
  Violations,
  ZONINGREGULATIONS,
  type RESPONSE,
  type Violations_Root,
} from './model';

export const noDataFor = (plot: string): Pair => [
  `No data found for Plot number ${plot}`,
  `لم يتم العثور على بيانات لرقم قطعة الأرض ${plot}`,
];

/** An answer about a plot is headed as the plot is. */
export function ACT_CopyPlotAttributes(plotOriginal: Plot, plotNew: Plot) {
  const { PlotNumber, TolvarNumber, TitleDeedNumber, SubNumber, IsPlotNum, IsTitleDeed, IsTolvarNum } = plotOriginal;
  // Somebody who searched by plot number may have chosen no area; the names are then empty texts.
  const { AREA_NAME_EN: AreaNameEn = '', AREA_NAME_AR: AreaNameAr = '' } = plotOriginal.Plot_Areas_Zenmorida ?? {};
  const lang = getlanguagEenORar();
  // Changes plotNew in place and overwrites what it had, even with undefined where the original
  // lacks a value.
  Object.assign(plotNew, {
    PlotNumber,
    TolvarNumber,
    TitleDeedNumber,
    SubNumber,
    IsPlotNum,
    IsTitleDeed,
    IsTolvarNum,
    AreaNameEn,
    AreaNameAr,
    lang,
  });
}

export const ACT_GetRegulationData = (Plot: Plot) =>
  withProgress(async () => {
    const { PlotNumber = '' } = Plot;
    SUB_SetScreenName_Firebase('Plot_Regulations', 'Zenmorida', 'Zenmorida');
    const answer = await ACT_GetPlotRegulation({ plotNumber: PlotNumber });
    // One of the three parts is enough to open the screen, which leaves out the cards of the
    // others.
    if (!answer || !(child(answer, ZONINGREGULATIONS) ?? child(answer, COASTALDETAILS) ?? child(answer, METRODETAILS)))
      return void message([`No data found for Plot number ${PlotNumber}`, `لم يتم العثور على بيانات لرقم قطعة الأرض: ${PlotNumber}`]);
    // Has to precede open, since the screen takes its heading and the number for the location from
    // answer.PlotNumber.
    ACT_CopyPlotAttributes(Plot, answer);
    open('Zenmorida.PG_PlotRegulation', answer);
  });

export const ACT_GetRegulationFromResponse = (RESPONSE: RESPONSE) => child(child(RESPONSE, ZONINGREGULATIONS), REGULATION);
export const ACT_GetCostalFromRes = (RESPONSE: RESPONSE) => child(RESPONSE, COASTALDETAILS);
export const ACT_GetMetroFromRes = (RESPONSE: RESPONSE) => child(RESPONSE, METRODETAILS);

/** Where the plot lies, or that nobody knows; a number of less than three digits names no community. */
export async function ACT_getPlotAreaCommunity({ PlotNumber = '' }: RESPONSE) {
  if (PlotNumber.length < 3) return null;
  SUB_SetScreenName_Firebase('PlotArea_Community', 'Zenmorida', 'Zenmorida');
  // For 2101830 the first argument is 210. A missing answer is turned into null, because the card
  // takes undefined for still loading and would go on waiting.
  return (await ACT_GetPlotArea({ plotNumberFirstThree: PlotNumber.slice(0, 3), plotNumber: PlotNumber })) ?? null;
}

export const ACT_GetBuildingViolations = (Plot: Plot) =>
  withProgress(async () => {
    const { PlotNumber = '' } = Plot;
    SUB_SetScreenName_Firebase('Building_Violation', 'Zenmorida', 'Zenmorida');
    const answer = await MF_GetBuildingViolations({ plotNumber: PlotNumber });
    // The status is tested first, so the list is never read from a missing answer. A success
    // without violations counts as no data.
    if (answer?.Status !== 'success' || !GetSingleViolationList(answer).length) return void message(noDataFor(PlotNumber));
    ACT_CopyPlotAttributes(Plot, answer);
    open('Zenmorida.PG_buildingVoilations', answer);
  });

/**
 * Used by the check above and by the screen, so both judge the same list.
 */
export const GetSingleViolationList = (Violations_Root: Violations_Root) => children(child(Violations_Root, Violations), SingleViolation);
/**
 * A violation whose show isn't set yet opens on the first press, as the negation of undefined is
 * true.
 */
export const ChangeShowHide = (SingleViolation: SingleViolation) => void (SingleViolation.show = !SingleViolation.show);
