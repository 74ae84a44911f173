/*
 * Draws the home screen in two steps: the top, the quick links and the services come at once,
 * while start-up, consent and the version check wait until the first drawing is done. One Language
 * object ties the view switch to the sections, as the switch writes its isCard and the sections
 * read it. The start-up part asks for a synchronisation status and, once it has one, registers the
 * deep links and shows the progress. Features behind the links, the voice search and the sign-out
 * are imported when they are used.
 */
import { useState } from 'react';
import { AppLock } from '../features/accounts/lock/AppLock';
import { ACT_GetCurrentPortalUser, ACT_ShowUserDetails, nameOf } from '../common/user';
import { DSS_CreateLanguageContext } from '../common/language';
import type { AppSyncStatus, Language, PortalUser } from '../common/model';
import { NF_CreateCustomSync } from '../common/synchronisation';
import { NF_CheckVersion, ShowUpdate_2 } from '../common/version';
import {
  Container,
  Icon,
  Image,
  part,
  ProgressBar,
  Row,
  screen,
  Tap,
  Text,
  useDrawn,
  useNew,
  useOnOpen,
  useOnReturn,
  useSource,
} from '../kit/home';
import { DS_CreateSerachContexForQZApp, Show_search_Page } from '../features/search/entry';
import { LanguageSwitch } from '../layouts/LanguageSwitch';
import { LandingLayout } from '../layouts/LandingLayout';
import { say, type Pair } from '../runtime';
import { crimson, look, quiet } from '../theme';
import type { PictureName } from '../theme/pictures';
import { AskNuvel } from '../widgets/AskNuvel';
import { QzCustomModelForceUpdate } from '../widgets/QzCustomModelForceUpdate';
import { toAction, bind } from '../widgets/widget';
import { ACT_SwitchtoCardView, ACT_SwitchtoListView } from './cards';
import Consent from './Consent';
import { Sections } from './Sections';
import { RegisterDeepLink, signInGuest } from './startUp';

/** What a tap leads to is loaded by the tap, or while the person looks round. */
const search = () => import('../features/search/search');

export default screen(function Landing() {
  // Shared by ViewSwitch and Sections below. Giving each its own object would leave the cards
  // unmoved when the switch is tapped.
  const language = useNew(DSS_CreateLanguageContext);
  // Until this turns true, StartUp and Update are not mounted, so neither the synchronisation nor
  // the version check competes with the first drawing.
  const isDrawn = useDrawn();
  const user = useSource(ACT_ShowUserDetails);
  // Somebody known to be signed in gets AppLock with the very first drawing, everybody else after
  // it. The strict comparison matters when there is no user yet: undefined === false is false, so
  // the lock then waits for isDrawn.
  const mayBeLocked = ACT_GetCurrentPortalUser()?.IsAnonymous === false;
  return (
    <LandingLayout>
      {(isDrawn || mayBeLocked) && <AppLock />}
      {isDrawn && <StartUp />}
      {isDrawn && <Consent of={undefined} />}
      {isDrawn && <Update />}
      <Top user={user} />
      <QuickLinks />
      <Container look="homeSections">
        <ViewSwitch of={language} />
        <Sections of={language} />
      </Container>
      {user && <SignOut />}
    </LandingLayout>
  );
});

/**
 * Synchronisation is mounted once there is a status, and its mounting is what sets off
 * RegisterDeepLink. Without a status that call is not made from here.
 */
const StartUp = part(() => {
  const status = useSource(NF_CreateCustomSync);
  useOnReturn(signInGuest);
  return status && <Synchronisation of={status} />;
});
/** Starts up when home opens, and shows how far the synchronisation has come. */
const Synchronisation = screen(function Synchronisation(status: AppSyncStatus) {
  const [isOver, end] = useState(false);
  // With finally, the bar goes away when the registration fails as well as when it succeeds.
  useOnOpen(() => RegisterDeepLink(status).finally(() => end(true)));
  const { MinimumValue, CurrentValue, MaximumValue } = status;
  // Either signal hides the bar: the end of the registration or a full count. With a maximum of
  // 100, a value of 99 still shows it and 100 doesn't; equal zeros hide it too. Hiding it doesn't
  // stop a registration that is still running.
  if (isOver || CurrentValue >= MaximumValue) return null;
  return <ProgressBar look="homeProgress" from={MinimumValue} to={MaximumValue} value={CurrentValue} label={['Updating', 'جار التحديث']} />;
});

const Update = part(() => {
  const update = useSource(NF_CheckVersion);
  // When the person comes back to the app, the version is asked for again and the two fields are
  // copied into the object already held. The widget's binding and ShowUpdate_2 both refer to that
  // object, so it is changed in place, not replaced. If the new check gives nothing or throws, the
  // earlier values stay.
  useOnReturn(async () => {
    const newest = await NF_CheckVersion();
    if (update && newest) Object.assign(update, { forceupdate: newest.forceupdate, storeUrl: newest.storeUrl });
  });
  return (
    update && (
      <QzCustomModelForceUpdate
        forceupdate={bind(update, 'forceupdate')}
        infoMessage={say(['Please update the app. This version is no longer supported.', 'يرجى تحديث التطبيق. هذا الإصدار لم يعد مدعومًا.'])}
        buttonTitle={say(['Update now', 'حدّث الآن'])}
        onClick={toAction(() => ShowUpdate_2(update))}
      />
    )
  );
});

/**
 * Works without a user: the name line then shows the greeting.
 */
const Top = part(({ user }: { user?: PortalUser }) => (
  <Container look="homeTop" role="banner">
    <Row>
      <Image name="QZLogo_2" look="homeLogo" />
      <Container look="homeName">
        <Text role="heading" level={1} look="homeCity" text={['City Services', 'خدمات المدينة']} />
        <Text look="homeUser" text={user ? nameOf(user) : ['Welcome', 'أهلًا بك']} />
      </Container>
      <LanguageSwitch look="languageAtEdge" />
    </Row>
    <Row look="homeSearchLine">
      <Tap look="homeSearch" run={Show_search_Page}>
        <Row look="homeSearchInside">
          <Icon name="search" size={20} color={crimson} />
          <Text look="homeSearch" text={['What do you need today?', 'ما الذي تحتاجه اليوم؟']} />
        </Row>
      </Tap>
      <VoiceSearchButton />
    </Row>
  </Container>
));

/** At the very end of the page, where no finger lands by chance. */
const SignOut = part(() => (
  <Tap look="homeSignOut" run={async () => (await import('../features/accounts/signin/signOut')).ACT_SignoutGluu()}>
    <Row look="homeSearchInside">
      <Icon name="log-out" size={20} directional color={crimson} />
      <Text look="homeSignOut" text={['Sign out', 'تسجيل الخروج']} />
    </Row>
  </Tap>
));

/**
 * Until the first drawing is done, an empty container with the same look holds the microphone's
 * place, so the search line doesn't jump. VoiceSearch is a part of its own because its useNew may
 * not be called conditionally within this one.
 */
const VoiceSearchButton = part(() => (useDrawn() ? <VoiceSearch /> : <Container look="homeVoice" />));
const VoiceSearch = part(() => {
  // The widget is bound to the keyword of this object, and the same object then goes to
  // search_global_QZ_Mike, so both work on one text.
  const words = useNew(DS_CreateSerachContexForQZApp);
  return (
    <AskNuvel
      speechText={bind(words, 'keyword')}
      onClick={toAction(async () => (await search()).search_global_QZ_Mike(words))}
      speechLocale={say(['US', 'AE'])}
      imageURL={{ value: 'mic' }}
      imageAccessible={say(['Hold and speak to search', 'اضغط مطولًا وتحدث للبحث'])}
      recordingOngoingText={say(['Listening...', 'جارٍ الاستماع...'])}
      recordingInfo={say(['Press and hold to speak', 'اضغط مع الاستمرار للتحدث'])}
      speechError={say(['We could not hear you. Please try again.', 'لم نتمكن من سماعك. يرجى المحاولة مرة أخرى.'])}
      appPermission={say(['Please allow the microphone to search by voice.', 'يرجى السماح باستخدام الميكروفون للبحث الصوتي.'])}
      recongizeError={say(['Voice search is not available on this device.', 'البحث الصوتي غير متوفر على هذا الجهاز.'])}
      style={[look('homeVoice'), { textStyle: { [say(['right', 'left'])]: 0 } }]}
    />
  );
});

interface Link {
  text: Pair;
  /**
   * Serves as the React key in QuickLinks too, so no two links may share a picture.
   */
  picture: PictureName;
  run: () => unknown;
}
const links: Link[] = [
  { text: ['Parks', 'الحدائق'], picture: 'Park', run: async () => (await import('../features/parks/parks')).showParks() },
  {
    text: ['City platform', 'المنصة التفاعلية'],
    picture: 'O4_icon',
    // This list is built once for the module, outside Landing, and can't reach the Language held
    // there; it asks for one at the tap.
    run: async () => (await import('../features/help/platform')).UIP(DSS_CreateLanguageContext()),
  },
  { text: ['Covid-19', 'كوفيد-19'], picture: 'covid_icon', run: async () => (await search()).ACT_Search_Covid_Service() },
  {
    text: ['Contact us', 'اتصل بنا'],
    picture: 'Contact_us',
    run: async () => (await import('../features/help/contact')).IVK_NewContactUS(),
  },
];
const QuickLinks = part(() => (
  <Row look="homeLinks">
    {links.map(({ text, picture, run }) => (
      <Tap key={picture} look="homeLink" run={run}>
        <Image name={picture} look="homeLinkPicture" />
        <Text grows={1.3} look="homeLink" text={text} />
      </Tap>
    ))}
  </Row>
));

/**
 * Both buttons derive their look, pressed state and colour from the one flag isCard, so exactly
 * one of them is marked. With isCard true, the first gets 'homeView homeViewChosen' and the second
 * plain 'homeView'.
 */
const ViewSwitch = screen(function ViewSwitch(language: Language) {
  const chosen = (is: boolean) => (is ? 'homeView homeViewChosen' : 'homeView');
  return (
    <Row look="homeServices">
      <Container look="homeServicesTitle">
        <Text role="heading" look="homeServicesTitle" text={['Services', 'الخدمات']} />
      </Container>
      <Row look="homeViews">
        <Tap
          look={chosen(language.isCard)}
          pressed={language.isCard}
          label={['Show as cards', 'عرض على شكل بطاقات']}
          run={() => ACT_SwitchtoCardView(language)}
        >
          <Icon name="layout-grid" size={20} color={language.isCard ? crimson : quiet} />
        </Tap>
        <Tap
          look={chosen(!language.isCard)}
          pressed={!language.isCard}
          label={['Show as a list', 'عرض على شكل قائمة']}
          run={() => ACT_SwitchtoListView(language)}
        >
          <Icon name="list" size={20} color={language.isCard ? quiet : crimson} />
        </Tap>
      </Row>
    </Row>
  );
});
