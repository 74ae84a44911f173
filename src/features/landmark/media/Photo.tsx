/*
 * Draws a bound picture address in a bordered frame that can shrink with its row. An empty value
 * yields null, so no blank frame is left behind.
 */
import './look';
import { part, Row } from '../../../kit';
import { say } from '../../../runtime';
import { ImageFromURL } from '../../../widgets/ImageFromURL';
import { look } from '../../../theme';
import type { Attribute } from '../../../widgets/widget';

interface Props {
  /**
   * The attribute itself and not its text, as ImageFromURL takes it whole; callers make it with
   * bind.
   */
  of: Attribute;
  width: number;
  height: number;
  /**
   * Extra classes for the row. Photo renames it to classes, because look is already the imported
   * theme function.
   */
  look?: string;
}

/** A photo of the media centre, smaller where the page is narrower; nothing where there is none. */
export const Photo = part(({ of, width, height, look: classes }: Props) =>
  of.value ? (
    <Row look={classes}>
      <ImageFromURL
        imagePath={of}
        imageSizeType="number"
        imageWidth={width}
        imageHeight={height}
        imageBorderSize={5}
        resizeMode="none"
        imageAccessible={say(['Photo from Varno Municipality', 'صورة من بلدية فارنو'])}
        serviceEmptyRecord="No record found"
        style={[look('mediaPicture')]}
      />
    </Row>
  ) : null,
);
