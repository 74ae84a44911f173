import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { language, say, type Pair } from '../runtime/language';
import { look } from '../theme';
import { Words } from './plain';

interface Props {
  look?: string;
  /** The part of the look that it wears. */
  part?: 'text' | 'caption' | 'label' | 'item' | 'selectedItem';
  /** A text for people, or children. */
  text?: Pair | string;
  role?: 'heading' | 'alert' | 'status' | 'link';
  level?: 1 | 2 | 3;
  /** How many times as large it may become for people who read large letters, where there is little room. */
  grows?: number;
  /** The one that it is written in, where that isn't the app's. */
  language?: 'en' | 'ar';
  /** Can be copied; in a browser every text can. */
  selectable?: boolean;
  children?: ReactNode;
}
/** Texts stand where their language begins. */
export const aligned = StyleSheet.create({
  en: { textAlign: 'left', writingDirection: 'ltr' },
  ar: { textAlign: 'right', writingDirection: 'rtl' },
  /** Among Arabic texts a name in Latin letters or a number keeps its own direction. */
  foreign: { textAlign: 'right', writingDirection: 'ltr' },
});

export const arabicLetter = /[\u0600-\u06ff]/;
const isForeign = (text?: string) => language.code === 'ar' && !!text && !arabicLetter.test(text);

export const Text = observer(
  ({ look: classes = 'body', part = 'text', text, role, level, grows, language: own, selectable, children }: Props) => {
    const said = typeof text === 'object' ? say(text) : text;
    return (
      <Words
        role={role}
        aria-level={role === 'heading' ? (level ?? 2) : undefined}
        maxFontSizeMultiplier={grows}
        accessibilityLanguage={own}
        selectable={selectable}
        style={[aligned[own ?? (isForeign(said) ? 'foreign' : language.code)], look(`Text ${classes}`)[part]]}
      >
        {said}
        {children}
      </Words>
    );
  },
);
