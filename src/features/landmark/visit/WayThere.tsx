/*
 * Shows the landmark on a map and, below it, each place one can be led to. The map's point and the
 * list of places are separate children of the same location, so either can be there without the
 * other. While no location is given the card shows Loading; PlanVisit leaves the card out once it
 * knows that there is none.
 */
import { List, part } from '../../../kit';
import { Card, Facts, Loading } from '../../../layouts';
import { Ways } from '../../../layouts/Ways';
import { say } from '../../../runtime';
import { CityMap } from '../../../widgets/map/CityMap';
import { coordinate, regionAround } from '../../../widgets/map/region';
import { placesOf } from './content';
import type { JsonObject_Visit_List2, Locaion_map } from './model';
import { ACT_Retrieve_MapLocation, ACT_VarnoFrame_ShowDirection, ACT_VarnoFrame_ShowMap } from './way';

/** Where the landmark is, and the ways to it. */
export const WayThere = part(({ to: location }: { to?: Locaion_map }) => (
  <Card title={['How to get there', 'الوصول إلى البرواز']}>{location ? <Place of={location} /> : <Loading />}</Card>
));

const Place = part(({ of: location }: { of: Locaion_map }) => {
  const shown = ACT_Retrieve_MapLocation(location);
  // Without a usable position only the map is dropped; the addresses and their buttons stay.
  const position = shown && coordinate(shown.Latitude, shown.Longitude);
  return (
    <>
      {position && (
        <CityMap
          region={regionAround(position, 0.012)}
          places={[{ ...position, key: 'frame', title: say(['Varno Frame', 'برواز فارنو']) }]}
          style={{ height: 220, borderRadius: 14, marginVertical: 8 }}
        />
      )}
      <List of={placesOf(location)}>{place => <Way to={place} />}</List>
    </>
  );
});
/**
 * Directions go by the place's latitude and longitude, the map by its address in the visitor's
 * language.
 */
const Way = part(({ to: place }: { to: JsonObject_Visit_List2 }) => (
  <>
    <Facts of={[[['Address', 'العنوان'], say([place.Address, place.AddressAr])]]} />
    <Ways directions={() => ACT_VarnoFrame_ShowDirection(place)} map={() => ACT_VarnoFrame_ShowMap(place)} />
  </>
));
