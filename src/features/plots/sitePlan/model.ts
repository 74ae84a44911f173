import { choice, decimal, domain, flag, local, number, one, secret, serverAction, some, text } from '../../../runtime/objects';

/** Whether somebody may ask for the site plan of a plot: both messages are empty then. */
export class SitePlanAccess extends domain('Zenmorida.SitePlanAccess') {
  Message_en = text;
  Message_ar = text;
  /** The land register names them as the owner. */
  Is_owner = flag;
}
export const ACT_CheckAccessReqSitePlan = serverAction(
  'Zenmorida.ACT_CheckAccessReqSitePlan',
  { plotNumber: text, token: secret(text) },
  one(() => SitePlanAccess),
);

export const owners = {
  Land_Owned_By_Person: ['A person', 'شخص'],
  Land_Owned_By_Company: ['A company', 'شركة'],
} as const;

/** A request for a site plan, as it goes from screen to screen. */
export class SitePlanInputDTO extends domain('Zenmorida.SitePlanInputDTO') {
  Token = secret(text);
  Parcel_id = number;
  Email_id = secret(text);
  Name_en = secret(text);
  Name_ar = secret(text);
  Main_address = secret(text);
  Mobile = secret(text);
  ownerType = choice(owners);
  Is_owner = flag;
  /** What the land register says of that. */
  Is_registered_owner = flag;
  deliverByCourier = flag;
  Delivery_name = secret(text);
  Delivery_mobile = secret(text);
  Delivery_address = secret(text);
  /** "now", or "other" for a payment outside the app. */
  PaymentType = text;
}

/** A document that a request needs; the ones that the city has on file come along. */
export class AttachementDTO extends domain('Zenmorida.AttachementDTO') {
  /** On file; 0 for one that was picked just now. */
  Doc_id = number;
  /** Which paper it is. */
  Doc_type = number;
  Name_en = text;
  Name_ar = text;
  /** Somebody else has to sign it first, on the city's form. */
  Has_template = flag;
  /** A PDF as base64 text. */
  Doc = secret(text);
  AttachementDTO_SitePlanInputDTO = one(() => SitePlanInputDTO);
}
export const ACT_RretrieveProfileDocs = serverAction(
  'Zenmorida.ACT_RretrieveProfileDocs',
  { is_owned_by_person: flag, is_owner: flag },
  some(() => AttachementDTO),
);
/** What the owner of a plot signs for somebody else who needs its plan. */
export const MF_GetNoCTemplate = serverAction('Zenmorida.MF_GetNoCTemplate', {}, secret(text));

/** What a request has led to; or, where it was refused, why. */
export class VoucherResponse extends domain('Zenmorida.VoucherResponse') {
  Message_en = text;
  Message_ar = text;
  Request_id = text;
  Parcel_id = number;
  Voucher_no = text;
  Amount = decimal;
  PaymentType = text;
  ByCourier = flag;
}
/** One form makes one request with one voucher, however often it is sent. */
export const SubmitSitePlanRequest = serverAction(
  'Zenmorida.SubmitSitePlanRequest',
  { SitePlanInput: one(() => SitePlanInputDTO), Documents: some(() => AttachementDTO) },
  one(() => VoucherResponse),
);

// What a person has asked for.

export class SitePlanSearch extends domain('Zenmorida.SitePlanSearch') {
  PlotNumber = text;
}
export class MyMapsRoot extends domain('Zenmorida.MyMapsRoot') {
  Message_en = text;
  Message_ar = text;
}
export class Mymapresults extends domain('Zenmorida.Mymapresults') {
  /** They have just come, and needn't be asked for again. */
  isFresh = local(flag);
  /** The search that has found them; without one they are all that a person has. */
  search = local(one(() => SitePlanSearch));
  Mymapresults_MyMapsRoot = one(() => MyMapsRoot);
}
export class Maps extends domain('Zenmorida.Maps') {
  Parcel_id = number;
  Request_id = text;
  Request_status = text;
  Request_status_ar = text;
  Req_created_date = text;
  /** "Pending" as long as the voucher isn't paid. */
  Payment_status = text;
  Voucher_no = text;
  Maps_Mymapresults = one(() => Mymapresults);
}
export const MF_GetMyMaps = serverAction(
  'Zenmorida.MF_GetMyMaps',
  {},
  one(() => MyMapsRoot),
);

export const SearchSitePlans = serverAction(
  'Zenmorida.SearchSitePlans',
  { InBody: one(() => SitePlanSearch) },
  one(() => MyMapsRoot),
);

/** The paper itself; or, where there is none, why. */
export class DocContentRoot extends domain('Zenmorida.DocContentRoot') {
  Message_en = text;
  Message_ar = text;
}
export class DocContent extends domain('Zenmorida.DocContent') {
  /** A PDF as base64 text. */
  Doc = secret(text);
  DocContent_DocContentRoot = one(() => DocContentRoot);
}
export const MF_GETSitePlanPDF = serverAction(
  'Zenmorida.MF_GETSitePlanPDF',
  { reqID: text },
  one(() => DocContentRoot),
);
