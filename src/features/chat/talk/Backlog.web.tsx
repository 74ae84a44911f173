import { useEffect, useLayoutEffect, useRef, useState, type CSSProperties } from 'react';
import { part } from '../../../kit';
import { say } from '../../../runtime';
import { NewestBelow, spoken, type BacklogProps } from './NewestBelow';

/** A few messages at a time, so that an old phone keeps up with the finger, and long before they are in sight. */
const page = 12;
const ahead = 4;
/** So far from the end, in pixels, somebody still follows the talk. */
const near = 80;

// Turned round, the browser measures a list from its end: what comes before the first message moves nothing.
const filling: CSSProperties = { flex: 1, minHeight: 0, display: 'flex', flexDirection: 'column-reverse', overflowY: 'auto', overflowAnchor: 'none', overscrollBehavior: 'contain', outline: 'none' };

/** A long talk that stands at its end. Who reads further up stays there, whatever comes. */
export const Backlog = part(({ of: messages, draw, below }: BacklogProps) => {
  const [first, setFirst] = useState(Math.max(0, messages.length - 2 * page));
  const [seen, see] = useState<number>();          // how many there were when the person left the end
  const box = useRef<HTMLDivElement>(null);
  const inside = useRef<HTMLDivElement>(null);
  const said = useRef<HTMLDivElement>(null);

  // What comes after the message that was the last one must not push away what somebody reads.
  useEffect(() => {
    let [last, room] = [said.current!.lastElementChild, 0];
    const roomBelow = (message: Element) => inside.current!.getBoundingClientRect().bottom - message.getBoundingClientRect().bottom;
    const watch = new ResizeObserver(() => {
      const { current: list } = box;
      const growth = last?.isConnected ? roomBelow(last) - room : 0;
      if (growth) list!.scrollTop = list!.scrollTop < -near ? list!.scrollTop - growth : 0;
      last = said.current!.lastElementChild;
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
    if (!first || left > ahead * clientHeight) return;
    setFirst(Math.max(0, first - page));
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
          <div ref={said}>{messages.slice(first).map((message, i) => draw(message, messages[first + i - 1], messages[first + i + 1]))}</div>
          {below}
        </div>
      </div>
      {seen !== undefined && <NewestBelow count={messages.length - seen} go={goToEnd} />}
    </>
  );
});
