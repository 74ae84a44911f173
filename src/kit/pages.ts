import { useContext, useEffect, useState } from 'react';
import { ScrollContext } from './Scroll';

/** New rows have been laid out by then: judged by the height before them, a list would draw itself to its end. */
const laidOut = 100;

/** How many rows to draw: one page more each time that the layout nears its end, and from the start all up to one that must be seen. */
export function useRows(count: number, page: number, seen = 0) {
  const end = useContext(ScrollContext);
  const [pages, turn] = useState(Math.floor(seen / page) + 1);
  const hasMore = pages * page < count;
  useEffect(() => {
    if (!hasMore) return;
    const next = () => turn(pages + 1);
    end.lists.add(next);
    const check = setTimeout(() => end.check(), laidOut);
    return () => {
      clearTimeout(check);
      end.lists.delete(next);
    };
  }, [end, pages, hasMore]);
  return pages * page;
}
