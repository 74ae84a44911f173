/*
 * A field that shows the current name and unfolds a menu of areas below it. It remembers only
 * whether the menu is open; the choice itself belongs to the parent, which hands in the text to
 * show and is told of a new choice through a callback. Language affects the text's alignment and
 * the side on which the arrow stands.
 */
import { useState } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';
import { Icon } from '../../kit';
import { Touchable } from '../../kit/Touchable';
import { column, white } from '../../theme';
import { useStyles } from '../widget';
import type { Area } from './areas';

interface Properties {
  /**
   * The menu lists them in this order. Their ids serve as keys, so they must differ.
   */
  areas: readonly Area[];
  /**
   * Gives the name in the parent's language, so the picker needn't know how names are stored.
   */
  nameOf(area: Area): string;
  /** The chosen area's name, or what stands there until one is chosen. */
  shown: string;
  isArabic: boolean;
  /**
   * Called on each tap in the menu, also when the area is already the chosen one.
   */
  choose(area: Area): void;
}

/** Finds a place of the park by its name. */
export function AreaPicker({ areas, nameOf, shown, isArabic, choose }: Properties) {
  const styles = useStyles(defaults);
  const [isOpen, open] = useState(false);
  // Shared by the field and the options, so that names line up on the same side in both.
  const aligned = isArabic ? styles.arabic : styles.english;
  // Closes the menu as well as reporting the area, since the parent can't reach the open state.
  const take = (area: Area) => {
    open(false);
    choose(area);
  };
  return (
    <View style={styles.strip}>
      <Touchable role="button" aria-expanded={isOpen} style={[styles.field, isArabic && styles.mirrored]} onPress={() => open(!isOpen)}>
        <Text numberOfLines={1} style={[styles.name, aligned]}>
          {shown}
        </Text>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color="#666666" />
      </Touchable>
      {isOpen && (
        <View style={styles.panel}>
          <ScrollView role="menu" bounces={false} showsVerticalScrollIndicator={false} style={styles.list}>
            {areas.map(area => (
              <Pressable
                key={area.id}
                role="menuitem"
                style={({ pressed }) => [styles.option, pressed && styles.pressed]}
                onPress={() => take(area)}
              >
                <Text style={[styles.name, aligned]}>{nameOf(area)}</Text>
              </Pressable>
            ))}
          </ScrollView>
        </View>
      )}
    </View>
  );
}

/**
 * The thin line under the field and under every option.
 */
const lined = { borderBottomWidth: 1, borderColor: '#dddddd' };
/**
 * The panel starts at 62 in a strip 70 high and so hangs over whatever follows. The strip's zIndex
 * keeps it above those later siblings, and the list's limit of a third of the column's height
 * makes a long menu scroll.
 */
const defaults = {
  strip: { height: 70, justifyContent: 'center', paddingHorizontal: 16, zIndex: 1 },
  field: { ...lined, flexDirection: 'row', alignItems: 'center', minHeight: 46 },
  mirrored: { flexDirection: 'row-reverse' },
  panel: {
    position: 'absolute',
    top: 62,
    left: 16,
    right: 16,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: '#e07b1f',
    borderRadius: 15,
    backgroundColor: white,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.2)',
  },
  list: { maxHeight: column.height / 3 },
  option: { ...lined, flexDirection: 'row', alignItems: 'center', minHeight: 46, paddingVertical: 6, paddingHorizontal: 14 },
  pressed: { backgroundColor: '#fdf0e3' },
  name: { flex: 1, fontSize: 15, fontWeight: '400', lineHeight: 24, color: '#666666' },
  english: { textAlign: 'left', writingDirection: 'ltr' },
  arabic: { textAlign: 'right', writingDirection: 'rtl' },
} as const;
