import './look.more';
import type { ReactNode } from 'react';
import { Button, Container, part, Text } from '../kit';
import type { Pair, Screen } from '../runtime';
import { Buttons } from './Buttons';
import { Facts, type KnownFact } from './Card';

interface Props {
  number: string;
  /** What it is for. */
  title: Pair | string;
  /** Where, when, and how many wait. */
  of: readonly KnownFact[];
  directions?: (here: Screen) => unknown;
  remove?: (here: Screen) => unknown;
  children?: ReactNode;
}

/** A ticket of a queue: its number can be read from across the counter. */
export const Ticket = part(({ number, title, of, directions, remove, children }: Props) => (
  <Container look="pageCard">
    <Container look="ticketHead">
      <Text look="note" text={['Ticket number', 'رقم التذكرة']} />
      <Text grows={1.5} look="figure ticketNumber" text={number} />
      <Text role="heading" look="strong standsAloneText" text={title} />
    </Container>
    <Facts of={of} />
    {children}
    <Buttons>
      {directions && <Button look="btnSecondary" icon="navigation" text={['Directions', 'الاتجاهات']} run={directions} />}
      {remove && <Button look="btnText" icon="trash-2" text={['Delete', 'حذف']} run={remove} />}
    </Buttons>
  </Container>
));
