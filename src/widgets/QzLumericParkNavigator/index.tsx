/*
 * Draws a park plan larger than the window inside two scroll views, with a touchable rectangle for
 * each area, a name picker above and two action buttons below. One state holds the chosen area; it
 * selects the overlay picture, the pressed rectangle and the picker's text. The picker and the
 * initial selection go through goTo, which also scrolls to the area, whereas touching a rectangle
 * only chooses it, as it is already in view.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { Image, part } from '../../kit';
import { Touchable } from '../../kit/Touchable';
import { column, white } from '../../theme';
import type { PictureName } from '../../theme/pictures';
import { useAction, useStyles, type Action, type Expression, type Picture, type Style } from '../widget';
import { AreaPicker } from './AreaPicker';
import { areasWith, areaWith, LUMERINC_PARK_MAP, plan, type Area, type Overlay } from './areas';

/**
 * One optional picture per overlay name, so that a chosen area's overlay can be used directly as
 * the property's key.
 */
type Overlays = { [name in Overlay]?: Picture };
interface Properties extends Overlays {
  /** "ar" shows Arabic names; without a language there is no picker. */
  mapLocale: string;
  /** The plan of the park. */
  imageURL: Picture;
  /** Ids of areas; the first one is chosen at the start. */
  selectedID?: Expression;
  selectedAreaName?: Expression;
  /**
   * Stands in the picker until an area is chosen, and also when the chosen area's name in the
   * current language is empty.
   */
  mapPlaceholder?: Expression;
  /** Ids of the areas that the picker offers, in this order; without any it offers all. */
  dropDownOptions?: Expression;
  firstBtn: string;
  secondBtn: string;
  onClickBtnOne?: Action;
  onClickBtnTwo?: Action;
  style?: Style;
}
/**
 * Areas 1 to 18 have their name written on the plan. The others are bare rectangles, though a
 * screen reader still hears their names.
 */
const isLabelled = ({ id }: Area) => Number(id) <= 18;
/**
 * In milliseconds, from mounting to the first choice. It gives the window time to report its size,
 * which goTo needs.
 */
const firstChoice = 200;
/** With its frame. On a small phone a third of the screen beside and above it would leave no room for it. */
const place = { width: 216, height: 160 };

/** The themed park's plan: touch a place, or find it by its name. */
export const QzLumericParkNavigator = part(function QzLumericParkNavigator(properties: Properties) {
  // Keeps these as they were at the first render; later changes to them have no effect. The
  // actions and the overlay pictures are read from the current properties instead.
  const [{ mapLocale, imageURL, selectedID, mapPlaceholder, dropDownOptions, firstBtn, secondBtn }] = useState(properties);
  const styles = useStyles(defaults);
  const [chosen, choose] = useState<Area>();
  // The outer view scrolls vertically and the inner one sideways, so one jump takes a call to
  // each.
  const [down, across] = [useRef<ScrollView>(null), useRef<ScrollView>(null)];
  // The window's last reported size, with the column's size until the first layout. A ref will do,
  // as only goTo reads it and nothing has to be drawn again.
  const seen = useRef<{ width: number; height: number }>(column);
  const [first, second] = [useAction(properties.onClickBtnOne), useAction(properties.onClickBtnTwo)];
  const isArabic = mapLocale === 'ar';
  const nameOf = ({ name }: Area) => name[isArabic ? 1 : 0];
  /** A car park's second rectangle is called like its first. */
  const spokenName = ({ overlay }: Area) => nameOf(LUMERINC_PARK_MAP.find(area => area.overlay === overlay)!);
  // Worked out once, so the menu gets the same list on every render.
  const [offered] = useState(() => areasWith(dropDownOptions?.value));

  // Chooses the area and scrolls it into view. Undefined, which an unknown or absent id yields,
  // changes nothing.
  function goTo(area: Area | undefined) {
    if (!area) return;
    choose(area);
    // The space left before the area: a third of the column, but no more than leaves room for the
    // place itself. With a column 390 wide and a window of 330, that is the smaller of 130 and 330
    // - 216 = 114. A window smaller than the place gives 0, not a negative number.
    const room = (side: 'width' | 'height') => Math.min(column[side] / 3, Math.max(0, seen.current[side] - place[side]));
    // With 114 beside, an area starting at 155 is nearer than 171 to the edge and scrolls to 0,
    // while one at 1500 scrolls to 1386.
    const [beside, above] = [room('width'), room('height')];
    // What begins nearer to the plan's edge is seen from there.
    across.current?.scrollTo({ x: area.x1 < 1.5 * beside ? 0 : area.x1 - beside });
    // An area close to the top would give a negative offset, so it stops at 0.
    down.current?.scrollTo({ y: Math.max(0, area.y1 - above) });
  }
  // Runs once after mounting. From "27,26" it takes 27; without a selection it looks up an empty
  // id, finds nothing and leaves the plan unmoved. Unmounting earlier cancels the timer.
  useEffect(() => {
    const timer = setTimeout(() => goTo(areaWith(selectedID?.value?.split(',')[0] ?? '')), firstChoice);
    return () => clearTimeout(timer);
  }, []);

  // Shared by both scroll views, so that they move as one surface without bars or bouncing.
  const still = { bounces: false, showsHorizontalScrollIndicator: false, showsVerticalScrollIndicator: false };
  return (
    <View style={styles.card}>
      {!!mapLocale && (
        <AreaPicker
          areas={offered}
          nameOf={nameOf}
          shown={(chosen && nameOf(chosen)) || (mapPlaceholder?.value ?? '')}
          isArabic={isArabic}
          choose={goTo}
        />
      )}
      <ScrollView ref={down} {...still} style={styles.window} onLayout={event => (seen.current = event.nativeEvent.layout)}>
        <ScrollView ref={across} horizontal {...still}>
          <View style={plan}>
            <Layer of={imageURL} />
            {chosen && <Layer of={properties[chosen.overlay]} />}
            {LUMERINC_PARK_MAP.map(area => (
              <Touchable
                key={area.id}
                role="button"
                aria-label={spokenName(area)}
                aria-pressed={area === chosen}
                style={[
                  styles.area,
                  { left: area.x1, top: area.y1 + (isArabic && area.id === '3' ? 16 : 0), width: area.width, height: area.height },
                ]}
                onPress={() => choose(area)}
              >
                {isLabelled(area) && <Text style={styles.label}>{nameOf(area)}</Text>}
              </Touchable>
            ))}
          </View>
        </ScrollView>
      </ScrollView>
      <View style={[styles.gates, isArabic && styles.mirrored]}>
        {(
          [
            [firstBtn, first],
            [secondBtn, second],
          ] as const
        ).map(([caption, run]) => (
          <Touchable key={caption} role="button" style={styles.gate} onPress={run}>
            <Text style={styles.caption}>{caption}</Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
});

/** A picture as large as the plan. */
function Layer({ of }: { of: Picture | undefined }) {
  const value = of?.value;
  // An overlay that wasn't supplied, or has no value yet, simply draws nothing.
  if (!value) return null;
  // An object carries the picture's address; any other value is taken as the name of one of the
  // theme's pictures.
  const source = typeof value === 'object' ? { source: value.uri } : { name: value as PictureName };
  return (
    <View style={layer}>
      <Image {...source} style={plan} />
    </View>
  );
}

/**
 * Pinned to the plan's corner, so that picture and rectangles share an origin, and it takes no
 * touches itself.
 */
const layer = { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' } as const;
const orange = '#ad5000';
/**
 * The window gets the height that the picker and the buttons leave over, and that is the height
 * goTo reckons with.
 */
const defaults = {
  card: { flex: 1, margin: 25, borderRadius: 25, backgroundColor: white, boxShadow: '0 2px 10px rgba(0, 0, 0, 0.18)' },
  window: { flex: 1 },
  area: { position: 'absolute' },
  label: {
    flexShrink: 0,
    padding: 5,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: orange,
    opacity: 0.9,
    color: white,
    fontSize: 13,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  gates: {
    flexDirection: 'row',
    minHeight: 50,
    overflow: 'hidden',
    borderBottomLeftRadius: 25,
    borderBottomRightRadius: 25,
    backgroundColor: orange,
  },
  mirrored: { flexDirection: 'row-reverse' },
  gate: { flex: 1, justifyContent: 'center', padding: 8 },
  caption: { color: white, fontSize: 14, fontWeight: '400', textAlign: 'center' },
} as const;
