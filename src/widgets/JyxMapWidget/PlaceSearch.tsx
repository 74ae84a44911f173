/*
 * Suggests places while a person types and hands the position of the chosen one to found. Each new
 * text goes through change, which waits for a pause in the typing, asks suggest and shows the
 * answer only if the text hasn't changed since. A touch on a suggestion goes through choose, which
 * empties the box by way of change and then asks positionOf for the coordinate.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, Text, TextInput, View } from 'react-native';
import { log, withProgress } from '../../runtime';
import { hairline, ink, quiet, white } from '../../theme';
import type { Coordinate } from '../map/region';
import { tell, useStyles } from '../widget';
import { positionOf, suggest, type Service, type Suggestion } from './places';

interface Properties {
  service: Service;
  found(at: Coordinate): void;
}
/**
 * Counted without the blanks at both ends: "ab " asks nothing, "abc" does.
 */
const leastLetters = 3;
/**
 * Milliseconds without a change before the service is asked, so quick typing costs one request and
 * not one for each letter.
 */
const pause = 300;

const texts = {
  en: {
    search: 'Search',
    nothing: 'Nothing found',
    failed: 'The search is not available, try again later',
    nowhere: 'This place has no position on the map',
  },
  ar: {
    search: 'بحث',
    nothing: 'لا توجد نتائج',
    failed: 'البحث غير متوفر، حاول مرة أخرى لاحقًا',
    nowhere: 'لا يوجد موقع لهذا المكان على الخريطة',
  },
};

/** Finds a place by its name. */
export function PlaceSearch({ service, found }: Properties) {
  const styles = useStyles(defaults);
  const isEnglish = service.language === 'en';
  // A language other than "en" gets the Arabic texts, and the alignment below follows the same
  // test.
  const say = texts[isEnglish ? 'en' : 'ar'];
  const [text, type] = useState('');
  const [suggestions, show] = useState<Suggestion[]>([]);
  /** Why nothing is suggested. */
  const [trouble, setTrouble] = useState<'nothing' | 'failed'>();
  // The number of the latest change. Answers may arrive out of order: if change 4 is answered
  // after change 5 was made, 4 is no longer the newest and its answer is dropped.
  const newest = useRef(0);

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a search that still waits when the box goes away; a request already sent runs on.
  useEffect(() => () => clearTimeout(timer.current), []);

  function change(input: string) {
    // Counted up before the length is looked at, so that emptying the box also outdates an answer
    // that is still on its way.
    const own = ++newest.current;
    type(input);
    setTrouble(undefined);
    clearTimeout(timer.current);
    if (input.trim().length < leastLetters) return show([]);
    timer.current = setTimeout(async () => {
      try {
        const answer = await suggest(input, service);
        if (own !== newest.current) return;
        show(answer);
        if (!answer.length) setTrouble('nothing');
      } catch (error) {
        // An outdated failure is logged too, but only the newest one is shown to the person.
        log.warning('No places were suggested', error);
        if (own === newest.current) setTrouble('failed');
      }
    }, pause);
  }

  async function choose(suggestion: Suggestion) {
    // Clears the text and the list, stops the timer and outdates open requests before the position
    // is asked for, so no late list can open over the map.
    change('');
    try {
      const at = await withProgress(() => positionOf(suggestion, service)); // the map isn't there yet
      // A place without a position isn't a failure: the person is told so, and found isn't called.
      if (at) found(at);
      else tell(say.nowhere);
    } catch (error) {
      log.warning('A place was not found', error);
      tell(say.failed);
    }
  }
  const aligned = isEnglish ? styles.english : styles.arabic;
  return (
    <View style={styles.box}>
      <TextInput
        autoFocus
        role="searchbox"
        aria-label={say.search}
        placeholder={say.search}
        placeholderTextColor={quiet}
        returnKeyType="search"
        value={text}
        onChangeText={change}
        style={[styles.input, aligned]}
      />
      {trouble && (
        <Text role="alert" style={[styles.trouble, styles.secondary, aligned]}>
          {say[trouble]}
        </Text>
      )}
      {suggestions.length > 0 && (
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.list}>
          {suggestions.map(suggestion => (
            <Pressable
              key={suggestion.place_id}
              role="button"
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
              onPress={() => void choose(suggestion)}
            >
              <Text numberOfLines={1} style={[styles.main, aligned]}>
                {suggestion.structured_formatting.main_text}
              </Text>
              <Text numberOfLines={1} style={[styles.secondary, aligned]}>
                {suggestion.structured_formatting.secondary_text}
              </Text>
            </Pressable>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const defaults = {
  box: {
    position: 'absolute',
    top: 10,
    left: 10,
    right: 10,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: white,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.3)',
  },
  input: {
    height: 48,
    borderRadius: 12,
    outlineColor: '#9c0b29',
    paddingHorizontal: 16,
    fontSize: 16,
    lineHeight: 28,
    fontWeight: '400',
    color: ink,
  },
  list: { maxHeight: 300, borderTopWidth: 1, borderColor: hairline },
  trouble: { paddingHorizontal: 16, paddingVertical: 14 },
  row: { minHeight: 52, paddingHorizontal: 16, paddingVertical: 6, justifyContent: 'center' },
  pressed: { backgroundColor: '#f3e6e8' },
  main: { fontSize: 16, fontWeight: '400', color: ink },
  secondary: { fontSize: 13, fontWeight: '400', color: quiet },
  english: { textAlign: 'left', writingDirection: 'ltr' },
  arabic: { textAlign: 'right', writingDirection: 'rtl' },
} as const;
