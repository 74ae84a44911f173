/*
 * Draws the talk in an inverted list, fed newest first, so that offset 0 is the end of the talk
 * and the header sits below the newest message. Scrolling further than near from there notes how
 * many messages there were, and NewestBelow gets the number that came since. Coming back clears
 * the note.
 */
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { part } from '../../../kit';
import { say } from '../../../runtime';
import type { ChatMessage } from '../model';
import { NewestBelow, spoken, type BacklogProps } from './NewestBelow';

/** So far from the end somebody still follows the talk. */
const near = 80;
const styles = StyleSheet.create({ filling: { flex: 1 }, inside: { paddingTop: 12 } });

/** A long talk that stands at its end. Who reads further up stays there, whatever comes. */
export const Backlog = part(({ of: messages, draw, below }: BacklogProps) => {
  const [seen, see] = useState<number>(); // how many there were when the person left the end
  const list = useRef<FlatList<ChatMessage>>(null);
  const goToEnd = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  const newest = messages.at(-1);
  const isOwn = newest?.from === 'Person';
  // The person's own message brings them to the end wherever they were reading; others leave the
  // position alone.
  useEffect(() => {
    if (isOwn) goToEnd();
  }, [newest]);

  // The first count is kept while scrolling goes on: left at 40 messages, with 43 now, the button
  // counts 3.
  const scrolled = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    see(nativeEvent.contentOffset.y > near ? (before = messages.length) => before : undefined);
  // Turns a place in the reversed list into the message: of 10, place 0 is index 9. Beyond either
  // end it gives undefined, so the oldest and the newest have no neighbour there.
  const at = (place: number) => messages[messages.length - 1 - place];
  return (
    <>
      <FlatList
        ref={list}
        inverted
        style={styles.filling}
        data={[...messages].reverse()}
        keyExtractor={({ _id }) => String(_id)}
        renderItem={({ item, index }) => <>{draw(item, at(index + 1), at(index - 1))}</>}
        ListHeaderComponent={<>{below}</>}
        maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: near }}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={50}
        onScroll={scrolled}
        contentContainerStyle={styles.inside}
        aria-label={say(spoken)}
      />
      {seen !== undefined && <NewestBelow count={messages.length - seen} go={goToEnd} />}
    </>
  );
});
