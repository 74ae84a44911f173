import { momentDaysAgo } from '../../src/common/days';
import { clock } from '../../src/runtime/clock';
import * as model from '../../src/features/requests/model';
import { longestDescription, mostPhotos } from '../../src/features/requests/limits';
import * as sending from '../../src/features/requests/sending/model';
import { isName } from '../../src/common/patterns';
import { create } from '../../src/runtime/objects';
import { hasProved } from '../accounts/mobile';
import { serviceNumbered, services } from '../catalogue/services';
import { affairsOf } from '../dashboard/affairs';
import { geoAddressNumbered } from '../maps/geoAddresses';
import { placesKey } from '../maps/services';
import { mayWriteTo, send } from '../outbox';
import { answers, HttpError, type Feature } from '../serve';
import { belongings, holderOf, type Session } from '../sessions';
import { areWithin } from '../writing';
import { canBeAnonymous } from './forms';
import { keepTicket, newNumber, type Contact, type Ticket } from './tickets';

/** In whose name somebody has asked for something last, with a number that they have proved. */
const contacts = belongings((): { last?: Contact } => ({}), holderOf);
/** The tickets of requests by the ids that the app has given them: one that comes again is the same. */
const filed = belongings(() => new Map<string, Ticket>());
/** As many as one person may file within a day, because each stays in memory: an office that files one a minute stays below it. */
const mostInDay = 500;

export const actions: Feature['actions'] = {
  ...answers(model, {
    ACT_GetServiceData: ({ serviceTitle }, session) => {
      const service = services.find(({ name }) => name[0] === serviceTitle);
      const { name, mobile } = contacts(session).last ?? {};
      return create(model.ServiceData, {
        isAnonymous: !!service && canBeAnonymous(service),
        ContactFullName: name,
        ContactMobileNumber: mobile,
      });
    },
    PreCheck_DeviceRegistered_QZ247: (_, session) => !!contacts(session).last,
    GApiCall: () => placesKey,
  }),

  ...answers(sending, {
    CreateTicket: ({ RequestID = '', ServiceUniqueID = '', Attachments, ...given }, session) => {
      const service = serviceNumbered(ServiceUniqueID);
      const isSound =
        service?.isOffered &&
        areWithin(longestDescription, RequestID, ...Object.values(given).filter(text => typeof text === 'string')) &&
        (!given.Tolvar || geoAddressNumbered(given.Tolvar));
      if (!isSound) throw new HttpError(400);
      const tickets = filed(session);
      const lately = [...tickets.values()].filter(({ filedOn }) => filedOn > momentDaysAgo(1));
      if (!tickets.has(RequestID) && lately.length >= mostInDay) throw new HttpError(429);
      const contact = askerOf(given, session);
      const { Location, Location_X, Location_Y, Tolvar, Description, PetTypeId, InsectTypeId } = given;
      const isAnonymous = given.isAnonymous && canBeAnonymous(service);
      const about = {
        Location,
        Location_X,
        Location_Y,
        Tolvar,
        Description,
        PetTypeId,
        InsectTypeId,
        attachments: attachmentsIn(Attachments),
        contact: isAnonymous ? undefined : contact,
      };

      const ticket = tickets.get(RequestID) ?? fileRequest(ServiceUniqueID, session, about.contact);
      tickets.set(RequestID, ticket);
      ticket.about = about;
      return create(sending.Response_Body, { ExternalTranasactionId: ticket.RequestNumber });
    },
  }),
};

/** In whose name a request goes out, once they have proved their number; the next one needs no proof. */
export function askerOf({ ContactFullName: name = '', ContactMobileNumber: mobile = '' }: Asked, session: Session): Contact {
  if (!isName(name)) throw new HttpError(400);
  if (!hasProved(session, mobile)) throw new HttpError(403);
  return (contacts(session).last = { name, mobile });
}
interface Asked {
  ContactFullName?: string;
  ContactMobileNumber?: string;
}

/** Keeps a request, lists it for whoever asks, and tells them its number. */
export function fileRequest(service: string, session: Session, contact?: Contact, RequestNumber = newNumber()) {
  const now = clock.now();
  const ticket = keepTicket({ RequestNumber, RequestStatus: 'Submitted', RequestStatusDate: now, filedOn: now, service });
  affairsOf(session).requests.push(ticket);
  const { RequestNumber: number, ServiceEN, ServiceAR } = ticket;
  const text = [
    `We have your request ${number}: ${ServiceEN}. Look up its status in the app with this number.`,
    `استلمنا طلبك رقم \u2066${number}\u2069: ${ServiceAR}. يمكنك متابعة حالته في التطبيق بهذا الرقم.`,
  ] as const;
  if (contact && (hasProved(session, contact.mobile) || mayWriteTo([contact.mobile], session.device)))
    send({ by: 'SMS', to: contact.mobile, text });
  return ticket;
}

interface Attachment {
  FileName: string;
  base64String: string;
}
/** The photos and recordings of the last requests: those of the oldest make room. */
const attached: Attachment[][] = [];
const most = 400_000_000;
let letters = 0;
const sizeOf = (attachments: Attachment[]) =>
  attachments.reduce((sum, { FileName, base64String }) => sum + FileName.length + base64String.length, 0);

export function attachmentsIn(text = ''): Attachment[] {
  const attachments = read(text);
  letters += sizeOf(attachments);
  if (attachments.length) attached.push(attachments);
  while (letters > most) {
    const oldest = attached.shift()!;
    letters -= sizeOf(oldest);
    oldest.length = 0;
  }
  return attachments;
}
function read(text: string): Attachment[] {
  try {
    return JSON.parse(`[${text}]`)
      .slice(0, mostPhotos)
      .map(({ FileName, base64String }: Attachment) => ({ FileName: String(FileName), base64String: String(base64String) }));
  } catch {
    throw new HttpError(400);
  }
}
