import { rounded } from '../../../common/addresses';
import { cityCentre } from '../../../common/location';
import { open, setting, withProgress, type Screen } from '../../../runtime';
import { fullAddress } from '../../../runtime/server/connection';
import { GApiCall } from '../../requests/model';
import type { ChatbotForm } from '../model';

/** Lets the person show a place on the map, from the middle of the city on. */
export const ShowMapWidget = (ChatbotForm: ChatbotForm) =>
  withProgress(async () => {
    ChatbotForm.GoogleMapAPIkey = await GApiCall();
    const { Latitude, Longitude } = cityCentre();
    Object.assign(ChatbotForm, { Latitude: Latitude!.toFixed(), Longitude: Longitude!.toFixed() });
    open('Main.MapWidget_Location_EN', ChatbotForm);
  });

/** The place is confirmed: the form gets a link that shows it. */
export function Update_Maps_Location(ChatbotForm: ChatbotForm, here: Screen) {
  const [Latitude, Longitude] = [rounded(ChatbotForm.Latitude), rounded(ChatbotForm.Longitude)];
  Object.assign(ChatbotForm, {
    Latitude,
    Longitude,
    GoogleMapURL: fullAddress(`${setting('CommonModule.MAP_DIRECTIONS_URL')}/maps/@${Latitude},${Longitude},15z`),
  });
  here.close();
}
