import { child, children, log, say } from '../../../runtime';
import { requireAnswer } from '../requireAnswer';
import {
  ACT_PhotoGallery,
  GalleryAll_images_Ar,
  GalleryJsonObject_2_Ar,
  GalleryJsonObject_Ar,
  GalleryResults_Ar,
  MF_Callrest_MediaGallery_Ar,
} from './model';

/** All albums, also those that aren't shown. */
export const ACT_GalleryResult_CallMF_Ar = async () =>
  children(child(requireAnswer(await MF_Callrest_MediaGallery_Ar()), GalleryResults_Ar), GalleryJsonObject_Ar);
export const ACT_AllImages_Ar_CallMF = (album: GalleryJsonObject_Ar) =>
  children(child(album, GalleryAll_images_Ar), GalleryJsonObject_2_Ar);
/** Without it nothing is missing but a line. */
export const ACT_PhotoRoot_Microflow = () =>
  ACT_PhotoGallery().catch(error => void log.warning('Nothing is known of the newest photos', error));

const inEnglish = ['2', '7', '5', '8', '6', '10', '9'];
/** The albums that are shown, in the order of each language. */
export async function albumsShown() {
  const albums = await ACT_GalleryResult_CallMF_Ar();
  return say([inEnglish, [...inEnglish].reverse()]).flatMap(key => albums.filter(({ _id }) => _id === key));
}
