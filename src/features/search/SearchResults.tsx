/*
 * Hands the root it was opened with to Results, under a fixed title.
 */
import { screen } from '../../kit';
import type { QZService_Root } from '../catalogue/model';
import { Results } from './Results';

export default screen((root: QZService_Root) => <Results of={root} title={['Search Results', 'نتائج البحث']} />);
