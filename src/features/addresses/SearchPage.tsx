/*
 * Shows AddressSearch without next, so no other way is offered.
 */
import { screen } from '../../kit';
import { AddressSearch } from './AddressSearch';
import type { TolvarSearch } from './model';

export default screen((search: TolvarSearch) => <AddressSearch of={search} />);
