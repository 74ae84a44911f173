/*
 * Styles the upload buttons, the remove button on an attachment and the code reader's areas. Two
 * helpers build the styles that differ only in a side or in the names of their parts.
 */
import { Platform } from 'react-native';
import { percentOfHeight } from '../column';
import { space } from '../scale';
import { containers, type ClassSet, type StyleClass } from '../style';
import { crimson, maroon, white } from '../variables';

/**
 * The button floats over its parent, 10 above the top edge and flush with the given side.
 */
const removal = (side: 'left' | 'right'): StyleClass => ({
  container: {
    position: 'absolute',
    top: -10,
    [side]: 0,
    width: 36,
    height: Platform.OS === 'ios' ? 40 : 36,
    borderRadius: 20,
    backgroundColor: white,
    borderWidth: 1,
    borderColor: maroon,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { color: maroon, size: 18 },
});
/**
 * The part names are parameters because the two upload widgets call their button and caption
 * differently; the look stays the same for both.
 */
const picker = (view: string, caption: string): StyleClass => ({
  [view]: {
    borderRadius: 30,
    backgroundColor: crimson,
    borderWidth: 0,
    minHeight: 48,
    height: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
  },
  [caption]: { fontSize: 16, textAlign: 'center', lineHeight: 24, fontWeight: '600', color: '#ffffff' },
});

/** Photos and documents that people add, and the code reader. */
export const attachments: ClassSet[] = [
  {
    deleteAttachemnts: () => removal('right'),
    // The mirrored twin: the same button at the left edge.
    deleteAttachemntsARA: () => removal('left'),
    selectFileButton: () => picker('buttonView', 'buttonText'),
    selectImageButton: () => picker('qzUploadImageBtn', 'qzUploadImageBtnCaption'),
  },
  containers({
    imageuploadedMainCont: { width: '100%', flex: 1, paddingRight: 15 },
    imageuploadedMainConARA: { width: '100%', flex: 1 },
    QRCodeScannerContainer: { marginTop: 55, height: percentOfHeight(75) },
    QRCodeUnableContainer: { position: 'absolute', bottom: 0, left: 0, right: 0, padding: space.l, backgroundColor: '#f8f8f8' },
  }),
];
