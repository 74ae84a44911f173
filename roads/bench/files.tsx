/*
 * Puts the scanner, picture, document and image widgets on screens of their own for the bench. The
 * widgets get no data of their own: their attributes are bound by field name to the shared `given`
 * record, so a value set there, or written by one widget, reaches the others bound to the same
 * field. The clicks wired here go to `counted`, which raises `given.Runs`. index.tsx registers
 * each export under its own name, so renaming a constant here also changes the name that
 * bench.show takes.
 */
import { View } from 'react-native';
import { Container, part, screen, Text } from '../../src/kit';
import { Card, Page } from '../../src/layouts';
import { HeaderLayout } from '../../src/layouts/HeaderLayout';
import { say } from '../../src/runtime';
import { look } from '../../src/theme';
import { ImageFromURL } from '../../src/widgets/ImageFromURL';
import { QZUploadImageWidget } from '../../src/widgets/QZUploadImageWidget';
import { QzConvertDocumentToString } from '../../src/widgets/QzConvertDocumentToString';
import { QzConvertStringToDocument } from '../../src/widgets/QzConvertStringToDocument';
import { QzQrCodeScanner } from '../../src/widgets/QzQrCodeScanner';
import { VoiceSearch } from '../../src/widgets/VoiceSearch';
import { bind } from '../../src/widgets/widget';
import { counted, given, texts } from './given';

/**
 * The scanned value is bound to `given.Code`, the same field that Drawn in moments.tsx turns into
 * bars, so the two screens share one code.
 */
export const Scanner = screen(() => (
  <HeaderLayout scroll="none" title={['Scan the barcode', 'امسح الباركود']}>
    <QzQrCodeScanner
      qrValue={bind(given, 'Code')}
      onClick={counted}
      onError={say(['Barcode Invalid', 'الباركود غير صالح'])}
      onCameraError={say(['The app has no permission to use the camera.', 'ليس لدى التطبيق إذن لاستخدام الكاميرا.'])}
      browseFromGallery
      imageURL={{ value: 'Gallery' }}
      iconSize={48}
    />
    <Container look="QRCodeUnableContainer">
      <Text
        look="body"
        text={['If you are unable to scan the barcode, go back and type its number.', 'إذا تعذر مسح الباركود، يرجى الرجوع وكتابة رقمه.']}
      />
    </Container>
  </HeaderLayout>
));

/**
 * Holds the settings common to the three pickers below. `properties` is spread last, so whatever a
 * caller passes replaces the default, as `serviceFlag` does for the first picture; an explicit
 * undefined would replace it too. The size limit stands twice, in `maxFileSize` and in the wording
 * of `maxSizeMessage`, and both must change together. `originalFileName` and `imageFileName` share
 * the field Name, so they cannot hold different values.
 */
const Picture = part((properties: Partial<Parameters<typeof QZUploadImageWidget>[0]>) => (
  <QZUploadImageWidget
    serviceFlag={false}
    previewImageWidth={100}
    previewImageHeight={100}
    maxFileSize={7000}
    onClick={counted}
    serviceURL={bind(given, 'Address')}
    serviceToken={bind(given, 'Token')}
    serviceMethod="POST"
    originalFileName={bind(given, 'Name')}
    physicalFileName={bind(given, 'Stored')}
    baseSixtyFour={bind(given, 'Content')}
    imageType={bind(given, 'Type')}
    imageFileName={bind(given, 'Name')}
    fileMetaDataOutput={bind(given, 'Description')}
    successMessage={say(['File Uploaded Successfully', 'تم رفع الملف بنجاح'])}
    reuploadedMessage={say(['Re-Uploaded Successfully', 'تمت إعادة التحميل بنجاح'])}
    maxSizeMessage={say(['Please select file less than 7mb', 'الرجاء تحديد ملف أقل من 7 ميغا بايت'])}
    userCancellation={say(['Image not uploaded', 'لم يتم تحميل الصورة'])}
    style={[look('selectImageButton')]}
    {...texts()}
    {...properties}
  />
));
/**
 * The three pickers differ in service, output type and button, yet they are bound to the same
 * fields of `given`. A result written by one replaces that of another, so read it before using the
 * next.
 */
export const Pictures = screen(() => (
  <HeaderLayout title={['Pictures', 'صور']}>
    <Container look="spacingInner">
      <Picture serviceFlag uploadText={say(['Upload Media', 'رفع صورة'])} />
      <Picture outputType="base64" icon={{ value: 'camera' }} iconSize={32} />
      <Picture outputType="fileMetadata" uploadText={say(['Select Image', 'اختر الصورة'])} />
    </Container>
  </HeaderLayout>
));

/**
 * Each viewer is mounted only while its field holds something, so a document converted into
 * Content can appear below the button on the same screen. Picture is bound to no output here and
 * has to be set through `given`. The limit is 7 here but 7000 in Picture above, though both
 * messages say 7mb: the two widgets count in different units.
 */
export const Documents = screen(() => (
  <HeaderLayout title={['Document', 'مستند']}>
    <QzConvertDocumentToString
      browseButtonTitle={say(['Select Document', 'اختر المستند'])}
      outputType="base64"
      baseSixtyFour={bind(given, 'Content')}
      sizeLimit={7}
      sizeError={say(['Please select file less than 7mb', 'الرجاء تحديد ملف أقل من 7 ميغا بايت'])}
      formatError={say(['Please select pdf', 'الرجاء تحديد ملف pdf'])}
      onFileConvertComplete={counted}
      style={[look('selectFileButton')]}
    />
    {given.Content && (
      <QzConvertStringToDocument pdfData={bind(given, 'Content')} dataType="base64" containerWidth={500} containerHeight={400} />
    )}
    {given.Picture && (
      <QzConvertStringToDocument imageData={bind(given, 'Picture')} dataType="base64" containerWidth={0} containerHeight={250} />
    )}
  </HeaderLayout>
));

/**
 * One Address feeds the images and both voice widgets, so changing it changes them together;
 * Picture above uses the same field as its service address. The number 100 is a share of the room
 * under "percentage" and a plain size under "number": inside the 48 by 48 View, 100 percent comes
 * to 48. One image is given no path at all, to go with its `serviceEmptyRecord` text.
 */
export const Addresses = screen(() => (
  <Page title={['Pictures', 'صور']}>
    <Card title={['The new garden', 'الحديقة الجديدة']}>
      <ImageFromURL
        imagePath={bind(given, 'Address')}
        imageSizeType="percentage"
        imageWidth={100}
        imageHeight={100}
        imageBorderSize={0}
        imageAccessible="Garden"
        onClick={counted}
      />
      <Text look="body" text={['It opens on Friday.', 'تفتتح يوم الجمعة.']} />
    </Card>
    <ImageFromURL
      imagePath={bind(given, 'Address')}
      imageSizeType="number"
      imageWidth={450}
      imageHeight={230}
      resizeMode="stretch"
      imageBorderSize={5}
    />
    <View style={{ width: 48, height: 48 }}>
      <ImageFromURL imagePath={bind(given, 'Address')} imageSizeType="percentage" imageWidth={100} imageHeight={100} imageBorderSize={20} />
    </View>
    <ImageFromURL imageSizeType="number" imageWidth={150} imageHeight={100} serviceEmptyRecord={say(['No image found', 'لا توجد صورة'])} />
    <VoiceSearch valueAttribute={bind(given, 'Address')} Pixel imageWidth={100} imageHeight={100} />
    <VoiceSearch valueAttribute={bind(given, 'Address')} imageWidth={50} onClickAction={counted} />
  </Page>
));
