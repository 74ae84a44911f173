/*
 * Styles the pet pages on peach and blush grounds, with many class names sharing the plain card.
 * Differences from the shared families are passed as overrides, so the rest follows any change
 * made there.
 */
import { card, fill, panel, textButton } from '../families';
import { box, picture, words, type ClassSet } from '../style';
import { blush, maroon, peach } from '../variables';

/** The pet services. */
export const pets: ClassSet = {
  'PimzoTopContainerBG PimzoMenuBg': () => panel(peach, { borderRadius: 0, padding: 16 }),
  PimzoLogoImg: () => picture(140, 56),
  PimzoMenuButton: () => textButton(),
  'PimzoCardShadowBox PimzoCardShadowBoxAdopt CardLandingPagePZ CardLandingPagePZWhiteBg AdoptionPetsBox PetTransportBox': () => card(),
  'PimzoPetNameTxt AdoptionPetsTxt': () => words({ fontSize: 17, fontWeight: 'bold', color: maroon }),
  AdoptMarginContainer: () => box({ marginVertical: 10 }),
  'BoxTileImagePZ BoxTileImagePZViewMore': () => card({ alignItems: 'center', padding: 10 }),
  BoxTileImagePZIMG: () => picture('100%', 110, { resizeMode: 'cover', borderRadius: 14 }),
  // Positioned in the parent's top right corner and out of the flow, so it pushes nothing aside.
  BackImagePositonPZSearch: () => box({ position: 'absolute', top: 0, right: 0 }),
  'OrangeBackgrounfColor OrangeBackgroundColor PeachBackground': () => panel(peach),
  'SCBackgroundColor1 SCBackgroundColor2': () => fill(blush),
  // A fixed minimum, which does not follow the screen's height; longer content still grows.
  TabHeightPZ: () => box({ minHeight: 300 }),
};
