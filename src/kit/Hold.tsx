import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { say, type Pair } from '../runtime/language';
import { Here, useHere } from '../runtime/screens/source';
import { holds } from '../runtime/screens/stack';
import { look } from '../theme';
import { Opened } from './Opened';

interface Holder {
  readonly no: number;
  back?(): void;
}
let made = 0;
/** What is drawn over all screens and the bottom bar, by who holds the app with it. */
const drawings = observable.map<Holder, ReactNode>({}, { deep: false });

interface Props {
  label: Pair;
  look?: string;
  /** What going back does, where it may. */
  back?(): void;
  children: ReactNode;
}

/** Holds the whole app while it is drawn: nobody goes back, and links from outside wait. */
export function Hold({ label, look: classes = 'holdBox', back, children }: Props) {
  const here = useHere();
  const [hold] = useState<Holder>(() => ({ no: ++made }));
  useLayoutEffect(() => {
    hold.back = back;
    runInAction(() =>
      drawings.set(
        hold,
        <Here value={here}>
          <Opened role="dialog" label={say(label)} look={classes}>
            {children}
          </Opened>
        </Here>,
      ),
    );
  });
  useLayoutEffect(() => {
    runInAction(() => holds.push(hold));
    return () =>
      runInAction(() => {
        holds.remove(hold);
        drawings.delete(hold);
      });
  }, [hold]);
  return null;
}

/** Where the app draws what holds it: the latest on top, the others as they were. */
export const Holds = observer(() =>
  [...drawings].map(([{ no }, drawing]) => (
    <View key={no} style={look('overlay overlayDimmed').container}>
      {drawing}
    </View>
  )),
);
