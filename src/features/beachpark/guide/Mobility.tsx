/*
 * Shows the mobility group of the finding page on a page of its own, with the same loaders but a
 * separate visibility object.
 */
import { screen, useNew } from '../../../kit';
import { Page } from '../../../layouts';
import { DS_Visibility } from './find';
import { mobility } from './FindPlaces';
import type { AL_Sorvel_Dropdown } from './model';
import { PlaceGroup } from './PlaceGroup';

export default screen(function Mobility(by: AL_Sorvel_Dropdown) {
  const shown = useNew(DS_Visibility);
  return (
    <Page title={['Mobility', 'سهولة الحركة']}>
      <PlaceGroup {...mobility} by={by} shown={shown} />
    </Page>
  );
});
