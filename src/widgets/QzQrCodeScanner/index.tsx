/*
 * Reads QR codes with the camera or from a picture of the gallery, writes the text to an attribute
 * and then runs an action. Camera codes pass through `readEachOnce`, which holds back repetitions;
 * a code from a picture goes straight to `handOver`. The middle of the view shows one thing at a
 * time: the chosen picture, else the camera's trouble, else the camera itself while this screen is
 * on top.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Image, part, Tap, useScreen } from '../../kit';
import { message, say, type Pair } from '../../runtime';
import { CodeCamera, codeInPicture } from '../../runtime/device/camera';
import { CameraError, cameraTroubles, type CameraTrouble } from '../../runtime/device/cameraTrouble';
import { choosePicture } from '../../runtime/device/files';
import { look, percentOfHeight, white } from '../../theme';
import { DrawnPicture } from '../DrawnPicture';
import { TraceBox, useTrace } from '../trace';
import { tell, type Action, type Attribute, type Picture } from '../widget';
import { readEachOnce } from './readEachOnce';

interface Properties {
  /** Receives the text of the code. */
  qrValue?: Attribute;
  /** Runs after the text has been written. */
  onClick?: Action;
  /** Stands in place of the camera's picture when the app may not use the camera. */
  onCameraError: string;
  /** Title of the message for a code without text. */
  onError: string;
  /** Whether a code can also be read from a picture of the gallery; its button shows `imageURL`. */
  browseFromGallery?: boolean;
  imageURL?: Picture;
  iconSize?: number;
  debugMode?: boolean;
}
/**
 * Also the message when reading the picture fails with something other than a `CameraError`.
 */
const noCode: Pair = ['No QR code was found in this picture.', 'لم يتم العثور على رمز QR في هذه الصورة.'];
const fromGallery: Pair = ['Choose a picture with a QR code', 'اختر صورة تحتوي على رمز QR'];

export const QzQrCodeScanner = part(function QzQrCodeScanner(properties: Properties) {
  const here = useScreen();
  const trace = useTrace('QzQrCodeScanner', properties);
  const [trouble, tellTrouble] = useState<CameraTrouble>();
  const [picture, showPicture] = useState<string>();
  // A ref, since the camera's callback must see the change at once and nothing is drawn from it.
  // While it is true, codes from the camera are dropped.
  const isBrowsing = useRef(false);

  // `read` is made once and keeps the functions of the first render. Through this ref they still
  // find the attribute, action and texts of the latest render.
  const newest = useRef(properties);
  newest.current = properties;
  // Does nothing once the screen has closed, as a picture may be read after that. The value is
  // written before the action runs, so the action finds it.
  const handOver = async (code: string) => {
    if (!here.isOpen) return;
    const { qrValue, onClick } = newest.current;
    qrValue?.setValue(code);
    if (onClick?.canExecute) await onClick.execute(here);
  };
  // The initializer keeps one reader for the widget's lifetime. A new one on each render would
  // forget which codes it has seen and deal with a code again while it is still in view.
  const [read] = useState(() =>
    readEachOnce(async code => {
      trace.note(code || { data: code });
      // Returning the promise keeps the reader busy until the action has finished, so no other
      // code is taken meanwhile.
      if (code) return handOver(code);
      const { onError } = newest.current;
      await message(['', ''], 'warning', [onError, onError]); // until it is read, no code counts
    }),
  );

  async function browse() {
    isBrowsing.current = true;
    const chosen = await choosePicture().catch(error => trace.log(error));
    // Reached after a failure too, because the catch above has already handled it; otherwise the
    // camera's codes would stay ignored.
    isBrowsing.current = false;
    if (!chosen) return;
    showPicture(chosen.address);
    // Hides the state of the same name: trouble with a picture becomes a message and doesn't take
    // the camera away.
    let trouble = noCode;
    try {
      const code = await codeInPicture(chosen.address);
      trace.note({ code });
      if (trace.isOn) tell(code);
      // Without `await`, a failure of the action isn't caught below and so isn't reported as a
      // picture without a code. The picture stays in view, because the lines that remove it are
      // skipped.
      if (code) return handOver(code);
    } catch (error) {
      trace.note(error);
      if (error instanceof CameraError) trouble = cameraTroubles[error.trouble];
    }
    void message(trouble);
    // The message isn't awaited, so the picture stays for 1.5 seconds from its appearance and then
    // gives way to the camera, even if the message is still open.
    await new Promise(passed => setTimeout(passed, 1500));
    showPicture(undefined);
  }

  const { browseFromGallery, imageURL, iconSize = 80, onCameraError } = properties;
  return (
    <View style={styles.area}>
      {picture ? (
        <Image source={picture} style={styles.picture} />
      ) : trouble ? (
        <View role="alert" style={styles.refusal}>
          <Text style={[look('Text').text, styles.refusalText]}>
            {trouble === 'refused' ? onCameraError : say(cameraTroubles[trouble])}
          </Text>
        </View>
      ) : (
        here.isTop && <CodeCamera onCode={code => isBrowsing.current || void read(code)} onTrouble={tellTrouble} />
      )}
      {browseFromGallery && imageURL?.value && (
        <View style={styles.gallery}>
          <Tap label={fromGallery} run={browse}>
            <DrawnPicture of={imageURL} size={iconSize} color={white} />
          </Tap>
        </View>
      )}
      <TraceBox of={trace} style={styles.trace} />
    </View>
  );
});

const styles = StyleSheet.create({
  // Leaves room for what a screen says below it.
  area: {
    width: '100%',
    minHeight: percentOfHeight(60),
    flexGrow: 1,
    justifyContent: 'center',
    alignItems: 'center',
    overflow: 'hidden',
    backgroundColor: '#1d1d1d',
  },
  picture: { width: '100%', height: percentOfHeight(60), resizeMode: 'contain' },
  refusal: {
    alignSelf: 'stretch',
    flexGrow: 1,
    justifyContent: 'center',
    padding: 24,
    borderWidth: 1,
    borderColor: 'red',
    backgroundColor: white,
  },
  refusalText: { color: '#c8101a', textAlign: 'center' },
  gallery: { position: 'absolute', top: 10, alignSelf: 'center' },
  trace: { position: 'absolute', top: 50, backgroundColor: white },
});
