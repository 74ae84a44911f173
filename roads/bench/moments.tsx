/*
 * Shows the widgets for voice, sound, charts, bar codes, countdown, forced update and voting, one
 * subject to a screen. Inputs are bound to `given`, and several of them have no sample value
 * there, so a walk sets the field it wants to see. Completed actions end in `counted` where one is
 * wired.
 */
import { Container, screen } from '../../src/kit';
import { HeaderLayout } from '../../src/layouts/HeaderLayout';
import { say } from '../../src/runtime';
import { AskNuvel } from '../../src/widgets/AskNuvel';
import { AudioFromUrl } from '../../src/widgets/AudioFromUrl';
import { BarCodeGenerator } from '../../src/widgets/BarCodeGenerator';
import { CustomPieChart } from '../../src/widgets/CustomPieChart';
import { HappinessMeterPluggableWidget } from '../../src/widgets/HappinessMeterPluggableWidget';
import { QzCustomModelForceUpdate } from '../../src/widgets/QzCustomModelForceUpdate';
import { QzTimerWidget } from '../../src/widgets/QzTimerWidget';
import { VoiceToText } from '../../src/widgets/VoiceToText';
import { bind } from '../../src/widgets/widget';
import { counted, given } from './given';

/**
 * Both voice widgets take this set, so they share the field Spoken and the later result replaces
 * the earlier. The locales are region codes, US and AE, unlike the en and ar that Vote passes. The
 * spelling of `recongizeError` is the property's name and has to stay as the widgets know it.
 */
const spoken = () => ({
  speechText: bind(given, 'Spoken'),
  onClick: counted,
  speechLocale: say(['US', 'AE']),
  speechError: say(['Sorry, I did not get that', 'عذرًا، لم أفهم ذلك']),
  appPermission: say(['Please allow the microphone', 'يرجى السماح باستخدام الميكروفون']),
  recongizeError: say(['Voice is not available now', 'الصوت غير متاح حاليًا']),
});
export const Voice = screen(() => (
  <HeaderLayout title={['Voice', 'الصوت']}>
    <AskNuvel
      imageURL={{ value: 'animation_with_mic_2' }}
      imageAccessible={say(['Ask', 'اسأل'])}
      {...spoken()}
      style={[{ voiceImageSection: { width: 72 } }]}
    />
    <VoiceToText
      imageURL={{ value: 'Microphone' }}
      gifURL={{ value: 'Listening' }}
      imageAccessible={say(['Dictate', 'إملاء'])}
      recordingOngoingText={say(['Listening...', 'جارٍ الاستماع...'])}
      recordingInfo={say(['Press and hold to speak', 'اضغط مع الاستمرار للتحدث'])}
      containerWidth={120}
      containerHeight={72}
      {...spoken()}
    />
  </HeaderLayout>
));

export const Sound = screen(() => (
  <HeaderLayout title={['Word', 'كلمة']}>
    <AudioFromUrl
      audioUrl={bind(given, 'Sound')}
      playIcon={{ value: 'Audio_Play' }}
      playIconSize={32}
      stopIcon={{ value: 'Audio_Pause' }}
      stopIconSize={32}
      errorMessage={say(['Try again', 'حاول مره ثانية'])}
    />
  </HeaderLayout>
));

/**
 * The chart is drawn from JSON held as text in `given.Chart`. The bar code uses Code twice, for
 * the bars and for the text with them, so the two cannot differ; Scanner in files.tsx is bound to
 * the same field.
 */
export const Drawn = screen(() => (
  <HeaderLayout title={['Requests', 'الطلبات']}>
    <Container look="innerCard">
      <CustomPieChart inputJson={bind(given, 'Chart')} />
    </Container>
    <BarCodeGenerator
      value={bind(given, 'Code')}
      text={bind(given, 'Code')}
      format="CODE128"
      width={2}
      height={80}
      onError={say(['Barcode Invalid', 'الباركود غير صالح'])}
    />
  </HeaderLayout>
));

/**
 * Alert starts at '3000' but Duration has no sample value, so set it before opening the screen.
 * The end of the countdown is wired to `counted` and so shows up as a rise in `given.Runs`.
 */
export const Timer = screen(() => (
  <HeaderLayout title={['Reserved plot', 'أرض محجوزة']}>
    <QzTimerWidget totalDuration={bind(given, 'Duration')} redAlert={bind(given, 'Alert')} timerCompleted={counted} />
  </HeaderLayout>
));

/**
 * `given.MustUpdate` decides whether the update is demanded; the title of an ordinary home page
 * stands around the widget.
 */
export const Update = screen(() => (
  <HeaderLayout title={['Home', 'الرئيسية']}>
    <QzCustomModelForceUpdate
      forceupdate={bind(given, 'MustUpdate')}
      infoMessage={say([
        'A new version of the app is ready. Please update to go on.',
        'يتوفر إصدار جديد من التطبيق. يرجى التحديث للمتابعة.',
      ])}
      buttonTitle={say(['Update', 'تحديث'])}
      onClick={counted}
    />
  </HeaderLayout>
));

/**
 * Address and Key are shared with other screens: images and uploads use the first, maps the
 * second. Set both for this screen before opening it. `themeColor` is written without the leading
 * #, unlike the stroke colours in maps.tsx.
 */
export const Vote = screen(() => (
  <HeaderLayout scroll="none" title={['Happiness Meter', 'مؤشر السعادة']}>
    <HappinessMeterPluggableWidget
      happinessMeterUrl={bind(given, 'Address')}
      secretKey={bind(given, 'Key')}
      serviceProvider="QZ"
      clientID="qzbeatuser"
      applicationID="QZAPP"
      applicationURL="/store/android"
      applicationURLIOS="/store/ios"
      appLanguage={say(['en', 'ar'])}
      themeColor="E04912"
      errorMessage={say(['Try again, Later', 'حاول مرة أخرى لاحقًا'])}
    />
  </HeaderLayout>
));
