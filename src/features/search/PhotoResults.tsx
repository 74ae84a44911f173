import { screen } from '../../kit';
import type { QZService_Root } from '../catalogue/model';
import { Results } from './Results';

/** What fits a photo, or the words of the card hub. */
export default screen((root: QZService_Root) => <Results of={root} title={['Varno 24/7', 'Varno 24/7']} />);
