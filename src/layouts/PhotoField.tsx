import { part } from '../kit';
import { Field } from '../kit/Field';
import { say, type Domain, type Pair } from '../runtime';
import { QZUploadImageWidget } from '../widgets/QZUploadImageWidget';
import { bind } from '../widgets/widget';
import { AttachedPhoto } from './AttachedPhoto';

type Form = Domain & { EmailAttachment?: string; ContentType?: string; FileName?: string };

interface Props {
  of: Form;
  /** Of the button, where the photo isn't optional. */
  text?: Pair;
}
const optional: Pair = ['Add a photo (optional)', 'إضافة صورة (اختياري)'];

/** A photo that goes along with what the person sends. */
export const PhotoField = part(({ of, text = optional }: Props) => {
  const photo = bind(of, 'EmailAttachment');
  const remove = () => void Object.assign(of, { EmailAttachment: undefined, ContentType: undefined, FileName: undefined });
  if (photo.value) return <AttachedPhoto photo={photo} remove={remove} />;
  return (
    <Field of={of} at="EmailAttachment" kind="" label={text} labelHidden>
      <QZUploadImageWidget
        serviceFlag={false}
        outputType="base64"
        uploadText={say(text)}
        previewImageWidth={120}
        previewImageHeight={120}
        maxFileSize={7000}
        baseSixtyFour={photo}
        imageType={bind(of, 'ContentType')}
        imageFileName={bind(of, 'FileName')}
        maxSizeMessage={say(['Please select file less than 7mb', 'الرجاء تحديد ملف أقل من 7 ميغا بايت'])}
        serviceError={say(['This photo can’t be read. Please choose another one.', 'تعذرت قراءة هذه الصورة. يرجى اختيار صورة أخرى.'])}
      />
    </Field>
  );
});
