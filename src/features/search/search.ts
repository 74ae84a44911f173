import { create, open } from '../../runtime';
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { GlobalSearch } from './model';

export const Show_search_Page = () => open('Main.AppSearchGlobal_new', create(GlobalSearch, { IsGlobalSearch: 'global' }));

/** The search that the home screen's voice button fills. */
export const DS_CreateSerachContexForQZApp = () => create(GlobalSearch, { keyword: '', IsGlobalSearch: 'QZ24/7' });

export function search_global_QZ_Mike(GlobalSearch: GlobalSearch) {
  SUB_SetScreenName_Firebase('Voice_Search', 'Home', 'Home');
  if (GlobalSearch.keyword) open('QZ_24_7_Main.Search_Category_Display_ImageSearch_Global', GlobalSearch);
}

export function ACT_Search_Covid_Service() {
  SUB_SetScreenName_Firebase('Covid_Page', 'Home', 'Home');
  open('Main.CovidPage');
}
