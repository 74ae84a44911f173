import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { run } from '../runtime/flow';
import { say, type Pair } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import { look } from '../theme';
import type { Bound } from './bound';
import { Row } from './Container';
import { Icon } from './Icon';
import { Text } from './Text';

interface Props<Of extends Domain> extends Bound<Of, boolean> {
  label: Pair;
  changed?: () => unknown;
  look?: string;
}

export const CheckBox = observer(<Of extends Domain>({ of, at, label, changed, look: classes = '' }: Props<Of>) => {
  const isTicked = !!of[at];
  const toggle = () => {
    of[at] = !isTicked as Of[typeof at];
    if (changed) void run(changed);
  };
  return (
    <Pressable role="checkbox" aria-checked={isTicked} aria-label={say(label)} onPress={toggle} style={look(`CheckBox ${classes}`).container}>
      <Row>
        <View style={look(isTicked ? 'tickBox tickBoxTicked' : 'tickBox').container}>{isTicked && <Icon name="check" size={18} color="#fff" />}</View>
        <Text look={`CheckBox ${classes}`} text={label} />
      </Row>
    </Pressable>
  );
}) as <Of extends Domain>(props: Props<Of>) => ReactNode;
