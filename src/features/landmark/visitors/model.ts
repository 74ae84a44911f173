import { domain, number, one, serverAction, some, text } from '../../../runtime/objects';

// What the landmark does for its visitors comes in two editions, whose types have names of their own for the same things.

/** The English edition. */
export class Value_3 extends domain('Varno_Frame.Value_3') {
  /** The address of the page that tells them. */
  Terms_conditions = text;
}
export class Page_banner_Visitor extends domain('Varno_Frame.Page_banner_Visitor') {
  Title = text;
  Image = text;
  Page_banner_Visitor_Value_3 = one(() => Value_3);
}
export class Results_3 extends domain('Varno_Frame.Results_3') {
  Results_3_Value_3 = one(() => Value_3);
}
/** A service. */
export class JsonObject_Result_Visitor extends domain('Varno_Frame.JsonObject_Result_Visitor') {
  _id = text;
  Image = text;
  Title = text;
  Descriptions = text;
  JsonObject_Result_Visitor_Results_3 = one(() => Results_3);
}

/** The Arabic edition. */
export class Visitor_Root_Ar extends domain('Varno_Frame.Visitor_Root_Ar') {}
export class Visitor_Value_Ar extends domain('Varno_Frame.Visitor_Value_Ar') {
  Terms_conditions = text;
  Visitor_Value_Ar_Visitor_Root_Ar = one(() => Visitor_Root_Ar);
}
export class Visitor_Page_banner_Ar extends domain('Varno_Frame.Visitor_Page_banner_Ar') {
  Title = text;
  Image = text;
  Visitor_Page_banner_Ar_Visitor_Value_Ar = one(() => Visitor_Value_Ar);
}
export class Visitor_Results_Ar extends domain('Varno_Frame.Visitor_Results_Ar') {
  Visitor_Results_Ar_Visitor_Value_Ar = one(() => Visitor_Value_Ar);
}
export class Visitor_JsonObject_Ar extends domain('Varno_Frame.Visitor_JsonObject_Ar') {
  _id = text;
  Image = text;
  Title = text;
  Descriptions = text;
  Visitor_JsonObject_Ar_Visitor_Results_Ar = one(() => Visitor_Results_Ar);
}

export const ACT_Visitor = serverAction(
  'Varno_Frame.ACT_Visitor',
  {},
  one(() => Value_3),
);
export const MF_CallRest_Visitor_Ar = serverAction(
  'Varno_Frame.MF_CallRest_Visitor_Ar',
  {},
  one(() => Visitor_Root_Ar),
);

/** A piece of a text, and which one it is. */
export class SplitItem extends domain('CommunityCommons.SplitItem') {
  Index = number;
  Value = text;
}
export const Act_SplitText = serverAction(
  'Varno_Frame.Act_SplitText',
  { Input: text },
  some(() => SplitItem),
);

/** A visitor asks for a service. */
export class VisitorService_RequestForm extends domain('Varno_Frame.VisitorService_RequestForm') {
  Name = text;
  Email = text;
  Mobile = text;
  Comment = text;
}
/** What becomes of a request: one that was sent has 200, and the flag "success". */
export class VisitorForm_Root extends domain('Varno_Frame.VisitorForm_Root') {
  Status = number;
}
export class VisitorForm_Value extends domain('Varno_Frame.VisitorForm_Value') {
  VisitorForm_Value_VisitorForm_Root = one(() => VisitorForm_Root);
}
export class VisitorForm_Results extends domain('Varno_Frame.VisitorForm_Results') {
  Flag = text;
  VisitorForm_Results_VisitorForm_Value = one(() => VisitorForm_Value);
}
export const MF_VisitorForm_CallREST = serverAction(
  'Varno_Frame.MF_VisitorForm_CallREST',
  { id: text, Name: text, Email: text, Phone: text, Comment: text },
  one(() => VisitorForm_Root),
);
