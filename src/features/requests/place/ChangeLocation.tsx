import { Container, screen, useNew } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import { say } from '../../../runtime';
import { look } from '../../../theme';
import { JyxMapWidget } from '../../../widgets/JyxMapWidget';
import { act, bind } from '../../../widgets/widget';
import type { Root } from '../model';
import { pointOf, Update_Maps_Location } from './map';

/** The person moves the map until its pin stands where the problem is. */
export default screen(function ChangeLocation(request: Root) {
  const point = useNew(() => pointOf(request));
  return (
    <HeaderLayout scroll="none" title={['Change Location', 'تغيير الموقع']}>
      <Container look="MapContainer">
        <JyxMapWidget
          latitude={bind(point, 'Location_X')}
          longitude={bind(point, 'Location_Y')}
          ApiKey={bind(point, 'GApiKey')}
          imageURL={{ value: 'Map_pin' }}
          mapLanguage={say(['en', 'ar'])}
          btnText={say(['Ok', 'حفظ'])}
          onClick={act(here => Update_Maps_Location(point, request, here))}
          style={[look('mapHeight')]}
        />
      </Container>
    </HeaderLayout>
  );
});
