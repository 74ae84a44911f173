import { domain, flag, number, one, secret, serverAction, text } from '../../../runtime/objects';

/** What comes for a request: the number of its ticket. */
export class Response_Body extends domain('QZ_24_7_Main.Response_Body') {
  ExternalTranasactionId = text;
  /** The address was to be saved as well, and wasn't. */
  IsAddressLost = flag;
}

/** What a request of any kind brings along. It has an id of its own: sent twice, it is still one. */
export const ofRequest = {
  RequestID: text,
  Description: text,
  ContactFullName: text,
  ContactMobileNumber: text,
  /** JSON objects with "FileName", "PhysicalFileName" and "base64String", one after another with commas between them. */
  Attachments: secret(text),
};

/** Makes a ticket of a request. */
export const CreateTicket = serverAction(
  'QZ_24_7_Main.ACT_CreateTicket',
  {
    ...ofRequest,
    ServiceUniqueID: text,
    Location: text,
    Location_X: text,
    Location_Y: text,
    Tolvar: text,
    AreaId: number,
    PetTypeId: text,
    InsectTypeId: text,
    isAnonymous: flag,
  },
  one(() => Response_Body),
);
