/*
 * Turns an enumeration into rows for a `ChoiceBox` and passes the key of the picked one on to
 * `choose`.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { say } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import type { Choices } from '../runtime/objects/fields';
import { choose, type Bound } from './bound';
import { ChoiceBox, type ChoiceProps } from './ChoiceBox';
import { choicesOf } from './choices';

/**
 * The `none` row of `ChoiceBox` has an empty key, which is handed on as undefined to take the
 * value away.
 */
interface Props<Of extends Domain> extends Bound<Of, string | undefined>, ChoiceProps {
  /** Fewer or other choices than the attribute's enumeration. */
  options?: Choices;
}

/** The choices of an enumeration; its key is what the attribute holds. */
export const DropDown = observer(<Of extends Domain>({ of, at, options = choicesOf(of, at), onChange, ...box }: Props<Of>) => {
  // Rows follow the order of the object's entries, where JavaScript puts integer-like keys first.
  const rows = Object.entries(options).map(([key, text]) => ({ key, text: say(text) }));
  return (
    <ChoiceBox
      {...box}
      kind="DropDown DropDownVertical"
      of={of}
      at={at}
      options={rows}
      chosen={of[at] as string | undefined}
      choose={key => choose(of, at, key || undefined, onChange)}
    />
  );
}) as <Of extends Domain>(props: Props<Of>) => ReactNode;
