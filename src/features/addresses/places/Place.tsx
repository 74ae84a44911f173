/*
 * Draws the place from a DrawPlot made out of it, while the drive action gets the place itself and
 * finds its coordinates there.
 */
import { screen, useNew } from '../../../kit';
import { ACT_TolvarDriveFromMap } from './drive';
import type { SmartSearchResult_Root } from './model';
import { DS_CreatePlotContext } from './opening';
import { PlaceMap } from './PlaceMap';

/** A building or another place. */
export default screen(function Place(place: SmartSearchResult_Root) {
  return <PlaceMap of={useNew(() => DS_CreatePlotContext(place))} drive={() => ACT_TolvarDriveFromMap(place)} />;
});
