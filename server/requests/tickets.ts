import { momentDaysAgo } from '../../src/common/days';
import type { RequestStatus } from '../../src/features/dashboard/requests/statuses';
import { idOf } from '../accounts/residents';
import { serviceNumbered } from '../catalogue/services';
import type { ServiceRequest } from '../dashboard/records';

export interface Contact {
  name: string;
  mobile: string;
}
/** A service request as the city knows it; its owner's dashboard shows less of it. */
export interface Ticket extends ServiceRequest {
  /** The service's number in the catalogue. */
  readonly service: string;
  readonly filedOn: Date;
  /** What its owner has told, for those who serve it. */
  about?: {
    Location?: string;
    Location_X?: string;
    Location_Y?: string;
    Tolvar?: string;
    Description?: string;
    PetTypeId?: string;
    InsectTypeId?: string;
    /** A request about a housing fee: which one, and for what home. */
    fee?: { account: string; contract?: string; kindOfHome: string; area: string };
    attachments: { FileName: string; base64String: string }[];
    /** Nobody knows who has filed it anonymously. */
    contact?: Contact;
  };
}
const tickets = new Map<string, Ticket>();
export const ticketNumbered = (number = '') => tickets.get(number.toUpperCase());

let last = 119_000;
export const newNumber = () => `24-${++last}`;

type About = Pick<Ticket, 'RequestNumber' | 'RequestStatus' | 'RequestStatusDate' | 'service' | 'filedOn'>;
export function keepTicket(about: About): Ticket {
  const [ServiceEN, ServiceAR] = serviceNumbered(about.service)!.name;
  const ticket = Object.assign(about, { ServiceEN, ServiceAR });
  tickets.set(ticket.RequestNumber, ticket);
  return ticket;
}

type Sample = [number: string, service: string, status: RequestStatus, changed: number, filed: number];
const samples: { [user: string]: Sample[] } = {
  'maryam.alhashimi': [
    ['24-118204', '115', 'In Progress', 1, 2],
    ['24-118077', '103', 'Awaiting Documents', 3, 4],
    ['24-117956', '133', 'Submitted', 4, 4],
    ['24-116310', '120', 'Completed', 16, 18],
    ['24-115842', '186', 'Completed', 29, 32],
    ['24-113127', '160', 'Completed', 58, 77],
    ['24-112290', '110', 'Completed', 71, 76],
    ['24-114003', '115', 'Cancelled', 47, 48],
  ],
  'yousef.karam': [
    ['24-118190', '168', 'In Progress', 2, 2],
    ['24-116902', '135', 'Completed', 12, 14],
    ['24-115377', '116', 'Rejected', 33, 38],
  ],
  'priya.nair': [['24-118211', '156', 'Completed', 1, 2]],
  '': [['24-118305', '168', 'Submitted', 0, 0]], // filed by a guest
};

/** Samples don't go stale: this was filed so many days ago, whenever one looks. */
const ticketOf = ([RequestNumber, service, RequestStatus, changed, filed]: Sample) =>
  keepTicket({
    RequestNumber,
    service,
    RequestStatus,
    get RequestStatusDate() {
      return momentDaysAgo(changed);
    },
    get filedOn() {
      return momentDaysAgo(filed);
    },
  });
const kept = new Map(Object.entries(samples).map(([user, theirs]) => [idOf(user), theirs.map(ticketOf)]));

/** The requests of people who have been with the city for a while. */
export const requestsOf = (owner: string | undefined): ServiceRequest[] => (owner ? (kept.get(owner)?.slice() ?? []) : []);
