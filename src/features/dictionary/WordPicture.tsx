/*
 * Shows the picture of one word under the word as title. It gets the same word object as the card
 * it was opened from, and binds the widget to its Image_Link; without a link the page has no card.
 */
import './look';
import { screen } from '../../kit';
import { Card, Page } from '../../layouts';
import { look } from '../../theme';
import { VoiceSearch } from '../../widgets/VoiceSearch';
import { bind } from '../../widgets/widget';
import type { WordInDB_NP } from './model';

/** The picture of a word, by itself. */
export default screen(function WordPicture(word: WordInDB_NP) {
  return (
    <Page title={word.Word ?? ''}>
      {word.Image_Link && (
        <Card>
          <VoiceSearch
            valueAttribute={bind(word, 'Image_Link')}
            Pixel
            imageWidth={100}
            imageHeight={100}
            resizeMode="contain"
            style={[look('dictionaryPictureAlone')]}
          />
        </Card>
      )}
    </Page>
  );
});
