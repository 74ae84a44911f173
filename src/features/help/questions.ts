import { log, withProgress } from '../../runtime';
import { Sub_FAQCommon, Sub_FAQCount, Sub_FAQMain, type FAQCommonNP, type FAQMainNP } from './model';

export const DS_FAQMain = () => withProgress(() => Sub_FAQMain({ FAQMainNPList: [] }));
export const DS_FAQCommon = ({ AppId }: FAQMainNP) => Sub_FAQCommon({ FAQCommonNPList: [], AppId });

/** The groups show at once; how many questions each has follows. Where that doesn't come, an opened group shows them all. */
export async function DS_FAQCount(group: FAQMainNP) {
  try {
    group.Count = await Sub_FAQCount({ AppId: group.AppId });
  } catch (error) {
    log.warning('The questions were not counted', error);
  }
  return group;
}

export const ACT_FAQ_AppHide = (FAQMain: FAQMainNP) => void (FAQMain.AppHide = !FAQMain.AppHide);
export const ACT_FAQ_Hide = (FAQCommonNP: FAQCommonNP) => void (FAQCommonNP.Hide = !FAQCommonNP.Hide);
