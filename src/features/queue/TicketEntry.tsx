import { part, Text } from '../../kit';
import { Entry } from '../../layouts';
import type { Pair, Screen } from '../../runtime';

interface Props {
  number?: string;
  /** What it is for, and where. */
  title: Pair;
  /** The day and the time. */
  when?: string;
  run: (here: Screen) => unknown;
}
/** One of the tickets that a person holds, wherever they stand in a list. */
export const TicketEntry = part(({ number, title, when, run }: Props) => (
  <Entry icon="ticket" title={title} line={[`Ticket Number : ${number}`, `رقم الحجز : ${number}`]} run={run}>
    <Text look="note" text={when} />
  </Entry>
));
