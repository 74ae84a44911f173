/*
 * Loads a list and keeps it with its loading state. Each `load` takes a higher number, and once a
 * newer one has begun, an older one changes neither list nor spinner and reports no failure.
 */
import { useEffect, useRef, useState } from 'react';
import { organizationsAt, type Organization } from './directory';

/** The list that was asked for last: the answer to an earlier question comes too late. */
export function useOrganizations(failed: (reason?: unknown) => void) {
  const [organizations, show] = useState<Organization[]>([]);
  const [isLoading, setLoading] = useState(false);
  const newest = useRef(0);
  // No request's number equals Infinity, so answers that arrive after unmounting are dropped.
  useEffect(() => () => void (newest.current = Infinity), []);

  async function load(address: string) {
    const own = ++newest.current;
    const isLate = () => own !== newest.current;
    setLoading(true);
    try {
      const found = await organizationsAt(address);
      if (!isLate()) show(found);
    } catch (error) {
      if (!isLate()) failed(error);
    } finally {
      if (!isLate()) setLoading(false);
    }
  }
  return { organizations, isLoading, load, clear: () => show([]) };
}
