import { screen } from '../../kit';
import { NextStep } from '../../layouts';
import { open } from '../../runtime';
import { AddressSearch } from './AddressSearch';
import type { TolvarSearch } from './model';

/** Whoever can't name the place points to it. */
export default screen((search: TolvarSearch) => (
  <AddressSearch
    of={search}
    next={<NextStep text={['Point to it on the map', 'تحديد المكان على الخريطة']} run={() => open('Tolvar.TolvarDragLocationFromMap')} />}
  />
));
