import * as model from '../../src/features/requests/model';
import * as sending from '../../src/features/requests/sending/model';
import { isMobile, isName } from '../../src/common/patterns';
import { create } from '../../src/runtime/objects';
import { hasProved } from '../accounts/mobile';
import { serviceNumbered, services } from '../catalogue/services';
import { affairsOf } from '../dashboard/affairs';
import { placesKey } from '../maps/services';
import { send } from '../outbox';
import { answers, Refusal, type Feature } from '../serve';
import { belongings } from '../sessions';
import { keepTicket, newNumber, ticketNumbered, type Contact } from './tickets';

/** Some wrongs are reported by people who don't want to be known. */
const anonymous = ['109', '114', '116', '132', '139', '144', '201'];

/** Who has asked for something from a device, with a number that they have proved. */
const devices = new Map<string, Contact>();
/** The tickets of requests by the ids that the app has given them: one that comes again is the same. */
const filed = belongings(() => new Map<string, string>());
const longest = 2000;

export const actions: Feature['actions'] = {
  ...answers(model, {
    ACT_GetServiceData: ({ serviceTitle }) => {
      const service = services.find(({ name }) => name[0] === serviceTitle);
      return create(model.ServiceData, { isAnonymous: !!service && anonymous.includes(service.number) });
    },
    PreCheck_DeviceRegistered_QZ247: (_, { device }) => devices.has(device),
    GApiCall: () => placesKey,
  }),

  ...answers(sending, {
    CreateTicket: (given, session) => {
      const { RequestID = '', ServiceUniqueID = '', ContactFullName: name = '', ContactMobileNumber: mobile = '' } = given;
      if (!serviceNumbered(ServiceUniqueID)?.isOffered || (given.Description?.length ?? 0) > longest) throw new Refusal(400);
      const known = devices.get(session.device);
      const isProved = hasProved(session, mobile) && isMobile(mobile) && isName(name);
      if (!isProved && !known) throw new Refusal(403);

      const contact = isProved ? { name, mobile } : known!;
      if (isProved) devices.set(session.device, contact);
      const tickets = filed(session);
      const number = tickets.get(RequestID) ?? newNumber();
      if (!ticketNumbered(number)) {
        const now = new Date();
        const { Location, Location_X, Location_Y, Tolvar, Description, PetTypeId, InsectTypeId } = given;
        const ticket = keepTicket({
          RequestNumber: number, RequestStatus: 'Submitted', RequestStatusDate: now, filedOn: now, service: ServiceUniqueID,
          about: { Location, Location_X, Location_Y, Tolvar, Description, PetTypeId, InsectTypeId, attachments: attachmentsIn(given.Attachments), contact: given.isAnonymous ? undefined : contact },
        });
        affairsOf(session).requests.push(ticket);
        send({
          by: 'SMS', to: contact.mobile,
          text: [`We have your request ${number}: ${ticket.ServiceEN}. Look up its status in the app with this number.`, `استلمنا طلبك رقم \u2066${number}\u2069: ${ticket.ServiceAR}. يمكنك متابعة حالته في التطبيق بهذا الرقم.`],
        });
        tickets.set(RequestID, number);
      }
      return create(sending.Response_Body, { ExternalTranasactionId: number });
    },
  }),
};

interface Attachment {
  FileName: string;
  base64String: string;
}
function attachmentsIn(text = ''): Attachment[] {
  try {
    return JSON.parse(`[${text}]`).slice(0, 10).map(({ FileName, base64String }: Attachment) => ({ FileName: String(FileName), base64String: String(base64String) }));
  } catch {
    throw new Refusal(400);
  }
}
