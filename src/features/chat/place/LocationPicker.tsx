import { Container, screen } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import { say, type Screen } from '../../../runtime';
import { look } from '../../../theme';
import { JyxMapWidget } from '../../../widgets/JyxMapWidget';
import { act, bind } from '../../../widgets/widget';
import type { ChatbotForm } from '../model';
import { tell } from '../talk/telling';
import { Update_Maps_Location } from './place';

/** The person moves the map until its pin stands where they mean, and the link to that place is what they say. */
export default screen(function LocationPicker(form: ChatbotForm) {
  function confirm(here: Screen) {
    Update_Maps_Location(form, here);
    tell({ text: form.GoogleMapURL! });
  }
  return (
    <HeaderLayout scroll="none" title={['Change Location', 'تغيير الموقع']}>
      <Container look="MapContainer chatMap">
        <JyxMapWidget
          latitude={bind(form, 'Latitude')}
          longitude={bind(form, 'Longitude')}
          ApiKey={bind(form, 'GoogleMapAPIkey')}
          imageURL={{ value: 'Map_pin' }}
          mapLanguage={say(['en', 'ar'])}
          btnText={say(['Ok', 'موافق'])}
          onClick={act(confirm)}
          style={[look('mapHeight')]}
        />
      </Container>
    </HeaderLayout>
  );
});
