/*
 * Lists the options of a field in a sheet and hands the key of the tapped one to `choose`. What is
 * typed in the search field narrows the options, and the rest are drawn as radio rows, or a
 * message stands in their place. The row to begin with scrolls itself into view through the
 * surrounding scroll context once its position is known.
 */
import { useContext, useState } from 'react';
import { TextInput, View, type LayoutChangeEvent } from 'react-native';
import { language, say, withLatinDigits, type Pair } from '../runtime/language';
import { part } from '../runtime/screens/Screens';
import { hasGivenUpLoading, isWaiting, loadAgain, useScreen } from '../runtime/screens/source';
import { look } from '../theme';
import { Container, Row } from './Container';
import { Icon } from './Icon';
import { Failed } from './EmptyState';
import { useRows } from './pages';
import { Scroll, ScrollContext } from './Scroll';
import { Sheet } from './Sheet';
import { aligned, Text } from './Text';
import { Touchable } from './Touchable';

export interface Option {
  key: string;
  text: string;
}
interface Props {
  title: Pair;
  options: readonly Option[];
  chosen?: string;
  /** Which one is in sight at first while nothing is chosen. */
  begin?: string;
  choose(key: string): void;
  back(): void;
  look: string;
}
/**
 * A list of 13 options gets the search field, one of 12 doesn't.
 */
const searchedFrom = 13;

/** Letters that people type now with, now without their marks: hamza, vowels, accents. */
const marks = /[\u0300-\u036f\u064b-\u065f]/g;
/**
 * NFD has to come before the replacement: it splits a letter from its mark, so that 'É' loses the
 * accent and ends as 'e'.
 */
const plain = (text: string) => withLatinDigits(text).normalize('NFD').replace(marks, '').toLowerCase().trim();

/** The choices of a field, in a sheet from below; a long list can be searched. */
export const ChoiceSheet = part(({ title, options, back, ...rows }: Props) => {
  const [sought, seek] = useState('');
  // Spaces alone come out of `plain` empty, and every text includes that, so the whole list stays.
  const found = sought ? options.filter(({ text }) => plain(text).includes(plain(sought))) : options;
  // Counted over all options, not the found ones, else the search field would vanish while someone
  // types.
  const isLong = options.length >= searchedFrom;
  const { input, settings } = look('SearchBox');
  const hint = say(search);
  return (
    <Sheet title={title} back={back}>
      {isLong && (
        <TextInput
          aria-label={hint}
          placeholder={hint}
          placeholderTextColor={settings.placeholderTextColor}
          value={sought}
          onChangeText={seek}
          style={[aligned[language.code], input]}
        />
      )}
      <Container look={isLong ? 'choices choicesLong' : 'choices'}>
        <Scroll>{found.length ? <Rows key={sought} title={title} options={found} {...rows} /> : <NoRows isSought={!!sought} />}</Scroll>
      </Container>
    </Sheet>
  );
});
const search: Pair = ['Search', 'بحث'];
const nothing: Pair = ['Nothing found', 'لا توجد نتائج'];
const loading: Pair = ['Loading...', 'جار التحميل...'];

/** Nothing fits what was typed, or the choices themselves aren't there. */
const NoRows = part(({ isSought }: { isSought: boolean }) => {
  const here = useScreen();
  // A search without a match is no loading failure, so the state of the screen counts only while
  // nothing is sought.
  if (!isSought && hasGivenUpLoading(here)) return <Failed onRetry={() => loadAgain(here)} />;
  return <Text role="status" look="emptyList" text={!isSought && isWaiting(here) ? loading : nothing} />;
});

const Rows = part(({ title, options, chosen, begin, choose, look: classes }: Omit<Props, 'back'>) => {
  // Kept from the first drawing, so a later change of `chosen` doesn't move the list; each new
  // search text remounts the rows by their key.
  const [inSight] = useState(chosen || begin);
  const at = options.findIndex(({ key }) => key === inSight);
  // `findIndex` gives -1 where no option matches, which is raised to 0.
  const count = useRows(options.length, 40, Math.max(0, at));
  return (
    <Container role="radiogroup" label={title}>
      {options.slice(0, count).map(({ key, text }) => (
        <ChoiceRow key={key} text={text} isChosen={key === chosen} isInSight={key === inSight} choose={() => choose(key)} look={classes} />
      ))}
    </Container>
  );
});

interface RowProps {
  text: string;
  isChosen: boolean;
  isInSight: boolean;
  choose(): void;
  look: string;
}
const above = 120; // what stands before it is seen too
const ChoiceRow = part(({ text, isChosen, isInSight, choose, look: classes }: RowProps) => {
  const end = useContext(ScrollContext);
  // A row laid out at 500 scrolls the list to 380. Only the row in sight gets this handler, so the
  // others can't pull the list elsewhere.
  const goThere = ({ nativeEvent }: LayoutChangeEvent) => end.scroll?.scrollTo({ y: nativeEvent.layout.y - above, animated: false });
  const { itemContainer, selectedItemContainer, icon } = look(classes);
  return (
    <View onLayout={isInSight ? goThere : undefined}>
      <Touchable
        role="radio"
        aria-checked={isChosen}
        aria-label={text}
        style={isChosen ? selectedItemContainer : itemContainer}
        onPress={choose}
      >
        <Row look="choiceLine">
          <Container look="fillsLine">
            <Text look={classes} part={isChosen ? 'selectedItem' : 'item'} text={text} />
          </Container>
          {isChosen && <Icon name="check" size={20} color={icon?.color as string} />}
        </Row>
      </Touchable>
    </View>
  );
});
