/*
 * Lists the words of the dictionary with a search line above them. The root is shared by the
 * search line, which writes SearchKey into it, and by the source of the list, which reads the key
 * from it. A search is therefore just a refresh of the root, and tapping a row fetches the
 * meanings of that word before their screen opens.
 */
import './look';
import { Container, Icon, part, Row, screen, Tap, Text, useSource } from '../../kit';
import { EmptyState } from '../../layouts';
import { ListPage } from '../../layouts/ListPage';
import { SearchLine } from '../../layouts/SearchLine';
import { DictionaryTabs } from './DictionaryTabs';
import type { Root_ListStatus, WordInDB_NP } from './model';
import { Act_Search_Dictionary, ACT_ShowWordMeaningAccordingToSearchWord, DS_DictionaryList_FromDB } from './words';

/** All words of the dialect, or those that somebody looks for. */
export default screen(function WordList(root: Root_ListStatus) {
  const words = useSource(DS_DictionaryList_FromDB, root);
  const search = () => Act_Search_Dictionary(root);
  // A pause searches only when the key is empty, so clearing the line brings back the full list by
  // itself, while a typed key waits for the person to start the search.
  return (
    <ListPage
      title="Quoravel"
      above={
        <>
          <DictionaryTabs here="DictionaryVisibility" />
          <SearchLine
            of={root}
            at="SearchKey"
            isName
            label={['Word of the dialect', 'كلمة من اللهجة']}
            placeholder={['Find a word', 'ابحث عن كلمة']}
            find={search}
            onPause={() => !root.SearchKey && search()}
          />
        </>
      }
      of={words}
      empty={<NoSuchWord />}
    >
      {word => <Word of={word} />}
    </ListPage>
  );
});

/**
 * The row hands over the word object, but the meanings are asked for by its Word text and not by
 * its WordId.
 */
const Word = part(({ of: word }: { of: WordInDB_NP }) => (
  <Tap look="entryRow dictionaryRow" run={() => ACT_ShowWordMeaningAccordingToSearchWord(word)}>
    <Row look="entryRowLine">
      <Container look="fillsLine">
        <Text language="ar" look="dictionaryWord" text={word.Word} />
      </Container>
      <Icon name="chevron-right" size={20} color="#8f878a" directional />
    </Row>
  </Tap>
));

const NoSuchWord = () => (
  <EmptyState
    picture="Nothing_found"
    title={['No such word', 'لا توجد هذه الكلمة']}
    text={['Try it with fewer letters, or suggest it to us.', 'جرّب البحث بأحرف أقل، أو اقترح إضافة الكلمة.']}
  />
);
