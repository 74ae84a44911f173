import { create, open } from '../../runtime';
import { GlobalSearch } from './model';

export const Show_search_Page = () => open('Main.AppSearchGlobal_new', create(GlobalSearch, { IsGlobalSearch: 'global' }));

/** The search that the home screen's voice button fills, and the one by words or category. */
export const DS_CreateSerachContexForQZApp = () => create(GlobalSearch, { keyword: '', IsGlobalSearch: 'QZ24/7' });
