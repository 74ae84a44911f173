/*
 * Lays out a few options side by side as radio buttons or chips and writes the pressed one's key
 * to an object's attribute. The options come from the caller or, failing that, from the attribute
 * itself. Which one is marked is worked out from the attribute at each render, so there is no
 * local state to keep in step.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { Pair } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import type { Choices } from '../runtime/objects/fields';
import { look } from '../theme';
import { choose, type Bound } from './bound';
import { choicesOf } from './choices';
import { Row } from './Container';
import { Field } from './Field';
import { Mark } from './Mark';

interface Props<Of extends Domain> extends Bound<Of, string | undefined> {
  label: Pair;
  labelHidden?: boolean;
  /** Fewer or other choices than the attribute's enumeration. */
  options?: Choices;
  /** What holds while nothing is chosen. */
  start?: string;
  /** As chips: a filter above a list, or a quick choice. */
  chips?: boolean;
  /**
   * Handed on to choose together with the new key.
   */
  onChange?: () => unknown;
  look?: string;
}

/** A few choices, all in sight. */
export const RadioRow = observer(
  <Of extends Domain>({
    of,
    at,
    label,
    labelHidden,
    options = choicesOf(of, at),
    start,
    chips,
    onChange,
    look: classes = '',
  }: Props<Of>) => (
    <Field kind="RadioGroup" of={of} at={at} label={label} labelHidden={labelHidden}>
      <Row role="radiogroup" label={label} look={chips ? 'choiceChips' : 'radioRow'}>
        {Object.entries(options).map(([key, text]) => {
          // Start merely marks an option while the attribute is unset; nothing is written until a
          // press. With start 'a' and no value, 'a' looks chosen though the attribute is still
          // undefined; once it holds 'b', start no longer counts.
          const isOn = (of[at] ?? start) === key;
          // Chips show their state by the look of the whole control, radio buttons by the round
          // mark drawn inside them.
          const kind = !chips ? 'RadioButtons' : isOn ? 'choiceChip choiceChipHere' : 'choiceChip';
          return (
            <Mark
              key={key}
              role="radio"
              isOn={isOn}
              label={text}
              look={`${kind} ${classes}`}
              onPress={() => choose(of, at, key || undefined, onChange)}
            >
              {!chips && <View style={look(isOn ? 'radioMark radioMarkChosen' : 'radioMark').container} />}
            </Mark>
          );
        })}
      </Row>
    </Field>
  ),
) as <Of extends Domain>(props: Props<Of>) => ReactNode;
