/*
 * Turns the origin and destination of the search into navigation parameters for the shared
 * snippet. It counts on Nanoflow_CurrentLocation having written the origin into the search before
 * opening this screen.
 */
import { screen, useNew } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import { NavigationSnippet } from '../../themedpark/NavigationSnippet';
import type { NearestCenter } from './model';
import { getMapUrlFromNearestCenter } from './nearest';

/** The way to the chosen service centre. */
export default screen(function WayToCentre(search: NearestCenter) {
  const route = useNew(() => getMapUrlFromNearestCenter(search));
  return (
    <HeaderLayout title={['Map', 'أقرب مركز']} scroll="none">
      <NavigationSnippet of={route} />
    </HeaderLayout>
  );
});
