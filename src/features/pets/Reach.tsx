/*
 * Lays out one card with phone, email and city, the buttons for the way there, and a small map. It
 * knows nothing of the object behind these texts: the caller passes the texts in, along with a
 * function for each press.
 */
import { part } from '../../kit';
import { Card, Entries, Entry } from '../../layouts';
import { Ways } from '../../layouts/Ways';
import { ltr } from '../../runtime';
import { CityMap } from '../../widgets/map/CityMap';
import { coordinate, regionAround } from '../../widgets/map/region';

interface Props {
  name?: string;
  /** Whether the page's own title says the name. */
  isNamed?: boolean;
  /**
   * Without a city its entry is left out, whereas phone and email are passed on even when they are
   * empty.
   */
  city?: string;
  phone?: string;
  mail?: string;
  latitude?: string;
  longitude?: string;
  call: () => unknown;
  write: () => unknown;
  directions: () => unknown;
  map: () => unknown;
}

/** Somebody who does something for pets, and every way to reach them. */
export const Reach = part(
  ({ name = '', isNamed, city, phone = '', mail = '', latitude, longitude, call, write, directions, map }: Props) => {
    // The coordinates come as texts. When they give no position the map is left out, but the
    // buttons for directions and map stay.
    const position = coordinate(latitude, longitude);
    return (
      <Card title={isNamed ? undefined : name}>
        <Entries>
          <Entry icon={phone ? 'phone' : undefined} title={['Phone', 'الهاتف']} line={[phone, ltr(phone)]} run={call} />
          <Entry icon="mail" title={['Email', 'البريد الإلكتروني']} line={mail} run={write} />
          {city && <Entry icon="map-pin" title={city} />}
        </Entries>
        <Ways directions={directions} map={map} />
        {position && (
          <CityMap
            region={regionAround(position, 0.06)}
            places={[{ ...position, key: 'here', title: name }]}
            style={{ height: 220, borderRadius: 14, marginTop: 8 }}
          />
        )}
      </Card>
    );
  },
);
