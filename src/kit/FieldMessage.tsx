import { useContext, useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { Pair } from '../runtime/language';
import { required } from '../runtime/screens/field';
import { ScrollContext } from './Scroll';
import { Text } from './Text';

interface Props {
  id: string;
  /** The field's name: spoken before the text, since several fields can be wrong at once. */
  label: Pair;
  when: unknown;
  text?: Pair;
}

/** Says under a field what is wrong with it, while it is; whoever pressed a button further down is led there. */
export function FieldMessage({ id, label, when, text = required }: Props) {
  const end = useContext(ScrollContext);
  const message = useRef<View>(null);
  const said = useRef({ when, times: 0 }).current;
  if (said.when !== when) Object.assign(said, { when, times: said.times + 1 }); // what is said again is heard again
  useEffect(() => {
    if (message.current) end.reveal(message.current);
  }, [end, when]);
  return when ? (
    <View key={said.times} ref={message} role="alert">
      <Text look="spokenOnly" text={[`(${label[0]}) `, `(${label[1]}) `]} />
      <View id={id}>
        <Text look="fieldMessage" text={[text[0].trimEnd(), text[1].trimEnd()]} />
      </View>
    </View>
  ) : null;
}
