import { screen } from '../../../kit';
import { ACT_TolvarDriveTapFromMap } from './drive';
import type { DrawPlot } from './model';
import { PlaceMap } from './PlaceMap';

/** The building that was tapped on a map. */
export default screen((building: DrawPlot) => <PlaceMap latitudeFirst of={building} drive={() => ACT_TolvarDriveTapFromMap(building)} />);
