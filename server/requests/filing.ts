import * as model from '../../src/features/requests/model';
import { mostPhotos } from '../../src/features/requests/limits';
import * as sending from '../../src/features/requests/sending/model';
import { isName } from '../../src/common/patterns';
import { create } from '../../src/runtime/objects';
import { hasProved } from '../accounts/mobile';
import { serviceNumbered, services } from '../catalogue/services';
import { affairsOf } from '../dashboard/affairs';
import { geoAddressNumbered } from '../maps/geoAddresses';
import { placesKey } from '../maps/services';
import { mayWriteTo, send } from '../outbox';
import { answers, Refusal, type Feature } from '../serve';
import { belongings, type Session } from '../sessions';
import { canBeAnonymous } from './forms';
import { keepTicket, newNumber, type Contact, type Ticket } from './tickets';

/** Who has asked for something from a device, with a number that they have proved. */
const devices = new Map<string, Contact>();
/** The tickets of requests by the ids that the app has given them: one that comes again is the same. */
const filed = belongings(() => new Map<string, Ticket>());
const longest = 2000;

export const actions: Feature['actions'] = {
  ...answers(model, {
    ACT_GetServiceData: ({ serviceTitle }) => {
      const service = services.find(({ name }) => name[0] === serviceTitle);
      return create(model.ServiceData, { isAnonymous: !!service && canBeAnonymous(service) });
    },
    PreCheck_DeviceRegistered_QZ247: (_, { device }) => devices.has(device),
    GApiCall: () => placesKey,
  }),

  ...answers(sending, {
    CreateTicket: ({ RequestID = '', ServiceUniqueID = '', Attachments, ...given }, session) => {
      const service = serviceNumbered(ServiceUniqueID);
      const isSound =
        service?.isOffered && (given.Description?.length ?? 0) <= longest && (!given.Tolvar || geoAddressNumbered(given.Tolvar));
      if (!isSound) throw new Refusal(400);
      const contact = contactOf(given, session);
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

      const tickets = filed(session);
      const ticket = tickets.get(RequestID) ?? fileRequest(ServiceUniqueID, session, about.contact);
      tickets.set(RequestID, ticket);
      ticket.about = about;
      return create(sending.Response_Body, { ExternalTranasactionId: ticket.RequestNumber });
    },
  }),
};

/** Who asks: whoever has just proved a number; on a device from which one came before, the signed-in person, or the same one again. */
function contactOf(
  { ContactFullName: name = '', ContactMobileNumber: mobile = '' }: { ContactFullName?: string; ContactMobileNumber?: string },
  session: Session,
): Contact {
  const { device, person } = session;
  const contact = { name, mobile };
  if (hasProved(session, mobile) && isName(name)) {
    devices.set(device, contact);
    return contact;
  }
  const known = devices.get(device);
  if (!known) throw new Refusal(403);
  const { FullName = '', MobileNo } = person?.about ?? {};
  return MobileNo ? { name: FullName.replaceAll(',', ' '), mobile: MobileNo } : known;
}

/** Keeps a request, lists it for whoever asks, and tells them its number. */
export function fileRequest(service: string, session: Session, contact?: Contact) {
  const now = new Date();
  const ticket = keepTicket({ RequestNumber: newNumber(), RequestStatus: 'Submitted', RequestStatusDate: now, filedOn: now, service });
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
function attachmentsIn(text = ''): Attachment[] {
  try {
    return JSON.parse(`[${text}]`)
      .slice(0, mostPhotos)
      .map(({ FileName, base64String }: Attachment) => ({ FileName: String(FileName), base64String: String(base64String) }));
  } catch {
    throw new Refusal(400);
  }
}
