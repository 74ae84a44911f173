import { useRef, useState } from 'react';
import { useScreen } from '../../kit';
import { message, withProgress } from '../../runtime';
import { CameraError, cameraTroubles } from '../../runtime/device/cameraTrouble';
import type { ChosenPicture, PictureSource } from '../../runtime/device/files';
import { pictureText } from '../../runtime/device/filesPicture';
import { phoneOS } from '../../runtime/device/platform';
import { describeFile } from '../fileDescription';
import type { Trace } from '../trace';
import { tell, useAction, type Action, type Attribute } from '../widget';
import { namesIn, send } from './upload';

/** What becomes of a picture, and what the person hears of it. */
export interface Destination {
  /** Whether the picture goes to the upload service; else `outputType` says in which form it is handed over. */
  serviceFlag: boolean;
  outputType?: 'base64' | 'fileMetadata';
  /** In kilobytes of 1000 bytes; iPhones don't know it. */
  maxFileSize: number;
  onClick?: Action;

  // With the upload service
  serviceURL?: Attribute;
  serviceToken?: Attribute;
  serviceMethod?: string;
  originalFileName?: Attribute;
  physicalFileName?: Attribute;
  // As text
  baseSixtyFour?: Attribute;
  imageType?: Attribute;
  imageFileName?: Attribute;
  // As a description
  fileMetaDataOutput?: Attribute;

  successMessage?: string;
  reuploadedMessage?: string;
  maxSizeMessage?: string;
  serviceError?: string;
  serviceEmptyRecord?: string;
  userCancellation?: string;
  iosRestriction?: string;
}
/** Long enough to see that the old picture has gone before the new one comes. */
const beat = () => new Promise(passed => setTimeout(passed, 500));

/** The way of a picture from the tap on the button to the screen's attributes. */
export function usePicture(properties: Destination, trace: Trace) {
  const here = useScreen();
  const runAction = useAction(properties.onClick);
  const [choose, ask] = useState<(source?: PictureSource) => void>();
  const [preview, showPreview] = useState<string>();
  const [isLoading, showLoading] = useState(false);
  const isAnother = useRef(false);

  async function tapped() {
    if (preview) isAnother.current = true;
    const picture = await pick();
    if (!picture) return;
    const { serviceFlag, outputType, maxFileSize, maxSizeMessage } = properties;
    trace.log(picture);
    if (phoneOS === 'android' && (picture.size ?? 0) > 1000 * maxFileSize) return tell(maxSizeMessage);
    if (serviceFlag) return upload(picture);
    properties.baseSixtyFour?.setValue('');
    return outputType === 'base64' ? withProgress(() => giveText(picture)) : giveDescription(picture);
  }

  async function pick(): Promise<ChosenPicture | undefined> {
    const { userCancellation = '' } = properties;
    const source = await new Promise<PictureSource | undefined>(chosen => ask(() => chosen));
    ask(undefined);
    try {
      const picture = await source?.();
      if (!picture && here.isOpen) tell(userCancellation);
      return picture;
    } catch (error) {
      trace.note(error);
      if (error instanceof CameraError) void message(cameraTroubles[error.trouble], 'warning', [userCancellation, userCancellation]);
      else tell(userCancellation);
    }
  }

  async function upload(picture: ChosenPicture) {
    const { serviceURL, serviceToken, serviceMethod = 'POST', originalFileName, physicalFileName } = properties;
    const { successMessage, reuploadedMessage, serviceError, serviceEmptyRecord } = properties;
    showLoading(true);
    try {
      const answer = await send(picture, { address: serviceURL?.value ?? '', token: serviceToken?.value ?? '', method: serviceMethod });
      trace.note(answer);
      if (!here.isOpen) return;
      if (!Array.isArray(answer)) return tell(serviceEmptyRecord);
      const names = namesIn(answer);
      if (!names) return tell(serviceError);
      originalFileName?.setValue(names.OriginalFileName);
      physicalFileName?.setValue(names.PhysicalFileName);
      runAction();
      showPreview(picture.address);
      tell(isAnother.current ? reuploadedMessage : successMessage);
    } catch (error) {
      trace.note(error);
      if (here.isOpen) tell(serviceError);
    } finally {
      showLoading(false);
    }
  }

  async function giveText(picture: ChosenPicture) {
    const { baseSixtyFour, imageType, imageFileName, serviceError } = properties;
    showPreview(picture.address);
    try {
      const [content] = await Promise.all([pictureText(picture), beat()]);
      if (!here.isOpen) return; // the next screen may pick another file
      baseSixtyFour?.setValue(content.text);
      imageType?.setValue(content.type);
      imageFileName?.setValue(content.name);
    } catch (error) {
      trace.note(error);
      showPreview(undefined);
      return tell(serviceError);
    }
    await beat();
    if (here.isOpen) runAction();
  }

  function giveDescription(picture: ChosenPicture) {
    if (!properties.onClick?.canExecute) return;
    properties.fileMetaDataOutput?.setValue(describeFile(picture));
    runAction();
  }

  /** `choose` takes the person's choice while there is one to make. */
  return { tapped, choose, preview, isLoading };
}
