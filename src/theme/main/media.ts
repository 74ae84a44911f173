/*
 * Styles headings, paragraphs, cards and pictures. The heading and paragraph are built once on
 * import and shared by the names that return them. Pictures fill the width at a fixed height, so
 * their proportions change with the screen.
 */
import { card, circle, panel, row } from '../families';
import { box, picture, words, type ClassSet } from '../style';
import { blush, ink, maroon, white } from '../variables';

const heading = words({ fontSize: 18, fontWeight: 'bold', color: maroon });
const paragraph = words({ fontSize: 15, color: ink });

/** News, rumours and the picture galleries. */
export const media: ClassSet = {
  AddRumorsHeading: () => heading,
  'NewsText NewsTextAB RumorText AddRumorsText RMdescription': () => paragraph,
  RumorCamera: () => circle(48, { backgroundColor: blush }),
  'RoundCornerIconauthenticNews RoundCornerIconauthenticNewsWhite': () => ({ ...circle(64, { backgroundColor: white }), image: { width: 36, height: 36 } }),
  MediaGalleryHeaderImage: () => picture('100%', 200, { resizeMode: 'cover', borderRadius: 20 }),
  'ImageContainerMG TitleImgWrapper': () => box({ borderRadius: 15, overflow: 'hidden' }),
  'MGListContainer MediaGalleryList': () => box({ width: '100%', gap: 12 }),
  // Cover fills the frame and crops the rest: at a width of 340 a square picture shows only 170 of
  // its 340 in height.
  CardImageMediaCenter: () => picture('100%', 170, { resizeMode: 'cover', borderRadius: 15 }),
  ChildImage: () => picture('100%', 120, { resizeMode: 'cover', borderRadius: 12 }),
  ImageGallerySize: () => picture('100%', 240, { resizeMode: 'cover' }),
  MediaGalleryDropdown: () => ({ value: { borderRadius: 12 } }),
  mediaContBG: () => panel('#fbf8f8'),
  mediaIcon: () => picture(24),
  sourceCont: () => row(),
  // Without padding the page reaches the card's edge, and overflow cuts it to the card's corners.
  webViewCard: () => card({ padding: 0, overflow: 'hidden' }),
};
