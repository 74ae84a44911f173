import { open, say } from '../../runtime';
import type { Attraction, Plant } from './model';

/** Opens the page of one attraction. */
export const ACT_GotoAttractions = ({ Attraction_atractionWrapper: wrapper }: Attraction) =>
  open(say(['LumericPark.AttractionDetail_English', 'LumericPark.AttractionDetail_Arabic']), wrapper!);

/** Folds a plant's card, or unfolds it. */
export const ACT_showHidePlant = (plant: Plant) => void (plant.isHidden = !plant.isHidden);
