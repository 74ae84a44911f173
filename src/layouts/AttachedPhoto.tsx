import { Bin, Container, part, Text } from '../kit';
import { QzConvertStringToDocument } from '../widgets/QzConvertStringToDocument';
import type { Attribute } from '../widgets/widget';

interface Props {
  /** The picture as base64 text. */
  photo: Attribute;
  remove(): unknown;
}

/** A photo that goes along with what the person sends, unless they take it off again. */
export const AttachedPhoto = part(({ photo, remove }: Props) => (
  <Container>
    <QzConvertStringToDocument imageData={photo} dataType="base64" containerWidth={0} containerHeight={250} />
    <Text role="status" look="spokenOnly" text={['The photo is attached.', 'تم إرفاق الصورة.']} />
    <Container look="attachedPhotoRemove">
      <Bin label={['Remove the photo', 'إزالة الصورة']} run={remove} />
    </Container>
  </Container>
));
