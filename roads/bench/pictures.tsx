/*
 * Starts the real app with extra screens for trying the picture, document, scanner and voice
 * widgets by hand or from a script. The page's query string sets up one shared `picked` record;
 * the widgets are bound to its fields, and `Outputs` prints those fields under them, so a result
 * can be read from the page as text. Since the record is made once for the page, values carry over
 * from one screen to the next until a reload. The screens must be put into `screens` before the
 * app is registered on the last line.
 */
import { registerRootComponent } from 'expo';
import { Container, part, screen, Text } from '../../src/kit';
import { HeaderLayout } from '../../src/layouts/HeaderLayout';
import { create, domain, open, say, secret, text } from '../../src/runtime';
import { App } from '../../src/start/App';
import { screens } from '../../src/start/screens';
import { look } from '../../src/theme';
import { ImageFromURL } from '../../src/widgets/ImageFromURL';
import { QZUploadImageWidget } from '../../src/widgets/QZUploadImageWidget';
import { QzConvertDocumentToString } from '../../src/widgets/QzConvertDocumentToString';
import { QzConvertStringToDocument } from '../../src/widgets/QzConvertStringToDocument';
import { QzQrCodeScanner } from '../../src/widgets/QzQrCodeScanner';
import { VoiceSearch } from '../../src/widgets/VoiceSearch';
import { act, bind } from '../../src/widgets/widget';

// The app, and in it each widget around pictures on a screen of its own; a walk opens one with show('Scanner').

class Picked extends domain('Bench.Picked') {
  /**
   * The fields are shared between screens: `Content` is bound by the upload and document widgets,
   * and `Address` serves as upload address, picture path and voice search value.
   */
  Code = text;
  Runs = 0;
  Content = secret(text);
  Type = text;
  Name = text;
  Stored = text;
  Description = text;
  Address = text;
  Token = secret(text);
}
const { searchParams } = new URL(location.href);
/**
 * `get` gives null for a missing parameter, so `??` turns that into empty text; opening the page
 * without `upload` or `token` still works.
 */
const picked = create(Picked, { Address: searchParams.get('upload') ?? '', Token: searchParams.get('token') ?? '' });
/**
 * Raises the count before the wait, so `runs` shows that a handler has started and not that it has
 * ended. The 300 ms keep the action pending long enough to see how a widget behaves meanwhile.
 */
const counted = act(async () => {
  picked.Runs += 1;
  await new Promise(passed => setTimeout(passed, 300));
});
/**
 * Only the presence of the parameter counts: `?trace=0` turns tracing on just as `?trace` does.
 */
const isTraced = searchParams.has('trace');

/**
 * Prints the length of `Content` instead of the content, as a base64 file would flood the page.
 * Empty text shows as 0 letters, while null or undefined shows as `none`.
 */
const Outputs = part(() => (
  <Container>
    <Text text={`runs ${picked.Runs}`} />
    <Text text={`code ${picked.Code}`} />
    <Text text={`type ${picked.Type}, name ${picked.Name}, stored ${picked.Stored}, letters ${picked.Content?.length ?? 'none'}`} />
    <Text text={`description ${picked.Description}`} />
  </Container>
));

const Scanner = screen(() => (
  <HeaderLayout title={['Scan', 'مسح']}>
    <QzQrCodeScanner
      qrValue={bind(picked, 'Code')}
      onClick={counted}
      onError={say(['Barcode Invalid', 'الباركود غير صالح'])}
      onCameraError={say(['The app has no permission to use the camera.', 'ليس لدى التطبيق إذن لاستخدام الكاميرا.'])}
      browseFromGallery={searchParams.has('gallery')}
      imageURL={{ value: 'images' }}
      iconSize={48}
      debugMode={isTraced}
    />
    <Outputs />
  </HeaderLayout>
));

/**
 * Makes a separate screen for each call. `more` is spread last, so its props win over the defaults
 * above it; moved higher up, `serviceFlag: true` would be overwritten by false. `originalFileName`
 * and `imageFileName` share the field `Name`, so it shows whichever was written last.
 */
const upload = (more: Partial<Parameters<typeof QZUploadImageWidget>[0]>) =>
  screen(() => (
    <HeaderLayout title={['Picture', 'صورة']}>
      <QZUploadImageWidget
        serviceFlag={false}
        uploadText={say(['Select Image', 'اختر الصورة'])}
        previewImageWidth={100}
        previewImageHeight={100}
        maxFileSize={7000}
        onClick={counted}
        serviceURL={bind(picked, 'Address')}
        serviceToken={bind(picked, 'Token')}
        serviceMethod="POST"
        originalFileName={bind(picked, 'Name')}
        physicalFileName={bind(picked, 'Stored')}
        baseSixtyFour={bind(picked, 'Content')}
        imageType={bind(picked, 'Type')}
        imageFileName={bind(picked, 'Name')}
        fileMetaDataOutput={bind(picked, 'Description')}
        successMessage={say(['File Uploaded Successfully', 'تم رفع الملف بنجاح'])}
        reuploadedMessage={say(['Re-Uploaded Successfully', 'تمت إعادة التحميل بنجاح'])}
        maxSizeMessage={say(['Please select file less than 7mb', 'الرجاء تحديد ملف أقل من 7 ميغا بايت'])}
        serviceError={say(['Service not reachable, try again later', 'لا يمكن الوصول للخدمة حالياً ، حاول مرة أخرى في وقت لاحق'])}
        serviceEmptyRecord={say(['No record found', 'لا يوجد سجلات'])}
        userCancellation={say(['Image not uploaded', 'لم يتم تحميل الصورة'])}
        debugMode={isTraced}
        style={[look('selectImageButton')]}
        {...more}
      />
      <Outputs />
    </HeaderLayout>
  ));

/**
 * The two widgets meet in `Content`: the first is bound to it as output, and the second is mounted
 * only once it holds something. `outputType` and `dataType` must name the same encoding.
 */
const Documents = screen(() => (
  <HeaderLayout title={['Document', 'مستند']}>
    <QzConvertDocumentToString
      browseButtonTitle={say(['Select Document', 'اختر المستند'])}
      outputType="base64"
      baseSixtyFour={bind(picked, 'Content')}
      sizeLimit={7}
      sizeError={say(['Please select file less than 7mb', 'الرجاء تحديد ملف أقل من 7 ميغا بايت'])}
      formatError={say(['Please select pdf', 'الرجاء تحديد ملف pdf'])}
      onFileConvertComplete={counted}
      style={[look('selectFileButton')]}
    />
    <Outputs />
    {picked.Content && <QzConvertStringToDocument pdfData={bind(picked, 'Content')} dataType="base64" containerWidth={300} containerHeight={300} />}
  </HeaderLayout>
));

/**
 * The second picture is given no `imagePath` on purpose of comparison with the first, which takes
 * its path from `Address`.
 */
const Addresses = screen(() => (
  <HeaderLayout title={['Pictures', 'صور']}>
    <ImageFromURL imagePath={bind(picked, 'Address')} imageSizeType="number" imageWidth={150} imageHeight={100} imageBorderSize={5} imageAccessible="Garden" onClick={counted} serviceEmptyRecord="No record found" />
    <ImageFromURL imageSizeType="number" imageWidth={150} imageHeight={100} serviceEmptyRecord="No record found" />
    <VoiceSearch valueAttribute={bind(picked, 'Address')} Pixel imageWidth={100} imageHeight={100} />
    <Outputs />
  </HeaderLayout>
));

/**
 * The keys become the screen names that `show` takes, so renaming one changes what a script must
 * call.
 */
const bench = {
  Scanner,
  Upload: upload({ serviceFlag: true }),
  AsText: upload({ outputType: 'base64', uploadText: '', icon: { value: 'camera' }, iconSize: 32 }),
  Described: upload({ outputType: 'fileMetadata' }),
  Documents,
  Addresses,
};
// Wraps each screen in an async function resolving to `{ default: ... }`, the shape a dynamic
// `import()` gives. A key that `screens` already holds is replaced.
Object.assign(screens, Object.fromEntries(Object.entries(bench).map(([name, made]) => [name, async () => ({ default: made })])));
Object.assign(window, { show: open });
registerRootComponent(App);
