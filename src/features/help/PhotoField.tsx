/*
 * Lets the person attach one photo to a feedback or support object. The upload widget writes the
 * content, type and file name straight into that object, and once there is content the attached
 * photo takes the widget's place.
 */
import { part } from '../../kit';
import { AttachedPhoto } from '../../layouts';
import { say } from '../../runtime';
import { QZUploadImageWidget } from '../../widgets/QZUploadImageWidget';
import { bind } from '../../widgets/widget';
import type { feedback, Support } from './model';

/** A photo that goes along with the mail. */
export const PhotoField = part(({ of }: { of: feedback | Support }) => {
  // The cast only settles the type for bind; at run time the field is still read from whichever
  // object was given.
  const photo = bind(of as Support, 'EmailAttachment');
  // The three fields describe one photo and go together, or the mail could carry the name and type
  // of a photo that is gone.
  const remove = () => void Object.assign(of, { EmailAttachment: undefined, ContentType: undefined, FileName: undefined });
  if (photo.value) return <AttachedPhoto photo={photo} remove={remove} />;
  return (
    <QZUploadImageWidget
      serviceFlag={false}
      outputType="base64"
      uploadText={say(['Add a photo (optional)', 'إضافة صورة (اختياري)'])}
      previewImageWidth={120}
      previewImageHeight={120}
      maxFileSize={7000}
      baseSixtyFour={photo}
      imageType={bind(of as Support, 'ContentType')}
      imageFileName={bind(of as Support, 'FileName')}
      maxSizeMessage={say(['Please select file less than 7mb', 'الرجاء تحديد ملف أقل من 7 ميغا بايت'])}
      serviceError={say(['This photo can’t be read. Please choose another one.', 'تعذرت قراءة هذه الصورة. يرجى اختيار صورة أخرى.'])}
    />
  );
});
