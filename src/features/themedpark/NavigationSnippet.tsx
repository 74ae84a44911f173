import { getMapUrlFromVXparkLoc } from '../../common/mapLinks';
import type { NavParams } from '../../common/model';
import { part, useNew } from '../../kit';
import { GooogleWebNavigateMap } from '../../widgets/GooogleWebNavigateMap';

/** A route on the page of the city's maps; nothing while it leads nowhere. */
export const NavigationSnippet = part(({ of: route }: { of: NavParams }) => (route.dest_lat ? <Route of={route} /> : null));

const Route = part(({ of: route }: { of: NavParams }) => {
  const { first = '', second = '' } = useNew(() => getMapUrlFromVXparkLoc(route));
  return <GooogleWebNavigateMap url={first} urlNavigate={second} />;
});
