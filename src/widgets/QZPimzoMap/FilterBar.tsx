/*
 * Draws a row of equally wide radio buttons, one for each filter. The caller holds the choice: a
 * press only passes the filter to choose, and the highlight follows when chosen comes back
 * changed.
 */
import { Text } from 'react-native';
import { Box } from '../../kit/plain';
import { Touchable } from '../../kit/Touchable';
import { useStyles } from '../widget';

/**
 * Filter is the caller's own set of strings, so choose gives back one of that type. Each filter is
 * also its button's key and must occur once.
 */
interface Properties<Filter> {
  /** Each with its caption. */
  filters: [Filter, string][];
  chosen: Filter;
  isEnglish: boolean;
  choose(filter: Filter): void;
}

/** Lies over the top of the map. */
export function FilterBar<Filter extends string>({ filters, chosen, isEnglish, choose }: Properties<Filter>) {
  const styles = useStyles(defaults);
  return (
    <Box role="radiogroup" style={[styles.bar, !isEnglish && styles.mirrored]}>
      {filters.map(([filter, caption]) => (
        <Touchable
          key={filter}
          role="radio"
          aria-checked={filter === chosen}
          style={[styles.button, filter === chosen && styles.chosen]}
          onPress={() => choose(filter)}
        >
          <Text style={styles.caption}>{` ${caption} `}</Text>
        </Touchable>
      ))}
    </Box>
  );
}

/**
 * Outline and captions share this colour whether chosen or not; only the ground tells the chosen
 * button apart.
 */
const olive = '#a69c42';
const defaults = {
  bar: { position: 'absolute', top: 10, left: 10, right: 10, flexDirection: 'row', gap: 8 },
  mirrored: { flexDirection: 'row-reverse' },
  button: {
    flex: 1,
    minHeight: 44,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: olive,
    borderRadius: 22,
    backgroundColor: '#ffffff',
  },
  chosen: { backgroundColor: '#f0ebaa' },
  caption: { color: olive, textAlign: 'center', fontWeight: 'bold' },
} as const;
