/*
 * Gathers health advice, related city services and links to health authorities on one page. The
 * advice is fixed, while the services are picked out of the given root by three search functions,
 * one for each topic. Each result goes to Found together with the function that opens a service of
 * that topic. Links appear only when their address is set.
 */
import { part, screen, useNew } from '../../kit';
import { Card, Entries, Entry, Page } from '../../layouts';
import { setting, type Pair } from '../../runtime';
import { openAddress } from '../../runtime/device/addresses';
import type { IconName } from '../../theme/icons';
import { titles } from '../catalogue/headers';
import type { Hide, QZService_Root, QZservicesList } from '../catalogue/model';
import { QZ247_DYnamic_New_Community, QZ247_DynamicFHS, QZ247_DynamiEP } from '../catalogue/opening';
import { Service } from '../catalogue/ServiceCard';
import {
  Data_Search_Categories,
  GET_CommunityServices_Details,
  GET_EnvironmentPestServices,
  Get_FoodHealthSafety,
} from '../search/results';

/**
 * The icon is also the React key of its row, so each piece of advice needs an icon that no other
 * one uses.
 */
const advice: [icon: IconName, title: Pair, line: Pair][] = [
  [
    'arrow-left-right',
    ['Keep your distance', 'حافظ على المسافة'],
    ['Two metres from others, also outdoors.', 'متران بينك وبين الآخرين، حتى في الهواء الطلق.'],
  ],
  ['users', ['Avoid crowded places', 'تجنب الأماكن المزدحمة'], ['Come early or late, when few are about.', 'اختر الأوقات الأقل ازدحامًا.']],
  ['hand', ['Clean your hands', 'نظف يديك'], ['Wash them for twenty seconds.', 'اغسلهما لمدة عشرين ثانية.']],
  ['shield-check', ['Wear a mask', 'ارتد الكمامة'], ['Where you can’t keep your distance.', 'حيث لا يمكن الحفاظ على المسافة.']],
];
/**
 * The page draws the row for this link only if the same setting is filled, so a tap there has an
 * address to open. Other callers have to check that themselves.
 */
export const CovidLink1 = () => openAddress(setting('Main.HEALTH_AUTHORITY_URL'));
export const CovidLink2 = () => openAddress(setting('Main.WORLD_HEALTH_URL'));

export default screen(function CovidPage(root: QZService_Root) {
  // One object serves all three topics: Found hands it on to the opening function along with the
  // chosen service.
  const page = useNew(Data_Search_Categories);
  // The three lists are worked out anew at each drawing and used at once, so the search functions
  // must return arrays, not promises.
  return (
    <Page title={['Covid-19', 'كوفيد -19']}>
      <Card title={['Protect yourself and others', 'احم نفسك والآخرين']}>
        <Entries>
          {advice.map(([icon, title, line]) => (
            <Entry key={icon} icon={icon} title={title} line={line} />
          ))}
        </Entries>
      </Card>
      <Found title={titles.safety} services={Get_FoodHealthSafety(root)} page={page} open={QZ247_DynamicFHS} />
      <Found title={titles.environment} services={GET_EnvironmentPestServices(root)} page={page} open={QZ247_DynamiEP} />
      <Found title={titles.community} services={GET_CommunityServices_Details(root)} page={page} open={QZ247_DYnamic_New_Community} />
      <Card title={['Read more', 'اقرأ المزيد']}>
        <Entries>
          {setting('Main.HEALTH_AUTHORITY_URL') && (
            <Entry icon="hospital" title={['City Health Authority', 'هيئة الصحة في المدينة']} run={CovidLink1} />
          )}
          {setting('Main.WORLD_HEALTH_URL') && (
            <Entry icon="globe" title={['World Health Organization', 'منظمة الصحة العالمية']} run={CovidLink2} />
          )}
        </Entries>
      </Card>
    </Page>
  );
});

/**
 * What a topic needs to draw its card and to open a service from it.
 */
interface FoundProps {
  title: Pair;
  /**
   * An empty list removes the whole card, heading included. Unique_Number is the React key, so a
   * service may stand in a list only once.
   */
  services: QZservicesList[];
  page: Hide;
  open(service: QZservicesList, page: Hide): unknown;
}
/** Services that the search has found for this; no heading stands above nothing. */
const Found = part(({ title, services, page, open }: FoundProps) =>
  services.length ? (
    <Card title={title}>
      {services.map(service => (
        <Service key={service.Unique_Number} of={service} run={() => open(service, page)} />
      ))}
    </Card>
  ) : null,
);
