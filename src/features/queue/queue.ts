import { withProgress } from '../../runtime';

// What home and the dashboard know of the queue: the rest loads for whoever takes a ticket.

export const Nanoflow_Parvolo = () => withProgress(async () => (await import('./directory')).Nav_to_Parvolo());
/** A new queue ticket, whatever the service. */
export const Call_Parrvolo = Nanoflow_Parvolo;

export const showTicket = (visit?: string) => withProgress(async () => (await import('./tickets')).showTicket(visit));
