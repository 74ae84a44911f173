import { part } from '../../../kit';
import { say } from '../../../runtime';
import { ImageFromURL } from '../../../widgets/ImageFromURL';
import type { Attribute } from '../../../widgets/widget';

/** A photo of the media centre, smaller where the page is narrower; nothing where there is none. */
export const Photo = part(({ of, width, height }: { of: Attribute; width: number; height: number }) => of.value ? (
  <ImageFromURL
    imagePath={of}
    imageSizeType="number"
    imageWidth={width}
    imageHeight={height}
    imageBorderSize={5}
    resizeMode="none"
    imageAccessible={say(['Photo from Varno Municipality', 'صورة من بلدية فارنو'])}
    serviceEmptyRecord={say(['No record found', 'لا توجد صورة'])}
  />
) : null);
