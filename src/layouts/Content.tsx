import { createContext, useContext, useLayoutEffect, useReducer, type ReactNode } from 'react';
import { Container, part, useHere } from '../kit';
import { hasFailed, loadAgain } from '../runtime/screens/source';
import { Failed } from './Nothing';

/** Where a list says itself that it didn't come, its page doesn't say it too. */
const Told = createContext<(lists: number) => void>(() => {});

/** What stands on a screen; if something of it didn't load, it offers to try again. */
export const Content = part(({ look = '', children }: { look?: string; children?: ReactNode }) => {
  const here = useHere();
  const [lists, tell] = useReducer((count: number, more: number) => count + more, 0);
  useLayoutEffect(() => void (here.tellsFailures = true), [here]);
  return (
    <Told value={tell}>
      {hasFailed(here) && !lists && <Container look={look}><Failed again={() => loadAgain(here)} /></Container>}
      {children}
    </Told>
  );
});

/** Stands in the place of a list that didn't come. */
export const FailedHere = () => {
  const here = useHere();
  const tell = useContext(Told);
  useLayoutEffect(() => {
    tell(1);
    return () => tell(-1);
  }, [tell]);
  return <Failed again={() => loadAgain(here)} />;
};
