/*
 * Offers a keyword box and a category list over one GlobalSearch object. A change in either field
 * empties the other, so findServices meets words or a category, not both. The button of the page
 * and the submit of the keyboard run the same search.
 */
import { DropDown, part, TextBox, useNew } from '../../kit';
import { Card, NextStep, Page } from '../../layouts';
import type { Pair } from '../../runtime';
import { Act_ResetCategories, findServices, resetKeyWord } from './finder';
import { DS_CreateSerachContexForQZApp } from './entry';

/** The city's services, by words or by category. */
export default part(({ title }: { title: Pair }) => {
  const search = useNew(DS_CreateSerachContexForQZApp);
  // Reads the search object when it is run, so it works with what the fields hold at that moment.
  const find = () => findServices(search);
  return (
    <Page title={title} next={<NextStep text={['Search', 'بحث']} run={find} />}>
      <Card title={['What do you need?', 'ما الذي تحتاجه؟']}>
        <TextBox
          of={search}
          at="keyword"
          keyboard="search"
          max={100}
          label={['In your own words', 'بكلماتك']}
          placeholder={['For example: full bin', 'مثلًا: حاوية ممتلئة']}
          onChange={() => Act_ResetCategories(search)}
          submit={find}
        />
        <DropDown
          of={search}
          at="Categories"
          label={['Or by category', 'أو حسب الفئة']}
          none={['No category', 'بدون فئة']}
          onChange={() => resetKeyWord(search)}
        />
      </Card>
    </Page>
  );
});
