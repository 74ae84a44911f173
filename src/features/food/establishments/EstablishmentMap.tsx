/*
 * Draws the graded establishments on a map around the person and opens the details of the one that
 * is tapped. Two sources run one after the other: loc_food yields the position and the access to
 * the service, and establishmentsOn uses that access to get the list. The map object then also
 * carries the tapped marker to ACT_CreateDetails.
 */
import { Container, part, Text, useNew, useSource } from '../../../kit';
import { Loading } from '../../../layouts';
import { MapPage } from '../../../layouts/MapPage';
import { say, type Pair } from '../../../runtime';
import { amber, danger, green } from '../../../theme/variables';
import { CityMap } from '../../../widgets/map/CityMap';
import { regionShowing } from '../../../widgets/map/outlined';
import { coordinate, type Coordinate } from '../../../widgets/map/region';
import { toAction, useAction } from '../../../widgets/widget';
import { gradeInWords, type Grade } from '../grades';
import { ACT_CreateDetails, establishmentsOn, loc_food, type Listed } from './establishments';
import type { CulsterMap } from './model';

const whatToDo: Pair = [
  'Tap a letter to see whose grade it is. A is the best, F the worst.',
  'اضغط على أي حرف لمعرفة المنشأة. الدرجة A هي الأفضل، والدرجة F هي الأدنى.',
];
/**
 * A and B share a colour, as do D and F, so the letter has to tell them apart. A new grade needs
 * an entry here before this compiles.
 */
const colourOf: Record<Grade, string> = { A: green, B: green, C: amber, D: danger, F: danger };

/** How clean the restaurants, bakeries and cafés around a person are. */
export default part(({ title }: { title: Pair }) => {
  const map = useSource(loc_food);
  const establishments = useSource(establishmentsOn, map);
  return (
    <MapPage title={title} above={<Text look="body" text={whatToDo} />}>
      {map && establishments ? (
        <Establishments of={map} list={establishments} />
      ) : (
        <Container look="pageInside">
          <Loading />
        </Container>
      )}
    </MapPage>
  );
});

const Establishments = part(({ of: map, list }: { of: CulsterMap; list: Listed[] }) => {
  // An establishment whose texts give no coordinate is dropped from the map; the others get their
  // id as key.
  const places = list.flatMap(({ id, name, grade, latitude, longitude }) => {
    const at = coordinate(latitude, longitude);
    const title = `${say(name)} - ${say(gradeInWords(grade))}`;
    return at ? [{ ...at, key: id, title, letter: grade, colour: colourOf[grade] }] : [];
  });
  // Establishments is rendered only when the position and the list are both there, so the region
  // can be reckoned from the full list.
  const region = useNew(() => regionNear(places, coordinate(map.Latitude, map.Longitude)!));
  const show = useAction(toAction(() => ACT_CreateDetails(map)));
  function choose(marker: string) {
    // The marker must be set before show runs, because ACT_CreateDetails reads SelectedMarker from
    // this same object.
    map.SelectedMarker = marker;
    show();
  }
  return <CityMap region={region} places={places} gathers showsPosition placeTapped={choose} style={{ flex: 1 }} />;
});

/** In degrees: nobody who is farther away looks for a table near them. */
const outOfReach = 0.5;
/** As much of the city round the person as it takes to see the five places that are nearest. */
function regionNear(places: Coordinate[], here: Coordinate) {
  // A plain distance in degrees: 0.03 north and 0.04 east make 0.05, which is within reach.
  const way = ({ latitude, longitude }: Coordinate) => Math.hypot(latitude - here.latitude, longitude - here.longitude);
  const near = places.toSorted((a, b) => way(a) - way(b)).slice(0, 5);
  // One near place is enough to centre on the person. If the nearest is 0.6 away, the region is
  // made from the whole list instead and the person's position is left out of it.
  return near.some(place => way(place) < outOfReach) ? regionShowing([near], here) : regionShowing([places]);
}
