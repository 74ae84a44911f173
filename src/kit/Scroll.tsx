import { createContext, useState, type ReactNode } from 'react';
import { Platform, ScrollView, type View, type ViewStyle } from 'react-native';
import { look } from '../theme';

const headRoom = 130; // the title stays at the top, and above a message stands its field
const line = 24;
/** What the keyboard reaches isn't left behind the title. */
const belowTitle = Platform.OS === 'web' && ({ scrollPaddingTop: '4rem' } as ViewStyle);
const topOf = (view: View) => new Promise<number>(told => view.measureInWindow((_, top) => told(top)));

/** Knows when the scrolling content nears its end, and asks the lists in it for their next page. */
class End {
  readonly lists = new Set<() => void>();
  scroll: ScrollView | null = null;
  private messages: View[] = [];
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

  /** Brings a message into view; of several that come up together, the uppermost. */
  reveal(message: View) {
    if (this.messages.push(message) > 1) return;
    setTimeout(async () => {
      const top = Math.min(...(await Promise.all(this.messages.splice(0).map(topOf))));
      const isInView = top > headRoom && top < this.window - line;
      if (!isInView) this.scroll?.scrollTo({ y: Math.max(0, this.offset + top - 2 * headRoom) });
    });
  }
}
export const ScrollContext = createContext(new End());

interface Props {
  look?: string;
  /** Which of its children stays at the top, while the others scroll away beneath it. */
  stays?: number;
  children: ReactNode;
}

export function Scroll({ look: classes = '', stays, children }: Props) {
  const [end] = useState(() => new End());
  return (
    <ScrollContext value={end}>
      <ScrollView
        ref={scroll => void (end.scroll = scroll)}
        stickyHeaderIndices={stays === undefined ? undefined : [stays]}
        style={[look(`ScrollContainer ${classes}`).container, stays !== undefined && belowTitle]}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        scrollEventThrottle={50}
        onScroll={event => end.check({ offset: event.nativeEvent.contentOffset.y })}
        onLayout={event => end.check({ window: event.nativeEvent.layout.height })}
        onContentSizeChange={(_, content) => end.check({ content })}
      >
        {children}
      </ScrollView>
    </ScrollContext>
  );
}
