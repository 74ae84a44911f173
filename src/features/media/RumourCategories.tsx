/*
 * Lists the categories of rumours for the root it was opened with, and offers a way to report a
 * new one. GET_Categories asks the server only if the root holds no categories yet, so opening
 * this again with the same root reuses them. A tap passes the category, with the rumours that hang
 * on it, to the next screen.
 */
import { DSS_CreateLanguageContext } from '../../common/language';
import { Button, screen, useNew, useSource } from '../../kit';
import { Card, Entries, Entry, Page } from '../../layouts';
import { open } from '../../runtime';
import type { IconName } from '../../theme/icons';
import type { SmartCommunityRoot } from './model';
import { GET_Categories, GoTo_Category } from './rumours';

/** By the code of the category, which is another one in each language; none of them has a code of its own. */
const icons: { readonly [code: number]: IconName | undefined } = {
  448: 'apple',
  1387: 'apple',
  450: 'hospital',
  1389: 'hospital',
  0: 'messages-square',
};

/** What rumours are about. */
export default screen(function RumourCategories(root: SmartCommunityRoot) {
  // The language decides in which language the categories are asked for.
  const categories = useSource(GET_Categories, root, useNew(DSS_CreateLanguageContext));
  // A code that is not in the icon table, or a missing one, gives undefined, and the entry is then
  // drawn without a chosen icon. Codes 450 and 1389 both give the hospital.
  return (
    <Page title={['Authentic News', 'الخبر اليقين ']} headline={['What have you heard?', 'ما الذي سمعته؟']}>
      <Card>
        <Entries of={categories} empty={['No news yet', 'لا توجد أخبار']}>
          {category => <Entry icon={icons[category.Code!]} title={category.CategoryName ?? ''} run={() => GoTo_Category(category)} />}
        </Entries>
      </Card>
      <Button
        look="btnSecondary"
        icon="megaphone"
        text={['Report a rumour', 'الإبلاغ عن شائعة']}
        run={() => open('SmartCommunity.communityCards_View')}
      />
    </Page>
  );
});
