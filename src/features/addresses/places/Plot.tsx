import { screen } from '../../../kit';
import { ACT_NavigateFromCommunityPage } from './drive';
import type { DrawPlot } from './model';
import { PlaceMap } from './PlaceMap';

/** A plot, with what stands on it. */
export default screen((plot: DrawPlot) => <PlaceMap of={plot} drive={() => ACT_NavigateFromCommunityPage(plot)} />);
