/*
 * Styles the uploaded pictures, their delete button and the code scanner, taking some measures
 * from the column and the platform. The button is written once, and twins derives its second class
 * from it.
 */
import { Platform } from 'react-native';
import { column, down } from '../column';
import { box, twins, type ClassSet } from '../style';
import { maroon, white } from '../variables';

const english: ClassSet = {
  // The button hangs 10 above the top edge of its parent, so a parent that clips its content would
  // cut it off.
  deleteAttachemnts: () => ({
    container: {
      position: 'absolute',
      top: -10,
      right: 0,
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
  }),
};

/** Photos and documents that people add, and the code reader. */
export const attachments: ClassSet = {
  ...english,
  ...twins(english, 'deleteAttachemntsARA'),
  // The padding keeps 15 free at the right; the ARA class leaves it out.
  imageuploadedMainCont: () => box({ width: '100%', flex: 1, paddingRight: 15 }),
  imageuploadedMainConARA: () => box({ width: '100%', flex: 1 }),
  QRCodeScannerContainer: () => box({ marginTop: 55, height: down(75) }),
  // The highest layer there is: a phone counts no further.
  QRCodeUnableContainer: () => box({ position: 'absolute', width: column.width, zIndex: 2147483647, bottom: -10, left: -20, backgroundColor: '#f8f8f8' }),
};
