import { createContext, useContext, useLayoutEffect, useReducer, type ReactNode } from 'react';
import { Container, part, useScreen } from '../kit/home';
import { Failed } from '../kit/EmptyState';
import { hasFailed, loadAgain } from '../runtime/screens/source';

/** Where a list says itself that it is on its way or didn't come, its page says nothing. */
const ListsContext = createContext<(lists: number) => void>(() => {});

/** What stands on a screen; if something of it didn't load, it offers to try again. */
export const Content = part(({ look = '', children }: { look?: string; children?: ReactNode }) => {
  const here = useScreen();
  const [lists, tell] = useReducer((count: number, more: number) => count + more, 0);
  useLayoutEffect(() => void (here.tellsFailures = true), [here]);
  return (
    <ListsContext value={tell}>
      {hasFailed(here) && !lists && (
        <Container look={look}>
          <Failed onRetry={() => loadAgain(here)} />
        </Container>
      )}
      {children}
    </ListsContext>
  );
});

/** For what stands in the place of a list. */
export function useInPlace() {
  const tell = useContext(ListsContext);
  useLayoutEffect(() => {
    tell(1);
    return () => tell(-1);
  }, [tell]);
}
/** Stands in the place of a list that didn't come. */
export const FailedHere = () => {
  const here = useScreen();
  useInPlace();
  return <Failed onRetry={() => loadAgain(here)} />;
};
