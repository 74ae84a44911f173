import { useState } from 'react';
import { say, type Pair } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import { part } from '../runtime/screens/Screens';
import type { IconName } from '../theme/icons';
import { ChoiceSheet, type Option } from './ChoiceSheet';
import { ValueBox } from './ValueBox';

export interface ChoiceProps {
  label: Pair;
  labelHidden?: boolean;
  placeholder?: Pair;
  /** The first choice, which takes the value away; where no label is seen, it says what the empty field is for. */
  none?: Pair;
  /** What is wrong with it, where the form itself keeps that. */
  wrong?: Pair | false;
  onChange?: () => unknown;
  look?: string;
}
interface Props extends Omit<ChoiceProps, 'onChange'> {
  icon?: IconName;
  of: Domain;
  at: string;
  kind: string;
  options: readonly Option[];
  chosen?: string;
  /** What a long list shows first while nothing is chosen. */
  begin?: string;
  choose(key: string): void;
}

/** A field whose value is chosen from a list. */
export const ChoiceBox = part(({ icon = 'chevron-down', options, none, chosen, begin, choose, ...box }: Props) => {
  const [isOpen, show] = useState(false);
  const take = (key: string) => {
    show(false);
    choose(key);
  };
  return (
    <>
      <ValueBox
        placeholder={box.labelHidden ? none : undefined}
        {...box}
        icon={icon}
        text={options.find(({ key }) => key === chosen)?.text}
        isOpen={isOpen}
        open={() => show(true)}
      />
      {isOpen && (
        <ChoiceSheet
          title={box.label}
          options={none ? [{ key: '', text: say(none) }, ...options] : options}
          chosen={chosen}
          begin={begin}
          choose={take}
          back={() => show(false)}
          look={`${box.kind} ${box.look ?? ''}`}
        />
      )}
    </>
  );
});
