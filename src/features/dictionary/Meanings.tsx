/*
 * Shows the meanings found for one word, a card for each, with a recording and a picture where the
 * word has links to them. The fetching comes first: ACT_ShowWordMeaningAccordingToSearchWord fills
 * the request and then opens this screen, which reads the words that hang on it. One word object
 * is shared by the card, its star and the picture screen; the star's actions write isFev on that
 * object and the button reads it from there.
 */
import './look';
import { Container, IconButton, part, Row, screen, Tap, useSource } from '../../kit';
import { Card, Page } from '../../layouts';
import { open, say, session, type Role } from '../../runtime';
import { AudioFromUrl } from '../../widgets/AudioFromUrl';
import { ImageFromURL } from '../../widgets/ImageFromURL';
import { bind } from '../../widgets/widget';
import { DictionaryTabs } from './DictionaryTabs';
import { ACT_IsFavorite, ACT_NF_AddToFavorite, ACT_NF_UnFavWord } from './favourites';
import type { JsonObject_ListStatus, WordInDB_NP } from './model';
import { ACT_ShareWord } from './sharing';
import { WordLine } from './WordLine';
import { DS_DictionaryList_FromDB_2 } from './words';

/** What a word means, how it is spoken and what it looks like; it can have several meanings. */
export default screen(function Meanings(request: JsonObject_ListStatus) {
  // A request on which no words hang leaves the tabs alone on the page. WordId is the key, so two
  // meanings in one answer must not share it.
  return (
    <Page title="Quoravel">
      <DictionaryTabs />
      {DS_DictionaryList_FromDB_2(request).map(word => (
        <Meaning key={word.WordId} of={word} />
      ))}
    </Page>
  );
});

/**
 * Without Audio_Link the control is empty, yet WordLine keeps the fifth of the width meant for it,
 * so the texts of the cards stay in line.
 */
const Meaning = part(({ of: word }: { of: WordInDB_NP }) => (
  <Card>
    <WordLine of={word} control={word.Audio_Link && <Recording of={word} />} />
    {word.Image_Link && (
      <Container look="dictionaryPicture">
        <Tap label={['Show the picture', 'عرض الصورة']} run={() => open('Quoravel.WordInDB_ImageView', word)}>
          <ImageFromURL
            imagePath={bind(word, 'Image_Link')}
            imageSizeType="number"
            imageWidth={260}
            imageHeight={300}
            imageBorderSize={5}
            resizeMode="contain"
            serviceEmptyRecord="No record found"
            imageAccessible={say(['Picture from Varno Municipality', 'صورة من بلدية فارنو'])}
          />
        </Tap>
      </Container>
    )}
    <Row look="dictionaryControls">
      <Star of={word} />
      <IconButton
        icon="share-2"
        label={['Share the word', 'مشاركة الكلمة']}
        roles={['Administrator', 'User', 'Anonymous']}
        run={() => ACT_ShareWord(word)}
      />
    </Row>
  </Card>
));

const Recording = part(({ of: word }: { of: WordInDB_NP }) => (
  <AudioFromUrl
    audioUrl={bind(word, 'Audio_Link')}
    playIcon={{ value: 'Audio_Play' }}
    playIconSize={32}
    stopIcon={{ value: 'Audio_Pause' }}
    stopIconSize={32}
    playText="Play"
    stopText="Stop"
    errorMessage={say(['Please try again.', 'حاول مره ثانية'])}
  />
));

/**
 * Both the button and the question behind it go by this list, so a role added here gets the two
 * together.
 */
const keepers: Role[] = ['Administrator', 'User'];
/** Guests keep no favourites. */
const Star = part(({ of: word }: { of: WordInDB_NP }) => {
  // The result isn't used here: ACT_IsFavorite writes its answer into word.isFev. Somebody whose
  // roles are just Anonymous matches no keeper, so undefined takes the place of the word.
  useSource(ACT_IsFavorite, keepers.some(role => session.roles.includes(role)) ? word : undefined);
  return (
    <IconButton
      icon="star"
      filled={word.isFev}
      pressed={word.isFev}
      label={['Keep as a favourite', 'إضافة إلى المفضلة']}
      roles={keepers}
      run={() => (word.isFev ? ACT_NF_UnFavWord(word) : ACT_NF_AddToFavorite(word))}
    />
  );
});
