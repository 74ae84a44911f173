/*
 * Boxes that take their style from class names and their spoken label from a pair of texts; one
 * leaves the arrangement to its look, the other sets its children side by side.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { observer } from 'mobx-react-lite';
import { language, say, type Pair } from '../runtime/language';
import { look } from '../theme';
import { Box } from './plain';

interface Props {
  look?: string;
  label?: Pair;
  /** What stands in it is written in this one, where that isn't the app's. */
  language?: 'en' | 'ar';
  role?: 'group' | 'img' | 'status' | 'alert' | 'list' | 'listitem' | 'radiogroup' | 'tablist' | 'navigation' | 'main' | 'banner';
  children?: ReactNode;
}

export const Container = ({ look: classes = '', label, role, language: own, children }: Props) => (
  <Box role={role as 'group'} aria-label={label && say(label)} accessibilityLanguage={own} style={look(classes).container}>
    {children}
  </Box>
);

/**
 * Callers write children in reading order once: a, b stands as a b in English and b a in Arabic.
 * The look follows these in the style list, so a class can override them.
 */
const along = StyleSheet.create({
  en: { flexDirection: 'row', alignItems: 'center' },
  ar: { flexDirection: 'row-reverse', alignItems: 'center' },
});
/** Children side by side in reading order. */
export const Row = observer(({ look: classes = '', label, role, language: own, children }: Props) => (
  <Box
    role={role as 'group'}
    aria-label={label && say(label)}
    accessibilityLanguage={own}
    style={[along[language.code], look(classes).container]}
  >
    {children}
  </Box>
));
