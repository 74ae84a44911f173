/*
 * Draws the dictionary's tabs and decides which action each one runs, depending on the page it is
 * tapped from. The word list has actions of its own for all three tabs; the other pages share a
 * second set.
 */
import { part, Tabs, useNew, type Tab } from '../../kit';
import type { Screen } from '../../runtime';
import {
  ACT_Visibility_AddWord,
  ACT_Visibility_AddWord_Direct,
  ACT_Visibility_AddWord_Direct_2,
  ACT_Visibility_Dictionary,
  ACT_Visibility_Favorite,
  ACT_Visibility_Favorite_Direct,
  DSS_Visibility_CreateContextQuoravel,
  type Part,
} from './tabs';

/** The parts of the dictionary. A word's own page is none of them: it leads to all three. */
export const DictionaryTabs = part(({ here }: { here?: Part }) => {
  const tabs = useNew(() => DSS_Visibility_CreateContextQuoravel(here));
  const isList = here === 'DictionaryVisibility';
  // A tap on the tab of the current page stops at `part !== here`. The Words tab doesn't go
  // through this, so it runs its action even on the word list.
  const to = (part: Part, run: (here: Screen) => unknown) => ({
    isShown: tabs[part],
    run: (screen: Screen) => part !== here && run(screen),
  });
  const parts: Tab[] = [
    {
      text: ['Words', 'الكلمات'],
      isShown: tabs.DictionaryVisibility,
      run: isList ? ACT_Visibility_AddWord_Direct_2 : ACT_Visibility_Dictionary,
    },
    { text: ['Suggest', 'اقتراح كلمة'], ...to('AddWordVisibility', isList ? ACT_Visibility_AddWord_Direct : ACT_Visibility_AddWord) },
    {
      text: ['Favourites', 'المفضلة'],
      ...to('FavoriteVisibility', isList ? ACT_Visibility_Favorite_Direct : screen => ACT_Visibility_Favorite(tabs, screen)),
    },
  ];
  return <Tabs label={['Parts of the dictionary', 'أقسام القاموس']} of={parts} />;
});
