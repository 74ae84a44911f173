import { useContext, useEffect, useState } from 'react';
import { Ends } from './Scroll';

/** How many rows to draw: one page more each time that the layout nears its end, and from the start all up to one that must be seen. */
export function useRows(count: number, page: number, seen = 0) {
  const end = useContext(Ends);
  const [pages, turn] = useState(Math.floor(seen / page) + 1);
  const hasMore = pages * page < count;
  useEffect(() => {
    if (!hasMore) return;
    const next = () => turn(pages + 1);
    end.lists.add(next);
    end.check();
    return () => void end.lists.delete(next);
  }, [end, pages, hasMore]);
  return pages * page;
}
