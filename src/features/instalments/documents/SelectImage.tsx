/*
 * Lets the person pick a picture for a document, with Picking as the page around the widget and
 * ACT_SaveImage for the upload. The widget is bound to three fields of the document: the picture,
 * its type and its name.
 */
import { unreadablePhoto } from '../../../common/forms';
import { screen } from '../../../kit';
import { say } from '../../../runtime';
import { look } from '../../../theme';
import { QZUploadImageWidget } from '../../../widgets/QZUploadImageWidget';
import { bind } from '../../../widgets/widget';
import type { Attchments_2 } from './model';
import { Picking } from './Picking';
import { ACT_SaveImage } from './upload';

export default screen(function SelectImage(document: Attchments_2) {
  // Attachment_Type matters for saving: ACT_SaveImage turns “image/png” into the ending “.png”.
  // The saved filename starts with Attachment_Name_EN, not with imagephysicalname. The limit in
  // maxFileSize and the size named in maxSizeMessage have to change together.
  return (
    <Picking of={document} title={['Select Image', 'اختر صورة']} save={ACT_SaveImage}>
      <QZUploadImageWidget
        serviceFlag={false}
        style={[look('photoButton')]}
        outputType="base64"
        baseSixtyFour={bind(document, 'tempbase64')}
        imageType={bind(document, 'Attachment_Type')}
        imageFileName={bind(document, 'imagephysicalname')}
        uploadText={say(['Select Image', 'اختر الصورة'])}
        title={say(['Select Image', 'اختر الصورة'])}
        previewImageWidth={0}
        previewImageHeight={0}
        maxFileSize={7000}
        maxSizeMessage={say(['Please select file less than 7mb', 'الرجاء تحديد ملف أقل من 7 ميغا بايت'])}
        userCancellation={say(['Image not uploaded', 'لم يتم رفع الصورة'])}
        serviceError={say(unreadablePhoto)}
      />
    </Picking>
  );
});
