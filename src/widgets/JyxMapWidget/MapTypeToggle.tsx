/*
 * Draws two radio buttons, drawing and satellite, over a lower corner of the map. It holds no
 * choice of its own: a press only hands the type to choose, and the highlight moves once the
 * parent renders it again with the new chosen.
 */
import { Text } from 'react-native';
import { Box } from '../../kit/plain';
import { Touchable } from '../../kit/Touchable';
import type { MapType } from '../map/CityMap';
import { useStyles } from '../widget';

interface Properties {
  language: 'en' | 'ar';
  chosen: MapType;
  choose(type: MapType): void;
}
/**
 * The inner keys are the map types themselves, so a type added to the list below needs a caption
 * in both languages.
 */
const captions = { en: { standard: 'Map', satellite: 'Satellite' }, ar: { standard: 'خريطة', satellite: ' العرض الجوي' } };

/** The map as a drawing, or as seen from above. */
export function MapTypeToggle({ language, chosen, choose }: Properties) {
  const styles = useStyles(defaults);
  return (
    <Box role="radiogroup" style={[styles.box, language === 'ar' && styles.mirrored]}>
      {(['standard', 'satellite'] as const).map(type => (
        <Touchable
          key={type}
          role="radio"
          aria-checked={type === chosen}
          style={[styles.choice, type === chosen && styles.chosen]}
          onPress={() => choose(type)}
        >
          <Text style={[styles.caption, type === chosen && styles.chosenCaption]}>{captions[language][type]}</Text>
        </Touchable>
      ))}
    </Box>
  );
}

/**
 * The two colours change places with the choice: a pale caption on the dark box, or a dark caption
 * on the chosen button's white.
 */
const [pale, dark] = ['#f3e6e8', '#9c0b29'];
const defaults = {
  // The pale caption can be read on a dark ground only, so the white box lies round a dark one.
  box: {
    position: 'absolute',
    bottom: 12,
    right: 12,
    flexDirection: 'row',
    borderWidth: 2,
    borderColor: '#ffffff',
    borderRadius: 14,
    backgroundColor: dark,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.3)',
  },
  mirrored: { flexDirection: 'row-reverse' },
  choice: { height: 44, minWidth: 44, justifyContent: 'center', paddingHorizontal: 14, borderRadius: 12 },
  chosen: { backgroundColor: '#ffffff' },
  caption: { fontSize: 14, fontWeight: 'bold', color: pale },
  chosenCaption: { color: dark },
} as const;
