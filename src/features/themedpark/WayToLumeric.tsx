import type { NavParams } from '../../common/model';
import { screen } from '../../kit';
import { HeaderLayout } from '../../layouts/HeaderLayout';
import { NavigationSnippet } from './NavigationSnippet';

/** The way to the park, to a gate or to the car. */
export default screen(function WayToLumeric(route: NavParams) {
  return (
    <HeaderLayout title={['Lumeric Park', 'حديقة لوميريك']} scroll="none">
      <NavigationSnippet of={route} />
    </HeaderLayout>
  );
});
