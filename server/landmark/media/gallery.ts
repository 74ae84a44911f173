/*
 * Answers two calls about the photo gallery: one builds the Arabic album list as a tree of linked
 * objects, the other gives a date three days back. Each album hangs on the results object and its
 * photos on a holder of their own, with links set from child to parent, so the root is all that
 * goes back.
 */
import * as model from '../../../src/features/landmark/media/model';
import { daysAgo, formatDate } from '../../../src/common/days';
import { create } from '../../../src/runtime/objects';
import { answers } from '../../serve';
import { photo, type Subject } from './photos';

/** By the number of their album; what isn't for the public has numbers of its own. */
const albums: readonly (readonly [id: string, of: Subject, photos: number])[] = [
  ['1', 'museum', 2],
  ['2', 'frame', 6],
  ['5', 'town', 4],
  ['6', 'museum', 5],
  ['7', 'deck', 12],
  ['8', 'garden', 4],
  ['9', 'festival', 6],
  ['10', 'visitors', 5],
];

function listAlbums() {
  const root = create(model.GalleryValue_Ar);
  const results = create(model.GalleryResults_Ar, { GalleryResults_Ar_GalleryValue_Ar: root });
  for (const [_id, of, count] of albums) {
    const album = create(model.GalleryJsonObject_Ar, { _id, Image: photo(of), GalleryJsonObject_Ar_GalleryResults_Ar: results });
    const photos = create(model.GalleryAll_images_Ar, { GalleryAll_images_Ar_GalleryJsonObject_Ar: album });
    // Starts at 1 because photo 0 is the album's cover.
    for (let nth = 1; nth <= count; nth++)
      create(model.GalleryJsonObject_2_Ar, { Image: photo(of, nth), GalleryJsonObject_2_Ar_GalleryAll_images_Ar: photos });
  }
  return root;
}

export const actions = answers(model, {
  MF_Callrest_MediaGallery_Ar: listAlbums,
  ACT_PhotoGallery: () => create(model.PhotoGallery, { Date: formatDate(daysAgo(3)) }),
});
