/*
 * Starts the whole app with six more screens in it, so that single widgets can be driven from a
 * browser page. Their changing inputs come from one shared object, which is also put on `window`:
 * a walk sets a field there, opens a screen, and the bound widget reads the value. What widgets
 * write back, and how often their actions ran, comes out as plain text through `Outputs`. The
 * screens have to be in the app's own table before the root component is registered at the end.
 */
import { registerRootComponent } from 'expo';
import { Container, part, screen, Text } from '../../src/kit';
import { HeaderLayout } from '../../src/layouts/HeaderLayout';
import { create, domain, flag, language, open, say, secret, setting, text } from '../../src/runtime';
import { App } from '../../src/start/App';
import { screens } from '../../src/start/screens';
import { AskNuvel } from '../../src/widgets/AskNuvel';
import { AudioFromUrl } from '../../src/widgets/AudioFromUrl';
import { BarCodeGenerator } from '../../src/widgets/BarCodeGenerator';
import { CustomPieChart } from '../../src/widgets/CustomPieChart';
import { HappinessMeterPluggableWidget } from '../../src/widgets/HappinessMeterPluggableWidget';
import { QzCustomModelForceUpdate } from '../../src/widgets/QzCustomModelForceUpdate';
import { QzTimerWidget } from '../../src/widgets/QzTimerWidget';
import { VoiceToText } from '../../src/widgets/VoiceToText';
import { act, bind } from '../../src/widgets/widget';

// The app, and in it the widgets for voice, sound, votes and time on screens of their own; a walk opens one with show('Voice').

class Given extends domain('Bench.Given') {
  Spoken = text;
  Dictated = text;
  Runs = 0;
  Sound = text;
  Chart = text;
  Duration = text;
  /**
   * Written as text although it is a number, like the other values that a walk hands to the timer.
   */
  Alert = '3000';
  Code = text;
  Caption = text;
  MustUpdate = flag;
  Address = text;
  Key = secret(text);
}
/**
 * The one instance behind all six screens. `Runs` therefore counts on from screen to screen: after
 * two runs on Voice, the first one on Timer shows `runs 3`.
 */
const given = create(Given);
/**
 * `void` drops the new count, so the action gives nothing back to the widget that runs it.
 */
const counted = act(() => void (given.Runs += 1));
/**
 * Only the presence of the parameter counts: `?trace` and `?trace=0` both switch it on. It is read
 * once, while the page loads.
 */
const isTraced = new URL(location.href).searchParams.has('trace');

/**
 * The word before each value keeps the three lines apart, and keeps a line findable while its
 * value is still empty.
 */
const Outputs = part(() => (
  <Container>
    <Text text={`runs ${given.Runs}`} />
    <Text text={`spoken ${given.Spoken}`} />
    <Text text={`dictated ${given.Dictated}`} />
  </Container>
));

/**
 * A function and not a constant, so that `say` chooses between the two languages at each drawing
 * of Voice instead of once at loading. The locale is chosen by the same pair: US beside the
 * English texts, AE beside the Arabic ones.
 */
const spokenTexts = () => ({
  speechLocale: say(['US', 'AE']),
  speechError: say(['Sorry, I did not get that', 'عذراً، لم أفهم ذلك']),
  appPermission: say(['Please allow the microphone', 'يرجى السماح باستخدام الميكروفون']),
  recongizeError: say(['Voice is not available now', 'الصوت غير متاح حالياً']),
  debugMode: isTraced,
});
const Voice = screen(() => (
  <HeaderLayout title={['Voice', 'الصوت']}>
    <AskNuvel speechText={bind(given, 'Spoken')} onClick={counted} imageURL={{ value: 'animation_with_mic_2' }} imageAccessible="Ask" {...spokenTexts()} style={[{ voiceImageSection: { width: 60 } }]} />
    <VoiceToText
      speechText={bind(given, 'Dictated')}
      onClick={counted}
      imageURL={{ value: 'mic' }}
      gifURL={{ value: 'animation_with_mic_2' }}
      imageAccessible="Dictate"
      recordingOngoingText={say(['Listening...', 'جارٍ الاستماع...'])}
      recordingInfo={say(['Press and hold to speak', 'اضغط مع الاستمرار للتحدث'])}
      containerWidth={72}
      containerHeight={72}
      {...spokenTexts()}
    />
    <Outputs />
  </HeaderLayout>
));

/**
 * Both players read the same field, so one address tests the player with icons and the looping one
 * with words.
 */
const Sound = screen(() => (
  <HeaderLayout title={['Sound', 'الصوت']}>
    <AudioFromUrl audioUrl={bind(given, 'Sound')} playIcon={{ value: 'play' }} playIconSize={32} stopIcon={{ value: 'square' }} stopIconSize={32} errorMessage="حاول مره ثانية" debugMode={isTraced} />
    <AudioFromUrl audioUrl={bind(given, 'Sound')} audioLooping playText="Play" stopText="Stop" errorMessage="Try again" />
  </HeaderLayout>
));

/**
 * The same code is drawn in two formats, because they accept different values: EAN-13 takes digits
 * only, so `AB-12` can be a CODE128 but has to end in the error text of the other.
 */
const Drawn = screen(() => (
  <HeaderLayout title={['Chart', 'الرسم']}>
    <CustomPieChart inputJson={bind(given, 'Chart')} />
    <BarCodeGenerator value={bind(given, 'Code')} text={bind(given, 'Caption')} format="CODE128" width={2} height={80} onError="Wrong code" />
    <BarCodeGenerator value={bind(given, 'Code')} text={bind(given, 'Caption')} format="EAN13" width={2} height={80} onError="Wrong code" />
  </HeaderLayout>
));

const Timer = screen(() => (
  <HeaderLayout title={['Timer', 'المؤقت']}>
    <QzTimerWidget totalDuration={bind(given, 'Duration')} redAlert={bind(given, 'Alert')} timerCompleted={counted} />
    <Outputs />
  </HeaderLayout>
));

const Update = screen(() => (
  <HeaderLayout title={['Update', 'التحديث']}>
    <QzCustomModelForceUpdate
      forceupdate={bind(given, 'MustUpdate')}
      infoMessage={say(['A new version of the app is ready. Please update to go on.', 'يتوفر إصدار جديد من التطبيق. يرجى التحديث للمتابعة.'])}
      buttonTitle={say(['Update', 'تحديث'])}
      onClick={counted}
    />
    <Outputs />
  </HeaderLayout>
));

const Vote = screen(() => (
  <HeaderLayout title={['Happiness Meter', 'مؤشر السعادة']}>
    <HappinessMeterPluggableWidget
      happinessMeterUrl={bind(given, 'Address')}
      secretKey={bind(given, 'Key')}
      serviceProvider="QZ"
      clientID="qzbeatuser"
      applicationID="QZAPP"
      applicationURL="https://store.example/apps/details?id=city.services.app"
      applicationURLIOS="https://apps.example/app/id1"
      appLanguage={say(['en', 'ar'])}
      themeColor="E04912"
      errorMessage="Try again, Later"
      debugMode={isTraced}
    />
  </HeaderLayout>
));

const bench = { Voice, Sound, Drawn, Timer, Update, Vote };
// Each screen is wrapped as an async function that gives `{ default: screen }`, the shape of a
// dynamic `import()`. So `Voice` becomes `Voice: async () => ({ default: Voice })`. The imported
// table itself is changed, and an entry of the same name would be replaced.
Object.assign(screens, Object.fromEntries(Object.entries(bench).map(([name, made]) => [name, async () => ({ default: made })])));
// Code that a walk evaluates in the page reaches globals but not this module's imports. `given` is
// the same instance that the widgets are bound to, so setting a field there reaches them.
Object.assign(window, { show: open, given, setting, language });
registerRootComponent(App);
