import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { say, type Pair } from '../runtime/language';
import { ScreenContext, useScreen } from '../runtime/screens/source';
import { modals } from '../runtime/screens/stack';
import { look } from '../theme';
import { DialogBox } from './DialogBox';

interface OpenModal {
  readonly no: number;
  back?(): void;
}
let made = 0;
/** What is drawn over all screens and the bottom bar, by who holds the app with it. */
const drawings = observable.map<OpenModal, ReactNode>({}, { deep: false });

interface Props {
  label: Pair;
  look?: string;
  /** What going back does, where it may. */
  back?(): void;
  children: ReactNode;
}

/** Holds the whole app while it is drawn: nobody goes back, and links from outside wait. */
export function Modal({ label, look: classes = 'holdBox', back, children }: Props) {
  const here = useScreen();
  const [modal] = useState<OpenModal>(() => ({ no: ++made }));
  useLayoutEffect(() => {
    modal.back = back;
    runInAction(() =>
      drawings.set(
        modal,
        <ScreenContext value={here}>
          <DialogBox role="dialog" label={say(label)} look={classes}>
            {children}
          </DialogBox>
        </ScreenContext>,
      ),
    );
  });
  useLayoutEffect(() => {
    runInAction(() => modals.push(modal));
    return () =>
      runInAction(() => {
        modals.remove(modal);
        drawings.delete(modal);
      });
  }, [modal]);
  return null;
}

/** Where the app draws what holds it: the latest on top, the others as they were. */
export const ModalHost = observer(() =>
  [...drawings].map(([{ no }, drawing]) => (
    <View key={no} style={look('overlay overlayDimmed').container}>
      {drawing}
    </View>
  )),
);
