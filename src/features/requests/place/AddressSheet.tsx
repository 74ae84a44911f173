/*
 * Shows a sheet of addresses for a request and runs whatever belongs to the one that is tapped.
 * The caller supplies the source and a function that turns each item into a row, so the same sheet
 * serves geo-addresses and saved addresses.
 */
import type { ReactNode } from 'react';
import { Container, part, Scroll, useSource } from '../../../kit';
import { Sheet } from '../../../kit/Sheet';
import { Entries, Entry } from '../../../layouts';
import type { Domain, Pair } from '../../../runtime';
import type { Root } from '../model';

interface Row {
  title?: Pair | string;
  line?: Pair | string;
  isChosen: boolean;
  run(): unknown;
}
interface Props<Item extends Domain> {
  title: Pair;
  of: Root;
  source(request: Root): Promise<Item[]>;
  back(): void;
  children(item: Item): Row;
}

/** Addresses to choose from; the sheet goes with the choice. */
export const AddressSheet = part(<Item extends Domain>({ title, of, source, back, children }: Props<Item>) => {
  const items = useSource(source, of);
  return (
    <Sheet title={title} back={back}>
      <Container look="choices requestAddresses">
        <Scroll>
          <Entries of={items} empty={null}>
            {item => {
              // What is left in row, the line and isChosen, passes to the entry as it is.
              const { title = '', run, ...row } = children(item);
              const choose = () => {
                // The sheet closes first, so a slow lookup in run doesn't keep it open.
                back();
                return run();
              };
              return <Entry title={title} run={choose} {...row} />;
            }}
          </Entries>
        </Scroll>
      </Container>
    </Sheet>
  );
}) as <Item extends Domain>(props: Props<Item>) => ReactNode;
