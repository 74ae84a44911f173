/*
 * Turns one of three ways of naming a plot into its number and opens the map of that plot. A form
 * begins with Act_GetDummyPlot, and the three setters switch the way it searches.
 * Plot_ZenmoridaMap then waits for its server calls, lets numberOf settle the number, writes
 * number and address into the same Plot and opens the page with it.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { isFine, isBlank } from '../../common/forms';
import { getlanguagEenORar } from '../../common/language';
import { normalizeNumber } from '../../common/patterns';
import { create, log, message, open, withProgress, type Pair } from '../../runtime';
import {
  Areas_Zenmorida,
  GET_ApplicationURL,
  GetAreas,
  GETZenmoridaconfig,
  Plot,
  SUB_GetParcel_TitleDeed,
  SUB_GetParcelNumber,
} from './model';
import { getArcGisToken, SUB_PrepForZenmorida } from './token';

export const Act_GetDummyPlot = () => create(Plot, { IsPlotNum: true, Plot_Areas_Zenmorida: create(Areas_Zenmorida) });

/**
 * All three flags are cleared before the computed key sets one, so exactly one is true:
 * by('IsTitleDeed') leaves false, true, false. The computed key has to stay last, because the
 * later of two equal keys wins.
 */
const by = (way: 'IsPlotNum' | 'IsTitleDeed' | 'IsTolvarNum') => (plot: Plot) =>
  void Object.assign(plot, { IsPlotNum: false, IsTitleDeed: false, IsTolvarNum: false, [way]: true });
export const ACT_PlotNumber = by('IsPlotNum');
export const ACT_TitleDeed = by('IsTitleDeed');
export const ACT_TolvarNumber = by('IsTolvarNum');

/** The communities that a title deed can name. */
export const areas = () => GetAreas();

const noNumber: Pair = ['Plot Number is Mandatory', 'رقم قطعة الأرض إلزامي'];
const noGeoAddress: Pair = ["'Please enter the valid Tolvar Number'", 'يرجى إدخال عنوان جغرافي صحيح'];

/** Leads to the map of the plot that was looked for. */
export const Plot_ZenmoridaMap = (Plot: Plot) =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('Zenmorida_Search', 'Zenmorida', 'Zenmorida');
    // The result of the third call is dropped, but it is awaited here so that it has finished
    // before numberOf reads the token. If one of the three fails, the whole search fails.
    const [site, token] = await Promise.all([GET_ApplicationURL(), GETZenmoridaconfig(), SUB_PrepForZenmorida()]);
    const number = await numberOf(Plot);
    if (!number) return;
    if (!site || !token) throw new Error('Nobody says where the map of a plot is');
    Plot.PlotNumber = number;
    // The address is built apart from the token, so that the log line below can show it without
    // the token.
    const address = `${site}/ZenmoridaBaseMap.html?Pno=${encodeURIComponent(number)}`;
    const inLanguage = `&lang=${getlanguagEenORar()}`;
    Plot.URL = `${address}&token=${encodeURIComponent(token)}${inLanguage}`;
    log.info(`Map URL : ${address}${inLanguage}`);
    open('Zenmorida.RedirectAppURL_NewEdit', Plot);
  });

/** The number that the form stands for; nothing when it says what is wrong. */
async function numberOf(plot: Plot): Promise<string | undefined> {
  const { IsPlotNum, IsTitleDeed, PlotNumber, TitleDeedNumber, SubNumber, TolvarNumber, Plot_Areas_Zenmorida: area } = plot;
  const Token = getArcGisToken();
  // IsTolvarNum is not read in this function: a plot with neither of the other two flags falls
  // through to the last way.
  if (IsPlotNum) return isFine(plot, 'PlotNumber', !normalizeNumber(PlotNumber) && noNumber) ? normalizeNumber(PlotNumber) : undefined;

  if (IsTitleDeed) {
    if (!area) return void message(['Please Select valid Area.', 'يرجى تحديد منطقة متوفرة.']);
    const found = await SUB_GetParcel_TitleDeed({
      Token,
      Area_ID: area.AREA_ID?.toFixed(),
      LandNumber: TitleDeedNumber,
      SubNumber: SubNumber || '0',
      remarks: '',
    });
    // An answer that normalizes to nothing counts as not found. The same empty value is returned
    // after the message, and the caller stops on it.
    if (!normalizeNumber(found))
      void message(['Please Select valid Area and Provide Valid Land Number', 'يرجى تحديد منطقة صحيحة وتقديم رقم أرض صحيح']);
    return normalizeNumber(found);
  }

  // A blank entry spares the server call and ends in the same message as a number that was not
  // found.
  const found = isBlank(TolvarNumber) ? undefined : await SUB_GetParcelNumber({ Token, TolvarNumber });
  return isFine(plot, 'TolvarNumber', !normalizeNumber(found) && noGeoAddress) ? normalizeNumber(found) : undefined;
}
