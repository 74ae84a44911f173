import { screen, useNew } from '../../kit';
import { HeaderLayout } from '../../layouts/HeaderLayout';
import { NavigationSnippet } from '../themedpark/NavigationSnippet';
import type { Composite_Loc } from './model';
import { convertToGlobalLocObject } from './navigation';

/** The way from where the person is to a place in the city. */
export default screen(function WayToPark(route: Composite_Loc) {
  const params = useNew(() => convertToGlobalLocObject(route));
  return (
    <HeaderLayout title={route.PageHeader} scroll="none">
      <NavigationSnippet of={params} />
    </HeaderLayout>
  );
});
