/*
 * Fetches the activities of a plot, first for the whole screen and then for searches on it. The
 * first answer becomes the object that the screen works on, and later answers give just their
 * list.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { DSS_CreateLanguageContext } from '../../../common/language';
import { child, children, log, message, open, refresh, withProgress } from '../../../runtime';
import { ACT_CopyPlotAttributes } from '../land/information';
import type { Plot } from '../model';
import { ACT_MFGetLandActivity, Activities, LandActivity, LandActivity_response, type LandActivity_root } from './model';

export const ACT_GetLandActivityData = (Plot: Plot) =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('Land_Activities', 'Zenmorida', 'Zenmorida');
    const answer = await ACT_MFGetLandActivity({ plotNumber: Plot.PlotNumber, SearchText: '', Lang: DSS_CreateLanguageContext() });
    if (!answer) throw new Error('The land activities did not come');
    // The message isn't awaited, so the progress display can end while it is still being read.
    if (answer.Is_exception) return void message([answer.Message ?? '', answer.Message_ar ?? '']);
    // Must come before open: the screen, its searches and the enquiry read PlotNumber from the
    // answer, not from the plot.
    ACT_CopyPlotAttributes(Plot, answer);
    open('Zenmorida.LandActivityHome', answer);
  });

/** The activities that fit what somebody has typed; without that, all of them, which came with the page. */
export async function ACT_GetLandActivityWrapper(LandActivity_root: LandActivity_root) {
  const { SearchText, PlotNumber } = LandActivity_root;
  log.info(`Searching for data ${SearchText}\n`);
  // An empty search needs no server, because the first answer still holds its full list.
  if (!SearchText) return ACT_GetActivitiesList(child(LandActivity_root, LandActivity_response));
  const answer = await withProgress(() => ACT_MFGetLandActivity({ plotNumber: PlotNumber, SearchText, Lang: DSS_CreateLanguageContext() }));
  if (!answer) throw new Error('The land activities did not come');
  // The new answer is dropped after its list is read, so clearing the search brings the full list
  // back.
  return ACT_GetActivitiesList(child(answer, LandActivity_response));
}
export function ACT_SetSearchText(LandActivity_root: LandActivity_root) {
  refresh(LandActivity_root);
  log.info(`Searching for data ${LandActivity_root.SearchText}\n`);
}
export const ACT_GetActivitiesList = (LandActivity_response?: LandActivity_response) =>
  children(child(LandActivity_response, Activities), LandActivity);
