import { useRef, useState } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';
import { Image, part, Tap, useHere } from '../../kit';
import { message, say, type Pair } from '../../runtime';
import { CameraError, cameraTroubles } from '../../runtime/device/cameraTrouble';
import type { ChosenPicture, PictureSource } from '../../runtime/device/files';
import { pictureText } from '../../runtime/device/filesPicture';
import { phone } from '../../runtime/device/platform';
import { blush, crimson, maroon } from '../../theme';
import { DrawnPicture } from '../DrawnPicture';
import { describe } from '../fileDescription';
import { TraceBox, useTrace } from '../trace';
import { tell, useAction, useStyles, type Action, type Attribute, type Picture, type Style } from '../widget';
import { PictureSheet, titleOf, type Captions } from './PictureSheet';
import { namesIn, send } from './upload';

interface Properties extends Captions {
  /** Whether the picture goes to the upload service; else `outputType` says in which form it is handed over. */
  serviceFlag: boolean;
  outputType?: 'base64' | 'fileMetadata';

  /** The button's caption; without one the icon is the button. */
  uploadText?: string;
  icon?: Picture;
  iconSize?: number;
  previewImageWidth: number;
  previewImageHeight: number;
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
  debugMode?: boolean;
  style?: Style;
}
const defaults = {
  container: {},
  qzUploadImageBtn: { height: 48, borderRadius: 30, borderWidth: 0, paddingHorizontal: 20, justifyContent: 'center', backgroundColor: blush },
  qzUploadImageBtnCaption: { color: maroon, fontSize: 14, lineHeight: 24, textAlign: 'center' },
  qzUploadImageView: { marginVertical: 10, alignItems: 'center' },
  trace: { maxHeight: 72, overflow: 'hidden' },
} as const;
const touchable = { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' } as const;
const loading: Pair = ['Loading...', 'جار التحميل...'];
/** Long enough to see that the old picture has gone before the new one comes. */
const beat = () => new Promise(passed => setTimeout(passed, 500));

/** A picture from the camera or the library: uploaded, or handed over as text or as a description of its file. */
export const QZUploadImageWidget = part(function QZUploadImageWidget(properties: Properties) {
  const here = useHere();
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('QZUploadImageWidget', properties);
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
    if (phone === 'android' && (picture.size ?? 0) > 1000 * maxFileSize) return tell(maxSizeMessage);
    if (serviceFlag) return upload(picture);
    properties.baseSixtyFour?.setValue('');
    return outputType === 'base64' ? giveText(picture) : giveDescription(picture);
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
    properties.fileMetaDataOutput?.setValue(describe(picture));
    runAction();
  }

  const { uploadText, icon, iconSize = 32, previewImageWidth: width, previewImageHeight: height } = properties;
  return (
    <View style={styles.container}>
      {uploadText ? (
        <Tap run={tapped}>
          <View style={styles.qzUploadImageBtn}>
            <Text style={styles.qzUploadImageBtnCaption}>{uploadText}</Text>
          </View>
        </Tap>
      ) : (
        icon?.value && (
          <Tap run={tapped} label={titleOf(properties)}>
            <View style={touchable}>
              <DrawnPicture of={icon} size={iconSize} color={maroon} />
            </View>
          </Tap>
        )
      )}
      {isLoading ? (
        <ActivityIndicator size="large" color={crimson} aria-label={say(loading)} style={styles.qzUploadImageView} />
      ) : (
        <View style={styles.qzUploadImageView}>{preview && <Image source={preview} style={{ width, height, borderRadius: 12 }} />}</View>
      )}
      <TraceBox of={trace} style={styles.trace} />
      {choose && <PictureSheet captions={properties} chosen={choose} />}
    </View>
  );
});
