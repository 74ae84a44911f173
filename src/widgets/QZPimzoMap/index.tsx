/*
 * Shows the organizations of one of three lists as pins, with a filter bar above them and a sheet
 * for the tapped one. The first list loads shortly after mounting; a tap on a filter cancels that
 * start, empties the map and loads its own list through `useOrganizations`. A tapped pin is looked
 * up again by its id in the current list, moves the region and opens the sheet. From there the
 * details go into the screen's attributes before the action runs.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { part } from '../../kit';
import { maroon } from '../../theme';
import { CityMap, type MapType } from '../map/CityMap';
import { regionAround } from '../map/region';
import { room } from '../map/room';
import { TraceBox, useTrace } from '../trace';
import { tell, useAction, useStyles, type Action, type Attribute, type Picture, type Style } from '../widget';
import type { Organization } from './directory';
import { FilterBar } from './FilterBar';
import { OrganizationSheet } from './OrganizationSheet';
import { useOrganizations } from './useOrganizations';

/** What the screen receives of the organization of which more details are wanted, in this order. */
const outputs = {
  orgID: 'id',
  orgTitle: 'englishName',
  orgTitleAr: 'arabicName',
  orgEmail: 'email',
  orgWeekdayStartTime: 'weekdayStartTime',
  orgWeekdayEndTime: 'weekdayEndTime',
  phoneNumber: 'phoneNumber',
  secondaryPhoneNumber: 'secondaryPhoneNumber',
  address: 'addressline2',
  addressTwo: 'addressline1',
  latitude: 'xcoordinate',
  longitude: 'ycoordinate',
} as const satisfies Record<string, keyof Organization>;
/**
 * Derived from `outputs`, so a new entry there also becomes an optional property here.
 */
type Outputs = { [output in keyof typeof outputs]?: Attribute };

interface Properties extends Outputs {
  /** The addresses of the directory's three lists. */
  allServiceURL: Attribute;
  petServiceURL: Attribute;
  clinicsServiceURL: Attribute;
  /** "EN" shows English names. */
  mapLocale: string;
  provider: string;
  mapType: MapType;
  allOption: string;
  petOption: string;
  clinicOption: string;
  varnoText: string;
  hourText: string;
  moreDetailText: string;
  serviceError: string;
  /** The call button's picture; without it there is no call button. */
  imageURL?: Picture;
  onClick?: Action;
  debugMode?: boolean;
  style?: Style;
}
const defaults = {
  container: room,
  map: { flex: 1 },
  loader: { position: 'absolute', top: 70, alignSelf: 'center' },
  trace: {},
} as const;
/**
 * The region before anything is tapped or dragged; afterwards `move` keeps what the map last
 * reported.
 */
const city = regionAround({ latitude: 25.237633, longitude: 55.47238 }, 0.8);
const delay = 1000;
/**
 * `xcoordinate` is the latitude and `ycoordinate` the longitude, not the other way round as x and
 * y are often read. Both are strings here; `organizationsAt` has already dropped entries without a
 * usable position.
 */
const placeOf = ({ xcoordinate, ycoordinate }: Organization) => ({ latitude: Number(xcoordinate), longitude: Number(ycoordinate) });

type Filter = 'All' | 'Pet' | 'Clinics';

/** The city's pet shops and animal clinics on a map. */
export const QZPimzoMap = part(function QZPimzoMap(properties: Properties) {
  const { allServiceURL, petServiceURL, clinicsServiceURL, allOption, petOption, clinicOption, mapLocale, mapType, serviceError } =
    properties;
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('QZPimzoMap', properties);
  const run = useAction(properties.onClick);
  const [filter, select] = useState<Filter>('All');
  const [chosen, choose] = useState<Organization>();
  const [region, move] = useState(city);
  // The reason goes to the trace, while the person sees only the screen's own text.
  const { organizations, isLoading, load, clear } = useOrganizations(reason => {
    trace.note(reason);
    tell(serviceError);
  });
  // Kept in a ref so that `take` can stop the first load from outside the effect.
  const start = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    // Without an address nothing is asked and the failure is told after the same delay. The empty
    // dependency list starts this once per mount, and the cleanup stops it when the widget goes
    // before the delay is over.
    start.current = setTimeout(() => (allServiceURL.value ? load(allServiceURL.value) : tell(serviceError)), delay);
    return () => clearTimeout(start.current);
  }, []);

  function take(wanted: Filter) {
    const source = { All: allServiceURL, Pet: petServiceURL, Clinics: clinicsServiceURL }[wanted];
    // With a tap on the pet filter after 400 ms, a timer left running would ask for the full list
    // at 1000 ms. As the newest request that would win, and the map would show all places under
    // the pet filter.
    clearTimeout(start.current); // who was quicker wants no other list
    // Emptied at once, so the old pins don't stand under the new filter while its list loads, or
    // after it fails.
    clear();
    select(wanted);
    void load(source.value ?? '');
  }
  /** The sheet will lie over the lower half of the map: the pin moves above it. */
  function show(organization?: Organization) {
    if (!organization) return; // the tap came from a list that is gone
    const { latitude, longitude } = placeOf(organization);
    // The centre goes south of the pin by a fifth of the visible height. With a `latitudeDelta` of
    // 0.8 that is 0.16 degrees, which puts the pin 30% below the upper edge instead of at 50%. The
    // zoom stays as the person left it.
    move(shown => ({ ...shown, latitude: latitude - shown.latitudeDelta * 0.2, longitude }));
    choose(organization);
  }
  function moreDetails(organization: Organization) {
    choose(undefined);
    // The attributes are written before `run`, so the action starts after they are set. Outputs
    // the screen didn't bind are skipped.
    for (const [output, field] of Object.entries(outputs)) properties[output as keyof Outputs]?.setValue(organization[field]);
    run();
  }

  const isEnglish = mapLocale === 'EN';
  // Any locale other than exactly "EN" gives the Arabic name.
  const nameOf = (organization: Organization) => (isEnglish ? organization.englishName : organization.arabicName);
  return (
    <View style={styles.container}>
      <CityMap
        region={region}
        mapType={mapType}
        places={organizations.map(each => ({
          key: each.id,
          title: nameOf(each),
          ...placeOf(each),
        }))}
        showsPosition
        placeTapped={key => show(organizations.find(each => each.id === key))}
        moved={move}
        style={styles.map}
      />
      <FilterBar
        filters={[
          ['All', allOption],
          ['Pet', petOption],
          ['Clinics', clinicOption],
        ]}
        chosen={filter}
        isEnglish={isEnglish}
        choose={take}
      />
      {isLoading && <ActivityIndicator size="large" color={maroon} style={styles.loader} />}
      {chosen && (
        <OrganizationSheet
          of={chosen}
          name={nameOf(chosen)}
          texts={properties}
          callPicture={properties.imageURL}
          isEnglish={isEnglish}
          close={() => choose(undefined)}
          moreDetails={() => moreDetails(chosen)}
        />
      )}
      <TraceBox of={trace} style={styles.trace} />
    </View>
  );
});
