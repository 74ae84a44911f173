/*
 * Draws a card for each album, with its cover on top and its photos in two columns below. The
 * albums and the date of the newest photos come from separate sources, so either can be shown
 * without the other.
 */
import { List, part, Text, useSource } from '../../../kit';
import { Card, Cards } from '../../../layouts';
import { bind } from '../../../widgets/widget';
import { ACT_AllImages_Ar_CallMF, ACT_PhotoRoot_Microflow, albumsShown } from './gallery';
import { Photo } from './Photo';

/** The landmark's albums: the cover of each, and below it its photos. */
export const Gallery = part(() => {
  // The empty object stands in while the source has given nothing, so the date is undefined and
  // the note is left out.
  const { Date: newest } = useSource(ACT_PhotoRoot_Microflow) ?? {};
  return (
    <>
      {newest && <Text look="note" text={[`Newest photos: ${newest}`, `أحدث الصور: ${newest}`]} />}
      <Cards of={useSource(albumsShown)} empty={['No photos yet', 'لا توجد صور']}>
        {album => (
          <Card>
            <Photo of={bind(album, 'Image')} width={250} height={200} look="mediaInAlbum" />
            <List of={ACT_AllImages_Ar_CallMF(album)} columns={2} page={10}>
              {photo => <Photo of={bind(photo, 'Image')} width={150} height={150} look="mediaInAlbum" />}
            </List>
          </Card>
        )}
      </Cards>
    </>
  );
});
