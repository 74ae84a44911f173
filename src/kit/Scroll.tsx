import { createContext, useState, type ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { look } from '../theme';

/** Knows when the scrolling content nears its end, and asks the lists in it for their next page. */
export class End {
  readonly lists = new Set<() => void>();
  private offset = 0;
  private window = 0;
  private content = 0;

  check(now: { offset?: number; window?: number; content?: number } = {}) {
    this.offset = now.offset ?? this.offset;
    this.window = now.window ?? this.window;
    this.content = now.content ?? this.content;
    const left = this.content - this.offset;
    if (this.window && left < 2 * this.window) [...this.lists].forEach(nextPage => nextPage());
  }
}
export const Ends = createContext(new End());

export function Scroll({ look: classes = '', children }: { look?: string; children: ReactNode }) {
  const [end] = useState(() => new End());
  return (
    <Ends value={end}>
      <ScrollView
        style={look(`ScrollContainer ${classes}`).container}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        scrollEventThrottle={50}
        onScroll={event => end.check({ offset: event.nativeEvent.contentOffset.y })}
        onLayout={event => end.check({ window: event.nativeEvent.layout.height })}
        onContentSizeChange={(_, content) => end.check({ content })}
      >
        {children}
      </ScrollView>
    </Ends>
  );
}
