import { screen, useNew } from '../../../kit';
import { NextStep } from '../../../layouts';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import { language } from '../../../runtime';
import { JyxMapWidget } from '../../../widgets/JyxMapWidget';
import { bind } from '../../../widgets/widget';
import type { Root } from '../model';
import { pointOf, Update_Maps_Location } from './map';

/** The person moves the map until its pin stands where the problem is. */
export default screen(function ChangeLocation(request: Root) {
  const point = useNew(() => pointOf(request));
  return (
    <HeaderLayout scroll="none" title={['Change Location', 'تغيير الموقع']}>
      <JyxMapWidget
        latitude={bind(point, 'Location_X')}
        longitude={bind(point, 'Location_Y')}
        ApiKey={bind(point, 'GApiKey')}
        imageURL={{ value: 'Map_pin' }}
        mapLanguage={language.code}
        isPicked={request.IsPlaceKnown}
      />
      <NextStep text={['Ok', 'حفظ']} run={here => Update_Maps_Location(point, request, here)} />
    </HeaderLayout>
  );
});
