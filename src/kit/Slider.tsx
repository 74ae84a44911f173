/*
 * A slider with one thumb, or two for a range, that writes stepped numbers to attributes of an
 * object. The ground takes all touches: the grant picks a thumb, moves write through it, and the
 * release leaves the field. Keyboard and screen reader come in through SliderThumb, which shares
 * the same enter and write. Positions are derived from the attributes at each render; the refs
 * hold just what a gesture needs and cause no rendering.
 */
import { observer } from 'mobx-react-lite';
import { useRef, type ReactNode } from 'react';
import { View, type GestureResponderEvent } from 'react-native';
import { runFlow } from '../runtime/flow';
import { language, say, type Pair } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import { clearFieldError, enterField, leaveField } from '../runtime/screens/field';
import { look } from '../theme';
import type { AttributeOf, Bound } from './bound';
import { Row } from './Container';
import { Field } from './Field';
import { SliderThumb } from './SliderThumb';
import { Text } from './Text';

interface Props<Of extends Domain> extends Bound<Of, number | undefined> {
  /** The attribute of a second thumb, where the person chooses a range. */
  until?: AttributeOf<Of, number | undefined>;
  label: Pair;
  from?: number;
  to: number;
  step?: number;
  /** The change flow: it runs when the person lets go. */
  onChange?: () => unknown;
  look?: string;
}

/** A number to slide to, or a range of them, rising in the direction of reading. */
export const Slider = observer(
  <Of extends Domain>({ of, at, until, label, from = 0, to, step = 1, onChange, look: classes = '' }: Props<Of>) => {
    const width = useRef(1);
    // Undefined while it is still open which of two thumbs the finger wants.
    const movedThumb = useRef<number>(undefined);
    const began = useRef(0);
    const { bar, fill, icon } = look(`Slider ${classes}`);
    const isArabic = language.code === 'ar';
    const thumbs = until ? [at, until] : [at];
    // An unset first thumb stands at from and an unset second one at to, so an untouched range
    // spans everything.
    const values = thumbs.map((thumb, no) => (of[thumb] as number | undefined) ?? (no ? to : from));
    const size = icon?.width as number;

    const enter = (no: number) =>
      enterField({ of, at: thumbs[no]!, before: of[thumbs[no]!], onChange: onChange && (() => runFlow(onChange)) });
    // Rounds to the nearest step counted from from, then clamps. With from 0 and step 0.1, 0.32
    // becomes 3 steps, 0.30000000000000004, and toFixed makes it 0.3. Clamping comes last, so the
    // end can be reached even off the step grid: from 0 to 10 by 4, 10 rounds to 12 and is held at
    // 10. It also turns an infinite value into the limit.
    const stepped = (value: number, least = from, most = to) =>
      Number(Math.min(most, Math.max(least, from + Math.round((value - from) / step) * step)).toFixed(6)); // 0.1 + 0.2 is 0.3 to people
    const write = (no: number, value: number) => {
      // Each thumb is bounded by the other, so they can meet but not cross. With a single thumb
      // values[1] is undefined, and the default limit, to, applies.
      of[thumbs[no]!] = stepped(value, no ? values[0] : from, no ? to : values[1]) as Of[typeof at];
      clearFieldError(of, thumbs[no]!);
    };
    const touched = ({ nativeEvent }: GestureResponderEvent) => {
      // A thumb's centre travels the width less one thumb. With width 220, size 20 and a range of
      // 0 to 100, a touch at 60 gives 50 / 200, so 25, or 75 in Arabic. Near the edges the result
      // can fall outside the range; write clamps it.
      const way = (nativeEvent.locationX - size / 2) / (width.current - size);
      return from + (isArabic ? 1 - way : way) * (to - from);
    };
    // Must come before write, since enter records the value from before the change.
    const hold = (no: number) => {
      movedThumb.current = no;
      enter(no);
    };
    /** The finger takes the nearer thumb; where it lies on both, its way will tell which one it wants. */
    const take = (event: GestureResponderEvent) => {
      const value = (began.current = touched(event));
      // Half a thumb's width in units of the value: 10 * 100 / 200 = 5 for the sizes above.
      const reach = ((size / 2) * (to - from)) / (width.current - size);
      movedThumb.current = undefined;
      // With both thumbs at 50, a touch at 52 is within reach of both, so nothing is held or
      // written yet and slide decides.
      if (until && values.every(thumb => Math.abs(value - thumb) <= reach)) return;
      // Otherwise the midpoint divides them: with thumbs at 20 and 60, a touch at 45 takes the
      // second, and one at exactly 40 the first.
      hold(until && value > (values[0]! + values[1]!) / 2 ? 1 : 0);
      write(movedThumb.current!, value);
    };
    const slide = (event: GestureResponderEvent) => {
      const value = touched(event);
      if (movedThumb.current === undefined) {
        // Waits until the finger has moved on to another step, so that a slight tremble doesn't
        // choose the thumb. Going up then takes the second, going down the first.
        if (stepped(value) === stepped(began.current)) return;
        hold(value > began.current ? 1 : 0);
      }
      write(movedThumb.current!, value);
    };

    // Clamped for drawing, so a stored value beyond the range puts its thumb at the end of the
    // bar.
    const places = values.map(value => `${(100 * (Math.min(to, Math.max(from, value)) - from)) / (to - from)}%` as const);
    const [begin, end] = isArabic ? (['right', 'left'] as const) : (['left', 'right'] as const);
    return (
      <Field kind="SliderField" of={of} at={at} label={label}>
        <View
          style={look('sliderGround').container}
          onLayout={event => (width.current = event.nativeEvent.layout.width)}
          onStartShouldSetResponder={() => true}
          onResponderTerminationRequest={() => false}
          onResponderGrant={take}
          onResponderMove={slide}
          onResponderRelease={() => void leaveField()}
        >
          <View style={[bar, { marginHorizontal: size / 2, pointerEvents: 'none' }]}>
            <View
              style={[
                fill,
                { position: 'absolute', height: '100%', [begin]: until ? places[0] : 0, [end]: `${100 - parseFloat(places.at(-1)!)}%` },
              ]}
            />
            {places.map((place, no) => (
              <SliderThumb
                key={no}
                label={until ? [`${label[0]}, ${no ? 'to' : 'from'}`, `${label[1]}، ${no ? 'إلى' : 'من'}`] : label}
                value={values[no]!}
                from={from}
                to={to}
                enter={() => enter(no)}
                move={steps => write(no, values[no]! + steps * step)}
                style={[
                  icon,
                  {
                    position: 'absolute',
                    top: ((bar?.height as number) - size) / 2,
                    [begin]: place,
                    transform: [{ translateX: isArabic ? size / 2 : -size / 2 }],
                  },
                ]}
              />
            ))}
          </View>
        </View>
        <Row look="sliderValues">
          <Text look="sliderEnd" text={String(from)} />
          <Text look="sliderValue" text={say([values.join(' to '), values.join(' إلى ')])} />
          <Text look="sliderEnd" text={String(to)} />
        </Row>
      </Field>
    );
  },
) as <Of extends Domain>(props: Props<Of>) => ReactNode;
