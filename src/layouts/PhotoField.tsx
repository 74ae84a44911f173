import { unreadablePhoto } from '../common/forms';
import { Field, part } from '../kit';
import { say, type Domain, type Pair } from '../runtime';
import { look } from '../theme';
import { QZUploadImageWidget } from '../widgets/QZUploadImageWidget';
import { bind } from '../widgets/widget';
import { AttachedPhoto } from './AttachedPhoto';

interface Props<Of extends Domain> {
  of: Of;
  /** Where the form keeps the photo; what its file is goes into `ContentType` and `FileName`, where it has them. */
  at?: keyof Of & string;
  /** Of the button, where the photo isn't optional. */
  text?: Pair;
}
const optional: Pair = ['Add a photo (optional)', 'إضافة صورة (اختياري)'];

/** A photo that goes along with what the person sends. */
export const PhotoField = part(({ of, at = 'EmailAttachment', text = optional }: Props<any>) => {
  const [photo, type, name] = [at, 'ContentType', 'FileName'].map(key => (key in of ? bind(of, key) : undefined));
  const remove = () => [photo, type, name].forEach(attribute => attribute?.setValue(undefined));
  if (photo?.value) return <AttachedPhoto photo={photo} remove={remove} />;
  return (
    <Field of={of} at={at} kind="" label={text} labelHidden>
      <QZUploadImageWidget
        serviceFlag={false}
        style={[look('photoButton')]}
        outputType="base64"
        uploadText={say(text)}
        previewImageWidth={120}
        previewImageHeight={120}
        maxFileSize={7000}
        baseSixtyFour={photo}
        imageType={type}
        imageFileName={name}
        maxSizeMessage={say(['Please select file less than 7mb', 'الرجاء تحديد ملف أقل من 7 ميغا بايت'])}
        serviceError={say(unreadablePhoto)}
      />
    </Field>
  );
}) as <Of extends Domain>(props: Props<Of>) => React.ReactNode;
