/*
 * Draws the park's plan with the given place selected, and offers routes to the two gates. The
 * place is picked in plan.ts, with the administration office as fallback. The gate buttons start
 * from where the person is, not from the selected place.
 */
import { screen } from '../../kit';
import { HeaderLayout } from '../../layouts/HeaderLayout';
import { language, say } from '../../runtime';
import { toAction } from '../../widgets/widget';
import { QzLumericParkNavigator } from '../../widgets/QzLumericParkNavigator';
import { LUMERINC_PARK_MAP } from '../../widgets/QzLumericParkNavigator/areas';
import type { Map_items } from './model';
import { Navigate_To_VX_GATE1, Navigate_To_VX_GATE2 } from './routes';

/**
 * The navigator takes each overlay as a prop of its own, so the area list becomes one object keyed
 * by overlay name: an area with overlay 'a' gives { a: { value: 'a' } }. It is built once, when
 * the module loads, as it doesn't depend on the place.
 */
const overlays = Object.fromEntries(LUMERINC_PARK_MAP.map(({ overlay }) => [overlay, { value: overlay }]));

/** The park's plan, with one place singled out. */
export default screen(function Plan(place: Map_items) {
  return (
    <HeaderLayout title={['Lumeric Park', 'حديقة لوميريك']} scroll="none">
      <QzLumericParkNavigator
        mapLocale={language.code}
        imageURL={{ value: 'Lumeric_park_plan' }}
        selectedID={{ value: place.Mapid }}
        selectedAreaName={{ value: say([place.Name, place.Name_arabic]) }}
        mapPlaceholder={{ value: say(['Select a place', 'اختر مكانًا']) }}
        dropDownOptions={{ value: place.GroupIds }}
        firstBtn={say(['Way to Gate 1', 'الطريق إلى بوابة 1'])}
        secondBtn={say(['Way to Gate 2', 'الطريق إلى بوابة 2'])}
        onClickBtnOne={toAction(Navigate_To_VX_GATE1)}
        onClickBtnTwo={toAction(Navigate_To_VX_GATE2)}
        {...overlays}
      />
    </HeaderLayout>
  );
});
