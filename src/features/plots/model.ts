import { domain, flag, number, one, secret, serverAction, some, text } from '../../runtime/objects';

/** A community of the city, as title deeds name it. */
export class Areas_Zenmorida extends domain('Zenmorida.Areas_Zenmorida') {
  AREA_ID = number;
  AREA_NAME_EN = text;
  AREA_NAME_AR = text;
}
export const GetAreas = serverAction(
  'Zenmorida.GetAreas',
  {},
  some(() => Areas_Zenmorida),
);

/** The plot that somebody looks for; what the city answers about it is a kind of it. */
export class Plot extends domain('Zenmorida.Plot') {
  /** By which of three ways it is looked for. */
  IsPlotNum = flag;
  IsTitleDeed = flag;
  IsTolvarNum = flag;
  PlotNumber = text;
  TitleDeedNumber = text;
  SubNumber = text;
  TolvarNumber = text;
  Plot_Areas_Zenmorida = one(() => Areas_Zenmorida);
  /** The page with its map; it carries a token. */
  URL = secret(text);
  AreaNameEn = text;
  AreaNameAr = text;
  lang = text;
}

/** For the services about plots, and for their map. */
export const ACT_getArcGisToken = serverAction('Zenmorida.ACT_getArcGisToken', {}, secret(text));
export const GETZenmoridaconfig = serverAction('Zenmorida.GETZenmoridaconfig', {}, secret(text));
export const GET_ApplicationURL = serverAction('Zenmorida.GET_ApplicationURL', {}, text);

/** Both answer the number of a plot, or nothing. */
export const SUB_GetParcel_TitleDeed = serverAction(
  'Zenmorida.SUB_GetParcel_TitleDeed',
  { Token: secret(text), Area_ID: text, LandNumber: text, SubNumber: text, remarks: text },
  text,
);
export const SUB_GetParcelNumber = serverAction('Zenmorida.SUB_GetParcelNumber', { Token: secret(text), TolvarNumber: text }, text);

/** Somebody whom the digital identity has verified, as the land register knows them. */
export class UserDetails extends domain('Zenmorida.UserDetails') {
  idn = secret(text);
  Email_id = text;
  Name_en = text;
  Name_ar = text;
  Main_address = text;
  Mobile = text;
}
export const MF_getUserDetails = serverAction(
  'Zenmorida.MF_getUserDetails',
  {},
  one(() => UserDetails),
);

/** Where land is registered. */
export class ZenmoridaConfiguration extends domain('Zenmorida.ZenmoridaConfiguration') {
  LandReg_URL = secret(text);
}
