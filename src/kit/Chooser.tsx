import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { say, type Pair } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import { internals } from '../runtime/objects/types';
import { choose, type Bound } from './bound';
import { ChoiceBox, type ChoiceProps } from './ChoiceBox';

interface Props<Of extends Domain, Item extends Domain> extends Bound<Of, Item | undefined>, ChoiceProps {
  /** The objects to choose from; nothing while they are on their way. */
  from?: readonly Item[];
  /** What people read of an object. */
  children: (item: Item) => Pair | string | undefined;
}

/** Links the object to one of others. */
export const Chooser = observer(
  <Of extends Domain, Item extends Domain>({ of, at, from = [], children, onChange, ...box }: Props<Of, Item>) => {
    const chosen = of[at] as Item | undefined;
    const listed = chosen && !from.includes(chosen) ? [chosen, ...from] : from;
    const options = listed.flatMap(item => {
      const text = children(item);
      return text ? { key: item[internals].id, text: typeof text === 'string' ? text : say(text) } : []; // an empty object is no choice
    });
    return (
      <ChoiceBox
        {...box}
        kind="ReferenceSelector"
        of={of}
        at={at}
        options={options}
        chosen={chosen?.[internals].id}
        choose={key =>
          choose(
            of,
            at,
            listed.find(item => item[internals].id === key),
            onChange,
          )
        }
      />
    );
  },
) as <Of extends Domain, Item extends Domain>(props: Props<Of, Item>) => ReactNode;
