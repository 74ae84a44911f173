/*
 * Answers the app's address search and looks after the history and the favourites. A search needs
 * a token from MF_Tolvar_REST_Token first, which inputOf checks. The lists hold just a class and
 * an id; located turns these into a name, a category and a position whenever a list is read, so
 * the rows follow the reader's language. The actions for showing a single place are merged in at
 * the end.
 */
import * as model from '../../src/features/addresses/model';
import {
  Favorites_Copy,
  History_Copy,
  SmartSearch_AUTOFILL,
  SmartSearch_JsonObject,
  SmartSearch_LEVEL1,
  SmartSearch_Root,
} from '../../src/features/addresses/model';
import { create } from '../../src/runtime/objects';
import { routes } from '../accounts/routes';
import { cityName } from '../maps/ground/districts';
import { metresBetween, parsePosition } from '../maps/ground/sheet';
import { answers, HttpError } from '../serve';
import { isGuest, speaksArabic, type Session } from '../sessions';
import { favouritesOf, openedBy, type Known } from './kept';
import { located, type Located } from './located';
import * as places from './places';
import { inputOf, addressToken } from './requests';
import { geoAddressIn, searchFor } from './search';

/** What every row says of a place, in one language. */
const rowOf = ({ featureClass, id, name, category }: Located, half: 0 | 1) => ({
  Featureclass_id: featureClass,
  Dgis_id: id,
  Text: name[half],
  Category: category[half],
});

/**
 * Two actions share this. The place must exist, or nothing is stored; of what the app sends, only
 * class, id and the first ten characters of the distance are kept.
 */
const keepOpened = (
  { FeatureID = '', DgisID = '', Distance }: { FeatureID?: string; DgisID?: string; Distance?: string },
  session: Session,
) => {
  if (!located(FeatureID, DgisID)) throw new HttpError(400);
  openedBy(session).add({ featureClass: FeatureID, id: DgisID, distance: Distance?.slice(0, 10) });
};
const opened = (_: object, session: Session) => {
  const half = speaksArabic(session) ? 1 : 0;
  // flatMap lets a place drop out of the list when located doesn't find it, instead of leaving an
  // empty row.
  return openedBy(session).all.flatMap(place => {
    const found = located(place.featureClass, place.id);
    const Rank = favouritesOf(session).has(place) ? 'AddedToFav' : undefined;
    return found ? create(History_Copy, { ...rowOf(found, half), Emirates: cityName[half], Distance: place.distance, Rank }) : [];
  });
};

/** The place that somebody wants to keep, or keeps no more. */
function meant(row: { Featureclass_id?: string; Dgis_id?: string } | undefined, session: Session): Known {
  // Guests are refused first (403), then places that don't exist (400).
  if (isGuest(session)) throw new HttpError(403);
  const found = located(row?.Featureclass_id, row?.Dgis_id);
  if (!found) throw new HttpError(400);
  // Class and id come from the place found, not from the row. A building's number that belongs to
  // a known place, such as a park, becomes that place's own class and id, so it can't be kept
  // twice under two names.
  return { featureClass: found.featureClass, id: found.id };
}

const searching = answers(model, {
  MF_Tolvar_REST_Token: (_, session) => addressToken(session),
  ACT_SmartSearch_REST({ Request }, session) {
    const { searchtext = '', lang, currentlocation = '' } = inputOf(Request, session);
    const from = parsePosition(currentlocation);
    // Without a starting point there is neither a nearest hit nor a distance.
    if (!from) throw new HttpError(400);
    const half = lang === 'A' ? 1 : 0;
    // The answer is a chain in which each object points to its parent: hits to AUTOFILL, that to
    // LEVEL1, that to the root. Only the root is returned.
    const root = create(SmartSearch_Root);
    const level = create(SmartSearch_LEVEL1, { SmartSearch_LEVEL1_SmartSearch_Root: root });
    const hits = create(SmartSearch_AUTOFILL, { SmartSearch_AUTOFILL_SmartSearch_LEVEL1: level });
    // Distances are in kilometres with one decimal at most: 1260 metres become “1.3”, and 2000
    // become “2”, as Number drops the zero.
    for (const found of searchFor(searchtext, from)) {
      create(SmartSearch_JsonObject, {
        ...rowOf(found, half),
        Emirate: cityName[half],
        Distance: String(Number((metresBetween(from, found.position) / 1000).toFixed(1))),
        SmartSearch_JsonObject_SmartSearch_AUTOFILL: hits,
      });
    }
    return root;
  },
  /** A plate's code is a link with its number in it. Nobody follows it. */
  ACT_GetTolvarFromURL: ({ ScannedURL = '' }) => geoAddressIn(ScannedURL),

  SaveTolvarSearch_Device: keepOpened,
  SaveSearchResults_PortalUser: keepOpened,
  GEDevicce_TolvarHistory: opened,
  PrepareSearchHistory: opened,

  GET_CurrentUSer: (_, { person }) => person?.name,
  ACT_IsAvailableInFav: ({ SmartSearch_JsonObject: hit }, session) => favouritesOf(session).has(meant(hit, session)),
  ACT_AddToFav({ SmartSearch_JsonObject: hit }, session) {
    const [place, favourites] = [meant(hit, session), favouritesOf(session)];
    // Asked before isFull, so that a place already kept answers false on a full list too. The
    // check for isFull must come before add, which would silently drop the oldest.
    if (favourites.has(place)) return false;
    if (favourites.isFull) throw new HttpError(429);
    favourites.add(place);
    return true;
  },
  DS_GetFavList(_, session) {
    const half = speaksArabic(session) ? 1 : 0;
    return favouritesOf(session).all.flatMap(place => {
      const found = located(place.featureClass, place.id);
      return found ? create(Favorites_Copy, { ...rowOf(found, half), Emirates: cityName[half], UserName: session.person?.name }) : [];
    });
  },
  // Goes through meant like the others, so the same class and id are removed that were once added.
  ACT_RemoveFromFav_MF: ({ Favorites_Copy: row }, session) => favouritesOf(session).remove(meant(row, session)),
  // Writes to the map that the accounts' actions use, and replaces the route that the device had
  // there.
  SUB_SaveDeviceStatusForTolvar: (_, { device }) => void routes.set(device, 'Tolvar_Fav'),
});
export const actions = { ...searching, ...places.actions };

export const settings = { 'CommonModule.Tolvar_Zef_Remark': 'City Services' };
