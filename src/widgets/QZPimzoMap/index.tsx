import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, Text, View } from 'react-native';
import { column, maroon } from '../../theme';
import { CityMap, type MapType } from '../map/CityMap';
import { regionAround } from '../map/region';
import { tell, TraceBox, useAction, useStyles, useTrace, widget, type Action, type Attribute, type Picture, type Style } from '../widget';
import { organizationsAt, type Organization } from './directory';
import { OrganizationSheet } from './OrganizationSheet';

interface Properties {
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
  /** Receive the organization of which more details are wanted. */
  orgID?: Attribute;
  orgTitle?: Attribute;
  orgTitleAr?: Attribute;
  orgEmail?: Attribute;
  orgWeekdayStartTime?: Attribute;
  orgWeekdayEndTime?: Attribute;
  phoneNumber?: Attribute;
  secondaryPhoneNumber?: Attribute;
  address?: Attribute;
  addressTwo?: Attribute;
  latitude?: Attribute;
  longitude?: Attribute;
  debugMode?: boolean;
  style?: Style;
}
const olive = '#a69c42';
const defaults = {
  container: { width: '100%', height: column.height * 0.7 },
  map: { flex: 1 },
  filterBar: { position: 'absolute', top: 10, left: 10, right: 10, flexDirection: 'row', gap: 8 },
  filterButton: { flex: 1, minHeight: 44, justifyContent: 'center', borderWidth: 1, borderColor: olive, borderRadius: 22, backgroundColor: '#ffffff' },
  selectedButton: { backgroundColor: '#f0ebaa' },
  filterCaption: { color: olive, textAlign: 'center', fontWeight: 'bold' },
  loader: { position: 'absolute', top: 70, alignSelf: 'center' },
  trace: {},
} as const;
const city = regionAround({ latitude: 25.237633, longitude: 55.47238 }, 0.8);
const delay = 1000;

type Filter = 'All' | 'Pet' | 'Clinics';

/** The city's pet shops and animal clinics on a map. */
export const QZPimzoMap = widget(function QZPimzoMap(properties: Properties) {
  const { allServiceURL, petServiceURL, clinicsServiceURL, allOption, petOption, clinicOption, mapLocale, mapType, serviceError } = properties;
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('QZPimzoMap', properties);
  const run = useAction(properties.onClick);
  const [organizations, show] = useState<Organization[]>([]);
  const [filter, select] = useState<Filter>('All');
  const [chosen, choose] = useState<Organization>();
  const [isLoading, setLoading] = useState(false);
  const newest = useRef(0);
  const isEnglish = mapLocale === 'EN';

  /** Only the list that was asked for last is shown. */
  async function load(address: string) {
    const own = ++newest.current;
    setLoading(true);
    try {
      const found = await organizationsAt(address);
      if (own === newest.current) show(found);
    } catch (error) {
      if (own !== newest.current) return;
      trace.note(error);
      tell(serviceError);
    } finally {
      if (own === newest.current) setLoading(false);
    }
  }
  function take(wanted: Filter, source: Attribute) {
    show([]);
    select(wanted);
    void load(source.value ?? '');
  }
  useEffect(() => {
    const timer = setTimeout(() => (allServiceURL.value ? load(allServiceURL.value) : tell(serviceError)), delay);
    return () => {
      clearTimeout(timer);
      newest.current = Infinity;
    };
  }, []);

  function moreDetails(organization: Organization) {
    choose(undefined);
    properties.orgID?.setValue(organization.id);
    properties.orgTitle?.setValue(organization.englishName);
    properties.orgTitleAr?.setValue(organization.arabicName);
    properties.orgEmail?.setValue(organization.email);
    properties.orgWeekdayStartTime?.setValue(organization.weekdayStartTime);
    properties.orgWeekdayEndTime?.setValue(organization.weekdayEndTime);
    properties.phoneNumber?.setValue(organization.phoneNumber);
    properties.secondaryPhoneNumber?.setValue(organization.secondaryPhoneNumber);
    properties.address?.setValue(organization.addressline2);
    properties.addressTwo?.setValue(organization.addressline1);
    properties.latitude?.setValue(organization.xcoordinate);
    properties.longitude?.setValue(organization.ycoordinate);
    run();
  }

  const filters: [Filter, string, Attribute][] = [['All', allOption, allServiceURL], ['Pet', petOption, petServiceURL], ['Clinics', clinicOption, clinicsServiceURL]];
  const nameOf = (organization: Organization) => (isEnglish ? organization.englishName : organization.arabicName);
  return (
    <View style={styles.container}>
      <CityMap
        region={city}
        mapType={mapType}
        places={organizations.map(each => ({ key: each.id, title: nameOf(each), latitude: Number(each.xcoordinate), longitude: Number(each.ycoordinate) }))}
        showsPosition
        placeTapped={key => choose(organizations.find(each => each.id === key))}
        style={styles.map}
      />
      <View role="radiogroup" style={[styles.filterBar, !isEnglish && { flexDirection: 'row-reverse' }]}>
        {filters.map(([each, caption, source]) => (
          <Pressable
            key={each}
            role="radio"
            aria-checked={filter === each}
            style={[styles.filterButton, filter === each && styles.selectedButton]}
            onPress={() => take(each, source)}
          >
            <Text style={styles.filterCaption}>{` ${caption} `}</Text>
          </Pressable>
        ))}
      </View>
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
