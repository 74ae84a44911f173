import { observer } from 'mobx-react-lite';
import { useRef, type ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { language } from '../runtime/language';

/** What is wider than its place scrolls sideways, from where reading begins. */
export const Across = observer(({ children }: { children: ReactNode }) => {
  const strip = useRef<ScrollView>(null);
  const begin = () => language.code === 'ar' && strip.current?.scrollToEnd({ animated: false });
  return (
    <ScrollView ref={strip} horizontal tabIndex={0} contentContainerStyle={{ flexGrow: 1 }} onContentSizeChange={begin}>
      {children}
    </ScrollView>
  );
});
