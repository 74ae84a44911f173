/*
 * Lists the photos of a request and adds or removes them. A picked photo first lands in the
 * request's own base64, base64_type and ImageName through the picker's bindings; the action then
 * calls NF_SaveAttachments to make an attachment of it. Those three fields are thus only a
 * passage, and the list is drawn from the attachments.
 */
import { useState } from 'react';
import { unreadablePhoto } from '../../../common/forms';
import { Button, Container, List, screen, Text } from '../../../kit';
import { AttachedPhoto } from '../../../layouts';
import { say } from '../../../runtime';
import { look } from '../../../theme';
import { QZUploadImageWidget } from '../../../widgets/QZUploadImageWidget';
import { toAction, bind } from '../../../widgets/widget';
import type { Multiple_Attachments, Root } from '../model';
import { NF_DEL_Attachments, NF_RET_Attachments, NF_SaveAttachments, SH_Attachments } from './photos';

/** Photos of the problem. */
export const Photos = screen(function Photos(request: Root) {
  // The count on the button and the list below come from this same array, so they agree even while
  // the photos are hidden. Hiding affects the list alone; the picker stays.
  const photos = NF_RET_Attachments(request);
  // Serves as the picker's key: when it goes from 0 to 1, React discards the old picker with its
  // state and mounts a fresh one.
  const [turn, next] = useState(0);
  return (
    <>
      {photos.length > 0 && (
        <Button
          look="cardControl"
          text={
            request.ShowAttachments
              ? [`Hide the photos (${photos.length})`, `إخفاء الصور (${photos.length})`]
              : [`Show the photos (${photos.length})`, `عرض الصور (${photos.length})`]
          }
          run={() => SH_Attachments(request)}
        />
      )}
      {request.ShowAttachments && <List of={photos}>{photo => <Photo of={photo} />}</List>}
      <QZUploadImageWidget
        key={turn}
        serviceFlag={false}
        style={[look('photoButton')]}
        outputType="base64"
        baseSixtyFour={bind(request, 'base64')}
        imageType={bind(request, 'base64_type')}
        imageFileName={bind(request, 'ImageName')}
        onClick={toAction(() => {
          // This only schedules the new picker. The photo is already in the request, so saving it
          // doesn't depend on the old one.
          next(turn + 1); // the picker is ready for another one
          return NF_SaveAttachments(request);
        })}
        uploadText={say(['Add a photo', 'إضافة صورة'])}
        title={say(['Add a photo', 'إضافة صورة'])}
        previewImageWidth={96}
        previewImageHeight={96}
        maxFileSize={20_000}
        maxSizeMessage={say([
          'This photo is too large. Please choose one of up to 20 MB.',
          'هذه الصورة كبيرة جدًا. يرجى اختيار صورة لا تتجاوز 20 ميغا بايت.',
        ])}
        serviceError={say(unreadablePhoto)}
      />
    </>
  );
});

/**
 * One attached photo with its remove button, and beneath it what was recognised as garbage and
 * what was not.
 */
const Photo = screen(function Photo(photo: Multiple_Attachments) {
  // Either list may be empty, and then its line is left out; for photos without any findings just
  // the picture shows.
  const { Garbage_List, NonGarbage_List } = photo;
  return (
    <Container look="requestPhoto">
      <AttachedPhoto photo={bind(photo, 'base64')} remove={() => NF_DEL_Attachments(photo)} />
      {Garbage_List && <Text look="body" text={[`Garbage: ${Garbage_List}`, `قائمة النفايات: ${Garbage_List}`]} />}
      {NonGarbage_List && (
        <Text look="body textDanger" text={[`Non-Garbage: ${NonGarbage_List}`, `قائمة الغير نفايات: ${NonGarbage_List}`]} />
      )}
    </Container>
  );
});
