import { useContext, useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { Pair } from '../runtime/language';
import { required } from '../runtime/screens/field';
import { Ends } from './Scroll';
import { Text } from './Text';

/** Says under a field what is wrong with it, while it is; whoever pressed a button further down is led there. */
export function FieldMessage({ when, text = required }: { when: unknown; text?: Pair }) {
  const end = useContext(Ends);
  const message = useRef<View>(null);
  useEffect(() => {
    if (message.current) end.reveal(message.current);
  }, [end, when]);
  return when ? (
    <View ref={message}>
      <Text look="fieldMessage" role="alert" text={[text[0].trimEnd(), text[1].trimEnd()]} />
    </View>
  ) : null;
}
