/*
 * Lets a person type words, pick a suggestion, repeat an earlier search or go on to the photo
 * search. The keyword lives in the GlobalSearch object, which the search line, the suggestions and
 * the search itself share. IsnotValid in that object switches between the notice that nothing was
 * found and the suggestions, while the history shows only as long as the keyword is empty.
 */
import { IconButton, part, screen, useNewest, useOnOpen, useSource } from '../../kit';
import { Card, EmptyState, Entries, Entry, Loading, Page } from '../../layouts';
import { SearchLine } from '../../layouts/SearchLine';
import { open } from '../../runtime';
import type { GlobalSearch, GlobalSearch_NP } from './model';
import { AllServices, NothingFound } from './NothingFound';
import { DS_CreateSerachContex, NF_mapKeyword, search_global_QZ_History, search_global_QZ_New } from './search';
import { GET_Suggestions, history_search } from './words';

/** Finds services and pages of the app by words or by a photo. */
export default screen(function SearchPage(search: GlobalSearch) {
  useOnOpen(DS_CreateSerachContex);
  // GET_Suggestions does more than fetch: it first clears IsnotValid, which takes the notice away
  // and lets the suggestions back in. With an empty keyword it returns an empty list and asks no
  // server.
  const suggested = useNewest(() => GET_Suggestions(search), search.keyword);
  const find = () => search_global_QZ_New(search);
  return (
    <Page title={['Search', 'بحث']}>
      <SearchLine
        autoFocus
        of={search}
        at="keyword"
        label={['What are you looking for?', 'عمّ تبحث؟']}
        placeholder={['Tree, fine, park...', 'شجرة، غرامة، حديقة...']}
        find={find}
      >
        <IconButton icon="camera" label={['Search with a photo', 'البحث بصورة']} run={() => open('QZ_24_7_Main.QZImageSearch')} />
      </SearchLine>
      {search.IsnotValid ? <NothingFound words={search.keyword} /> : <Suggestions of={suggested} search={search} />}
      {!search.keyword && <History />}
    </Page>
  );
});

/**
 * Takes no room at all while the list is undefined or empty. A tap goes through NF_mapKeyword,
 * which writes the words into the search before it runs.
 */
const Suggestions = part(({ of, search }: { of?: GlobalSearch_NP[]; search: GlobalSearch }) =>
  of?.length ? (
    <Card>
      <Entries of={of} empty={null}>
        {words => <Entry icon="search" title={words.keyword ?? ''} run={() => NF_mapKeyword(words, search)} />}
      </Entries>
    </Card>
  ) : null,
);

const History = part(() => {
  const searched = useSource(history_search);
  // Undefined means that the list hasn't come yet, and an empty list is an answer, so this test
  // has to stand before the one on length.
  if (!searched)
    return (
      <Card>
        <Loading />
      </Card>
    );
  if (!searched.length) {
    return (
      <EmptyState
        picture="Nothing_found"
        title={['How can we help you?', 'كيف يمكننا مساعدتك؟']}
        text={[
          'Type a word such as “tree” or “fine”, or take a photo of what you see.',
          'اكتب كلمة مثل «شجرة» أو «غرامة»، أو التقط صورة لما تراه.',
        ]}
      >
        <AllServices />
      </EmptyState>
    );
  }
  return (
    <Card title={['Searched before', 'عمليات البحث السابقة']}>
      <Entries of={searched} empty={null}>
        {words => <Entry icon="history" title={words.keyword ?? ''} run={() => search_global_QZ_History(words)} />}
      </Entries>
    </Card>
  );
});
