/*
 * Lists a person's favourite words under the dictionary's tabs, with a button to remove each and
 * one to share the dictionary. The words come from ACT_GetAllFevWords, and removal goes through
 * ACT_NF_UnFavWord. An empty list shows a hint that depends on the session's roles.
 */
import { Button, Container, IconButton, part, screen, useSource } from '../../kit';
import { Card, EmptyState, Entries, Page } from '../../layouts';
import { session } from '../../runtime';
import { DSS_CreateGluuLoginContext } from '../accounts/signin/entry';
import { DictionaryTabs } from './DictionaryTabs';
import { ACT_GetAllFevWords, ACT_NF_UnFavWord } from './favourites';
import type { WordInDB_NP } from './model';
import { ACT_ShareApp } from './sharing';
import { WordLine } from './WordLine';

/** The words that a person keeps. */
export default screen(function Favourites() {
  // A word whose isFev is off is left out even if the source returns it. Before the answer `words`
  // is undefined, not an empty list.
  const words = useSource(ACT_GetAllFevWords)?.filter(({ isFev }) => isFev);
  return (
    <Page title="Quoravel">
      <DictionaryTabs here="FavoriteVisibility" />
      <Card>
        <Entries of={words} empty={<None />}>
          {word => <Favourite of={word} />}
        </Entries>
      </Card>
      <Button look="btnSecondary" icon="share-2" text={['Share the dictionary', 'مشاركة القاموس']} run={ACT_ShareApp} />
    </Page>
  );
});

/**
 * The remove button needs both the word and its meaning; a line lacking either is drawn without
 * it.
 */
const Favourite = part(({ of: word }: { of: WordInDB_NP }) => (
  <Container look="entryRow">
    <WordLine
      of={word}
      control={
        word.Word &&
        word.Meaning && (
          <IconButton
            icon="trash-2"
            label={[`Remove: ${word.Word}`, `إزالة: ${word.Word}`]}
            roles={['Administrator', 'User', 'Anonymous']}
            run={() => ACT_NF_UnFavWord(word)}
          />
        )
      }
    />
  </Container>
));

/**
 * An Anonymous session is offered the way to sign in; others are told how to add a word.
 */
const None = part(() =>
  session.roles.includes('Anonymous') ? (
    <EmptyState
      picture="No_favourites"
      title={['Your favourite words', 'كلماتك المفضلة']}
      text={['Please sign in to keep favourite words.', 'يرجى تسجيل الدخول لإضافة الكلمات إلى المفضلة.']}
    >
      <Button look="btnSecondary" text={['Sign in', 'تسجيل الدخول']} run={() => DSS_CreateGluuLoginContext()} />
    </EmptyState>
  ) : (
    <EmptyState
      picture="No_favourites"
      title={['No favourite words yet', 'لا توجد كلمات مفضلة']}
      text={['Open a word and tap its star.', 'افتح كلمة ثم اضغط على النجمة.']}
    />
  ),
);
