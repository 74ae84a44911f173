import { ACT_ShowUserDetails, nameOf } from '../common/user';
import { DSS_CreateLanguageContext } from '../common/language';
import type { AppSyncStatus, Language } from '../common/model';
import { NF_CreateCustomSync } from '../common/synchronisation';
import { IVK_NewContactUS, UIP } from '../help/contact';
import { Container, Icon, Image, part, Row, screen, Tap, Text, useOpening, useSource } from '../kit';
import { LanguageSwitch } from '../layouts/HeaderLayout';
import { LandingLayout } from '../layouts/LandingLayout';
import { ACT_ShowAllParks, ACT_ShowAllParks_AR } from '../parks/parks';
import { say, type Pair } from '../runtime';
import { ACT_Search_Covid_Service, Show_search_Page } from '../search/search';
import type { PictureName } from '../theme/pictures';
import { ACT_SwitchtoCardView, ACT_SwitchtoListView } from './cards';
import Consent from './Consent';
import { Sections } from './Sections';
import { RegisterDeepLink } from './startUp';

export default screen(function Landing() {
  const language = useSource(DSS_CreateLanguageContext);
  const status = useSource(NF_CreateCustomSync);
  return (
    <LandingLayout>
      {status && <StartUp of={status} />}
      <Consent of={undefined} />
      <Top />
      <QuickLinks />
      {language && (
        <Container look="homeSections">
          <ViewSwitch of={language} />
          <Sections of={language} />
        </Container>
      )}
    </LandingLayout>
  );
});

/** Starts up when home opens, and shows how far the synchronisation has come. */
const StartUp = screen(function StartUp(status: AppSyncStatus) {
  useOpening(() => RegisterDeepLink(status));
  const { MinimumValue, CurrentValue, MaximumValue } = status;
  if (CurrentValue >= MaximumValue) return null;
  return <ProgressBar from={MinimumValue} to={MaximumValue} value={CurrentValue} label={['Updating', 'جار التحديث']} />;
});

const Top = part(() => {
  const user = useSource(ACT_ShowUserDetails);
  return (
    <Container look="homeTop" role="banner">
      <Row>
        <Image name="QZLogo_2" look="homeLogo" />
        <Container look="homeName">
          <Text role="heading" level={1} look="homeCity" text={['City Services', 'خدمات المدينة']} />
          <Text look="homeUser" lines={1} text={user ? nameOf(user) : ['Welcome', 'أهلاً بك']} />
        </Container>
        <Tap look="topBarControl" label={['Contact us', 'اتصل بنا']} run={IVK_NewContactUS}>
          <Icon name="headset" color="#9a102a" />
        </Tap>
        <LanguageSwitch />
      </Row>
      <Row look="homeSearchLine">
        <Tap look="homeSearch" run={Show_search_Page}>
          <Row look="homeSearchInside">
            <Icon name="search" size={20} color="#b71e3d" />
            <Text look="homeSearch" text={['What do you need today?', 'ما الذي تحتاجه اليوم؟']} />
          </Row>
        </Tap>
      </Row>
    </Container>
  );
});

interface Link {
  text: Pair;
  picture: PictureName;
  run: () => unknown;
}
const links: Link[] = [
  { text: ['Parks & beaches', 'الحدائق والشواطئ'], picture: 'Park', run: () => say([ACT_ShowAllParks, ACT_ShowAllParks_AR])() },
  { text: ['City platform', 'منصة المدينة'], picture: 'O4_icon', run: UIP },
  { text: ['Covid-19', 'كوفيد-19'], picture: 'covid_icon', run: ACT_Search_Covid_Service },
];
const QuickLinks = part(() => (
  <Row look="homeLinks">
    {links.map(({ text, picture, run }) => (
      <Tap key={picture} look="homeLink" run={run}>
        <Image name={picture} look="homeLink" />
        <Text look="homeLink" text={text} />
      </Tap>
    ))}
  </Row>
));

const ViewSwitch = screen(function ViewSwitch(language: Language) {
  const chosen = (is: boolean) => (is ? 'homeView homeViewChosen' : 'homeView');
  return (
    <Row look="homeServices">
      <Container look="homeServicesTitle">
        <Text role="heading" look="homeServicesTitle" text={['Services', 'الخدمات']} />
      </Container>
      <Row look="homeViews">
        <Tap look={chosen(language.isCard)} pressed={language.isCard} label={['Show as cards', 'عرض كبطاقات']} run={() => ACT_SwitchtoCardView(language)}>
          <Icon name="layout-grid" size={20} color={language.isCard ? '#b71e3d' : '#5c5c5c'} />
        </Tap>
        <Tap look={chosen(!language.isCard)} pressed={!language.isCard} label={['Show as a list', 'عرض كقائمة']} run={() => ACT_SwitchtoListView(language)}>
          <Icon name="list" size={20} color={language.isCard ? '#5c5c5c' : '#b71e3d'} />
        </Tap>
      </Row>
    </Row>
  );
});
