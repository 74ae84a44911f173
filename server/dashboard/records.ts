import type { RequestStatus } from '../../src/features/dashboard/requests/statuses';

/**
 * What the city is doing for one person, or for the guest of one device. A feature adds to it what people file and
 * choose there: `affairsOf(session).requests.push({ ... })` is counted and listed on their dashboard.
 */
export interface Affairs {
  requests: ServiceRequest[];
  /** The numbers of services in the catalogue. */
  favourites: string[];
}
export interface ServiceRequest {
  RequestNumber: string;
  RequestStatus: RequestStatus;
  RequestStatusDate: Date;
  ServiceEN: string;
  ServiceAR: string;
}
/** How many minutes after a booking it can still be paid. */
export const paymentWindow = 60;
