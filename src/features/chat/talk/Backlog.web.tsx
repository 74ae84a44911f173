import { useEffect, useLayoutEffect, useRef, useState, type CSSProperties } from 'react';
import { part } from '../../../kit';
import { say } from '../../../runtime';
import type { ChatMessage } from '../model';
import { NewestBelow, spoken, type BacklogProps } from './NewestBelow';

/** Few messages are drawn at a time, so that an old phone keeps up with the finger, and long before they are in sight. */
const pageLength = 12;
const ahead = 4;
/** So far from the end, in pixels, somebody still follows the talk. */
const near = 80;

// Turned round, the browser measures a list from its end: what comes before the first message moves nothing.
const filling: CSSProperties = {
  flex: 1,
  minHeight: 0,
  display: 'flex',
  flexDirection: 'column-reverse',
  overflowY: 'auto',
  overflowAnchor: 'none',
  overscrollBehavior: 'contain',
  outline: 'none',
};

/** A long talk that stands at its end. Who reads further up stays there, whatever comes. */
export const Backlog = part(({ of: messages, draw, below }: BacklogProps) => {
  const pages = usePages(messages);
  const [first, setFirst] = useState(Math.max(0, pages.length - 2));
  const [seen, see] = useState<number>(); // how many there were when the person left the end
  const box = useRef<HTMLDivElement>(null);
  const inside = useRef<HTMLDivElement>(null);
  const said = useRef<HTMLDivElement>(null);

  // What comes after the message that was the last one must not push away what somebody reads.
  useEffect(() => {
    const newest = () => said.current!.lastElementChild?.lastElementChild;
    const roomBelow = (message: Element) => inside.current!.getBoundingClientRect().bottom - message.getBoundingClientRect().bottom;
    let [last, room] = [newest(), 0];
    const watch = new ResizeObserver(() => {
      const list = box.current!;
      const growth = last?.isConnected ? roomBelow(last) - room : 0;
      if (growth) list.scrollTop = list.scrollTop < -near ? list.scrollTop - growth : 0;
      last = newest();
      room = last ? roomBelow(last) : 0;
    });
    watch.observe(inside.current!);
    return () => watch.disconnect();
  }, []);

  const goToEnd = () => void (box.current!.scrollTop = 0);
  const newest = messages.at(-1);
  const isOwn = newest?.from === 'Person';
  useLayoutEffect(() => {
    if (isOwn) goToEnd();
  }, [newest]);

  function drawMore() {
    const { scrollTop, scrollHeight, clientHeight } = box.current!;
    const left = scrollHeight - clientHeight + scrollTop;
    if (first && left < ahead * clientHeight) setFirst(first - 1);
  }
  useEffect(() => {
    const frame = requestAnimationFrame(drawMore);
    return () => cancelAnimationFrame(frame);
  }, [first]);
  function scrolled() {
    see(box.current!.scrollTop < -near ? (before = messages.length) => before : undefined);
    drawMore();
  }
  return (
    <>
      <div ref={box} tabIndex={0} aria-label={say(spoken)} role="log" onScroll={scrolled} style={filling}>
        <div ref={inside} style={{ paddingBottom: 12 }}>
          <div ref={said}>
            {pages.slice(first).map((page, i) => (
              <Page key={first + i} of={page} before={pages[first + i - 1]?.at(-1)} after={pages[first + i + 1]?.[0]} draw={draw} />
            ))}
          </div>
          {below}
        </div>
      </div>
      {seen !== undefined && <NewestBelow count={messages.length - seen} go={goToEnd} />}
    </>
  );
});

type Messages = readonly ChatMessage[];

/** A page stays the same array until something in it changes: only then it is drawn again. */
function usePages(messages: Messages) {
  const known = useRef<Messages[]>([]);
  return (known.current = Array.from({ length: Math.ceil(messages.length / pageLength) }, (_, i) => {
    const [page, before] = [messages.slice(i * pageLength, (i + 1) * pageLength), known.current[i]];
    return before?.length === page.length && before.every((message, at) => message === page[at]) ? before : page;
  }));
}

interface PageProps extends Pick<BacklogProps, 'of' | 'draw'> {
  before?: ChatMessage;
  after?: ChatMessage;
}
const Page = part(({ of: page, before, after, draw }: PageProps) => (
  <div>{page.map((message, i) => draw(message, page[i - 1] ?? before, page[i + 1] ?? after))}</div>
));
