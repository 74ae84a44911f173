import { screen } from '../../../kit';
import { PickPlace } from '../../../layouts/PickPlace';
import type { Screen } from '../../../runtime';
import { bind } from '../../../widgets/widget';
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
    <PickPlace
      title={['Change Location', 'تغيير الموقع']}
      latitude={bind(form, 'Latitude')}
      longitude={bind(form, 'Longitude')}
      searchKey={bind(form, 'GoogleMapAPIkey')}
      text={['Ok', 'موافق']}
      run={confirm}
    />
  );
});
