import { part } from '../../kit';
import { say } from '../../runtime';
import { QZUploadImageWidget } from '../../widgets/QZUploadImageWidget';
import { bind } from '../../widgets/widget';
import type { feedback, Support } from './model';

/** A photo that goes along with the mail. */
export const PhotoField = part(({ of }: { of: feedback | Support }) => (
  <QZUploadImageWidget
    serviceFlag={false}
    outputType="base64"
    uploadText={say(['Add a photo (optional)', 'إضافة صورة (اختياري)'])}
    previewImageWidth={120}
    previewImageHeight={120}
    maxFileSize={7000}
    baseSixtyFour={bind(of as Support, 'EmailAttachment')}
    imageType={bind(of as Support, 'ContentType')}
    imageFileName={bind(of as Support, 'FileName')}
    maxSizeMessage={say(['Please select file less than 7mb', 'الرجاء تحديد ملف أقل من 7 ميغا بايت'])}
  />
));
