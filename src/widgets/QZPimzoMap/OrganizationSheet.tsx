/*
 * Shows a modal sheet with an organization's name, its weekday hours, a button for more details
 * and, if there is a picture and a number for it, a round call button. It keeps no state: a press
 * beside the sheet or the modal's back runs close, and the details button runs moreDetails without
 * closing anything itself. The surface beside the sheet is hidden from screen readers, which
 * leaves them the modal's own way back.
 */
import { Pressable, StyleSheet, Text, View, type TextStyle } from 'react-native';
import { timeRange } from '../../common/days';
import { Modal } from '../../kit';
import { Rising } from '../../kit/Rising';
import { Touchable } from '../../kit/Touchable';
import { dial, openAddress } from '../../runtime/device/addresses';
import { isBrowser, phoneOS } from '../../runtime/device/platform';
import { ink, maroon, quiet, white } from '../../theme';
import { DrawnPicture } from '../DrawnPicture';
import { useStyles, type Picture } from '../widget';
import type { Organization } from './directory';

interface Properties {
  of: Organization;
  /**
   * One text in the person's language, which is why the modal's label gets it for both languages.
   */
  name: string;
  /**
   * Shown as they come; the sheet itself picks a language only for the hours and the call button's
   * label.
   */
  texts: { varnoText: string; hourText: string; moreDetailText: string };
  callPicture?: Picture;
  isEnglish: boolean;
  close(): void;
  moreDetails(): void;
}
/**
 * Both the distance that Rising starts from and the sheet's least height, so the two stay equal
 * when it changes.
 */
const height = 325;

/**
 * Keeps the digits 0 to 9 and plus signs: "+00 (1) 23-45" becomes "+0012345". A text with none of
 * them becomes empty, and then the call button isn't shown.
 */
const digitsOf = (number: string) => number.replace(/[^0-9+]/g, '');
/** An iPhone asks before it dials when the address says so. */
const call = (number: string) =>
  phoneOS === 'ios' && !isBrowser ? openAddress(`telprompt:${digitsOf(number)}`, ['telprompt:']) : dial(number);

/** What a person wants to know first of the organization that they touched. */
export function OrganizationSheet({
  of: { weekdayStartTime, weekdayEndTime, phoneNumber },
  name,
  texts,
  callPicture,
  isEnglish,
  close,
  moreDetails,
}: Properties) {
  const styles = useStyles(defaults);
  // English keeps the platform's default alignment; only Arabic sets its side and direction.
  const aligned: TextStyle = isEnglish ? {} : { textAlign: 'right', writingDirection: 'rtl' };
  return (
    <Modal label={[name, name]} look="sheetGround" back={close}>
      <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={close} />
      <Rising from={height} style={styles.sheet}>
        <View style={styles.panel}>
          <Text role="heading" aria-level={2} style={[styles.name, aligned]}>
            {name.toUpperCase()}
          </Text>
          <Text style={[styles.city, aligned]}>{texts.varnoText}</Text>
          <Text style={[styles.label, aligned]}>{texts.hourText}</Text>
          <View style={[styles.hours, { alignSelf: isEnglish ? 'flex-start' : 'flex-end' }]}>
            <Text style={[styles.time, aligned]}>{timeRange(weekdayStartTime, weekdayEndTime)[isEnglish ? 0 : 1]}</Text>
          </View>
          <Touchable role="button" style={styles.details} onPress={moreDetails}>
            <Text style={styles.caption}>{texts.moreDetailText}</Text>
          </Touchable>
        </View>
        {!!callPicture?.value && !!digitsOf(phoneNumber) && (
          <Touchable
            role="button"
            aria-label={`${isEnglish ? 'Call' : 'اتصال'} ${phoneNumber}`}
            style={styles.call}
            onPress={() => void call(phoneNumber)}
          >
            <DrawnPicture of={callPicture} size={38} color={maroon} />
          </Touchable>
        )}
      </Rising>
    </Modal>
  );
}

/**
 * The measures of the sheet, the panel and the call button belong together. The button is 48 high
 * and starts at the sheet's top, the panel begins 20 lower, so 28 of the button lies over the
 * panel. That is just the panel's paddingTop, and the name starts below the button; change one of
 * them and the others must follow.
 */
const defaults = {
  sheet: { minHeight: height, paddingTop: 20 },
  panel: {
    flexGrow: 1,
    gap: 8,
    paddingHorizontal: 20,
    paddingTop: 28,
    paddingBottom: 20,
    backgroundColor: white,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
  name: { fontSize: 16, fontWeight: 'bold', color: ink },
  city: { fontSize: 15, fontWeight: '400', color: quiet },
  label: { fontSize: 15, fontWeight: '400', color: ink, marginTop: 8 },
  hours: { paddingVertical: 8, paddingHorizontal: 16, borderWidth: 1, borderColor: '#a69c42', borderRadius: 10 },
  time: { fontSize: 16, fontWeight: '400', color: ink },
  details: {
    alignSelf: 'stretch',
    minHeight: 48,
    marginTop: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: maroon,
  },
  caption: { color: white, fontSize: 16, fontWeight: 'bold' },
  call: {
    position: 'absolute',
    top: 0,
    right: 20,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: white,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.3)',
  },
} as const;
