/*
 * Makes words within a text work as a link: a press and the Enter key both call the begin that
 * useFlow makes from run.
 */
import { observer } from 'mobx-react-lite';
import type { KeyboardEvent } from 'react';
import { Text as Words } from 'react-native';
import type { Screen } from '../runtime/screens/stack';
import { look } from '../theme';
import { useFlow } from './useFlow';

interface Props {
  text: string;
  run: (here: Screen) => unknown;
  look?: string;
}

/** Words within a text that lead somewhere. */
export const Link = observer(({ text, run, look: classes = '' }: Props) => {
  const { begin } = useFlow(run);
  // The cast is needed because React Native's types for Text don't know these keyboard props.
  const onKeyboards = { tabIndex: 0, onKeyDown: ({ key }: KeyboardEvent) => key === 'Enter' && begin() } as object;
  return (
    <Words {...onKeyboards} role="link" style={look(`Text ${classes}`).text} onPress={begin}>
      {text}
    </Words>
  );
});
