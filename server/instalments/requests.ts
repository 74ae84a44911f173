import { randomUUID } from 'node:crypto';
import type Big from 'big.js';
import type { Pair } from '../../src/runtime/language';
import { isOpen, type Voucher } from '../payments/vouchers';
import { HttpError } from '../serve';
import { belongings, ownerOf, type Session } from '../sessions';
import type { Period } from './pricing';

export const Statuses = {
  Draft: ['Draft', 'مسودة'],
  'In Progress': ['In Progress', 'قيد الإجراء'],
  Returned: ['Returned', 'معاد للتعديل'],
  'Waiting for Approval': ['Waiting for Approval', 'بانتظار الموافقة'],
  'Approved Awaiting Cheques': ['Approved Awaiting Cheques', 'موافق عليه بانتظار الشيكات'],
  Paid: ['Paid', 'مدفوع'],
  Cancelled: ['Cancelled', 'ملغى'],
  Deleted: ['Deleted', 'محذوف'],
  Rejected: ['Rejected', 'مرفوض'],
} as const satisfies Record<string, Pair>;
export type Status = keyof typeof Statuses;

export interface File {
  readonly name: string;
  /** As base64 text. */
  readonly content: string;
}
/** A request for instalments as the city keeps it. */
export interface InstalmentRequest {
  readonly number: string;
  readonly owner: string;
  readonly filedOn: Date;
  /** When its plan was last sent: the payments count from there. */
  plannedOn?: Date;
  status: Status;
  /** The city had returned it before it was last sent: it never becomes a mere draft, which would give up its vouchers. */
  wasReturned?: boolean;
  vouchers: Voucher[];
  period: Period;
  /** The down payment is the first of them. */
  payments: number;
  /** Without what falls due along with it; as the city asks for it when nobody has raised it. */
  down?: Big;
  paymentType?: string;
  /** By the number of the document. */
  files: ReadonlyMap<string, File>;
}

const requests = new Map<string, InstalmentRequest>();
export const keepRequest = (request: InstalmentRequest) => void requests.set(request.number, request);
let last = 51_000;
export const newNumber = () => String(++last);
export const requestsOf = (owner: string | undefined) => [...requests.values()].filter(request => owner && request.owner === owner);

/** Only a draft leaves its vouchers to be paid or put into another request. */
const holds = ({ status }: Pick<InstalmentRequest, 'status'>) => !['Draft', 'Paid', 'Cancelled', 'Deleted', 'Rejected'].includes(status);
export const canChange = ({ status }: InstalmentRequest) => status === 'Draft' || status === 'Returned';
export const canDelete = (request: InstalmentRequest) => request.status === 'Draft' || holds(request);
/** Whether a voucher can go into this request, or is in it already. */
export const isFree = (voucher: Voucher, request?: InstalmentRequest) =>
  isOpen(voucher) || (!!request && holds(request) && request.vouchers.includes(voucher));

/** Takes over what has changed: vouchers that it no longer holds can be paid again. */
export function change(request: InstalmentRequest, changes: Partial<InstalmentRequest>) {
  if (holds(request)) for (const voucher of request.vouchers) voucher.state = 'Approved';
  Object.assign(request, changes);
  if (holds(request)) for (const voucher of request.vouchers) voucher.state = 'In Instalments';
}

const tokens = belongings(() => randomUUID());
/** Each person's requests are reached with a token of their own. */
export const tokenOf = (session: Session) => tokens(session);
export function checkToken(token: string | undefined, session: Session) {
  if (token?.replace(/^bearer /, '') !== tokenOf(session)) throw new HttpError(403);
}
/** The session's own request with this number, if it shows the token. */
export function requestFor(number: string | undefined, token: string | undefined, session: Session) {
  checkToken(token, session);
  const request = requests.get(number ?? '');
  return request?.owner === ownerOf(session) ? request : undefined;
}
