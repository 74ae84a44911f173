import { inDays, today } from '../../src/common/days';
import type { BodyCode } from '../../src/features/queue/bodies';
import { idOf } from '../accounts/residents';
import { belongings, type Session } from '../sessions';
import { centreNumbered, letters, queueServiceNumbered, type Centre, type QueueService } from './centres';

export interface QueueTicket {
  /** By which the queue knows it; people know its number. */
  readonly visit: string;
  readonly number: string;
  readonly service: QueueService;
  readonly centre: Centre;
  /** 'yyyy-MM-dd' and 'HH:mm' */
  readonly day: string;
  readonly time: string;
  /** The request that has led to it. */
  readonly request?: string;
}

/** Samples don't go stale: this one is for one of the coming days, whenever one looks. */
const sample = (visit: string, number: string, service: string, centre: string, days: number, time: string): QueueTicket => ({
  visit,
  number,
  service: queueServiceNumbered(service)!,
  centre: centreNumbered(centre)!,
  get day() {
    return inDays(days);
  },
  time,
});
const samples: Record<string, () => QueueTicket[]> = {
  [idOf('maryam.alhashimi')]: () => [
    sample('880042', 'M-042', '2104', '1102', 1, '09:40'),
    sample('880057', 'M-117', '2102', '1106', 6, '12:15'),
  ],
};

interface Own {
  tickets: QueueTicket[];
  /** The visits that were deleted last: whoever asks again, because no answer came, hears that they are. */
  deleted: string[];
}
const kept = belongings(({ person }): Own => ({ tickets: samples[person?.id ?? '']?.() ?? [], deleted: [] }));

/** Whoever has taken a ticket as a guest and signed in since still holds it. */
const held = (session: Session) => [...new Set([kept(session), kept({ ...session, person: undefined })])];

/** Those that are still good, the next one first. */
export function ticketsOf(session: Session): readonly QueueTicket[] {
  const when = ({ day, time }: QueueTicket) => `${day} ${time}`;
  for (const own of held(session)) own.tickets = own.tickets.filter(({ day }) => day >= today());
  return held(session)
    .flatMap(({ tickets }) => tickets)
    .sort((one, other) => when(one).localeCompare(when(other)));
}

const most = 10;
const last = new Map<BodyCode, number>();
let lastVisit = 880_100;

/** Takes the next number; nothing for whoever has as many as one person may. */
export function takeTicket(asked: Pick<QueueTicket, 'service' | 'centre' | 'time' | 'request'>, session: Session) {
  if (ticketsOf(session).length >= most) return undefined;
  const { body } = asked.service;
  const number = ((last.get(body) ?? 200) % 999) + 1;
  last.set(body, number);
  const ticket: QueueTicket = {
    ...asked,
    visit: String(++lastVisit),
    number: `${letters[body]}-${String(number).padStart(3, '0')}`,
    day: today(),
  };
  kept(session).tickets.push(ticket);
  return ticket;
}

/** Whether the ticket was the person's own and is deleted now. */
export function deleteTicket(visit: string, session: Session) {
  for (const own of held(session)) {
    const at = own.tickets.findIndex(ticket => ticket.visit === visit);
    if (at < 0) continue;
    own.tickets.splice(at, 1);
    own.deleted.push(visit);
    own.deleted.splice(0, own.deleted.length - most);
  }
  return held(session).some(({ deleted }) => deleted.includes(visit));
}
