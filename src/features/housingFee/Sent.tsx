/*
 * Shows the reference number from the answer to an accepted request.
 */
import { screen } from '../../kit';
import { SentPage } from '../requests/sending/SentPage';
import type { Root_2 } from './model';

export default screen(({ ReferenceNumber }: Root_2) => <SentPage number={ReferenceNumber} />);
