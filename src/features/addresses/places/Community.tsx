import { screen } from '../../../kit';
import type { DrawPlot } from './model';
import { PlaceMap } from './PlaceMap';

/** A community, or a park. */
export default screen((community: DrawPlot) => <PlaceMap isArea of={community} />);
