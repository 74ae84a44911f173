/*
 * Lets a person pick a photo and searches for the service that fits it. The upload widget is bound
 * to three fields of one record, for the image, its type and its file name. Submit hands that same
 * record to ACT_GetImageSearchRespons, so nothing has to be copied between the widget and the
 * search.
 */
import './look';
import { unreadablePhoto } from '../../common/forms';
import { Container, screen, Text, useNew } from '../../kit';
import { Card, NextStep, Page } from '../../layouts';
import { say } from '../../runtime';
import { QZUploadImageWidget } from '../../widgets/QZUploadImageWidget';
import { bind } from '../../widgets/widget';
import { ACT_GetImageSearchRespons, DS_CreateImageContext } from './photo';

/** Finds the service for what a photo shows. */
export default screen(function PhotoSearch() {
  const photo = useNew(DS_CreateImageContext);
  // The hint stands out only while both hold: an error was noted and there is no image. Once a
  // photo is picked it looks normal again, even if ValidationError is still set.
  const isMissing = photo.ValidationError && !photo.Base64String;
  return (
    <Page title={['Varno 24/7', 'Varno 24/7']} next={<NextStep text={['Submit', 'إرسال']} run={() => ACT_GetImageSearchRespons(photo)} />}>
      <Card>
        <Container look="photoPlace">
          <QZUploadImageWidget
            baseSixtyFour={bind(photo, 'Base64String')}
            imageType={bind(photo, 'MediaType')}
            imageFileName={bind(photo, 'FileName')}
            serviceFlag={false}
            outputType="base64"
            icon={{ value: 'Camera' }}
            iconSize={80}
            previewImageWidth={100}
            previewImageHeight={100}
            maxFileSize={500_000}
            userCancellation={say(['Image not uploaded', 'لم يتم رفع الصورة'])}
            maxSizeMessage={say(['Maxsize Reached', 'أقصى حجم'])}
            serviceError={say(unreadablePhoto)}
          />
          <Text
            look={isMissing ? 'body textCenter photoMissing' : 'body textCenter'}
            text={['Please select Image to search', 'الرجاء اختيار صورة للبحث']}
          />
          <Text look="note textCenter" text={['File Types: (JPG, PNG)', 'أنواع الملفات: (JPG ، PNG)']} />
        </Container>
      </Card>
    </Page>
  );
});
