import { Language } from '../../../common/model';
import { domain, number, one, serverAction, some, text } from '../../../runtime/objects';

/** A geo-address near the place of a request; the last of a list stands for any other. */
export class NewTolvarDropdown_copy extends domain('QZ_24_7_Main.NewTolvarDropdown_copy') {
  TolvarNo = text;
  Building = text;
  street = text;
  AreaID = text;
  Emirate_E = text;
  Emirate_A = text;
}

/** What the city knows of a geo-address, in the language of whoever asks. */
export class TolvarDetails extends domain('QZ_24_7_Main.TolvarDetails') {
  Tolvarnum = text;
  Buidling = text;
  Street = text;
  areaID = number;
  Emirate_E = text;
  Emirate_A = text;
  Location = text;
  coord_X = text;
  coord_Y = text;
}

/** An address that a person has saved under a name. */
export class LabelAddress_DropDown extends domain('QZ_24_7_Main.LabelAddress_DropDown') {
  Label = text;
  UserID = text;
}
export class LabelAddress extends domain('QZ_24_7_Main.LabelAddress') {
  Label = text;
  Building = text;
  Street = text;
  Location = text;
  Tolvar = text;
  AreaID = number;
  Emirate_E = text;
  Emirate_A = text;
  coord_X = text;
  coord_Y = text;
}

/** Finds the geo-addresses nearest to a point and keeps them for the device, which gets them with gettoldd. */
export const MF_GetNearestTolvarArrayFromXY = serverAction('QZ_24_7_Main.MF_GetNearestTolvarArrayFromXY', {
  coordinateX: text,
  coordinateY: text,
  lang: text,
  Language: one(() => Language),
  Unique_ID: text,
});
export const gettoldd = serverAction(
  'QZ_24_7_Main.gettoldd',
  { Unique_ID: text },
  some(() => NewTolvarDropdown_copy),
);
export const GetTolvarDetails = serverAction(
  'QZ_24_7_Main.GetTolvarDetails',
  { Tolvarnum: text },
  one(() => TolvarDetails),
);

/** What comes for a number that somebody typed; nothing for one that doesn't exist. */
export class TolvarValidation extends domain('QZ_24_7_Main.TolvarValidation') {
  COMMUNITY_NUM = text;
  EMIRATE_E = text;
  EMIRATE_A = text;
}
export const MF_TolvarValidation = serverAction(
  'QZ_24_7_Main.MF_TolvarValidation',
  { TolvarNum: text },
  one(() => TolvarValidation),
);

/** The saved addresses of the person, or of a guest's device. */
export const getlabdd = serverAction(
  'QZ_24_7_Main.getlabdd',
  {},
  some(() => LabelAddress_DropDown),
);
export const Get_LabelValue = serverAction(
  'QZ_24_7_Main.Get_LabelValue',
  { Selected_Label: text, UserId: text },
  one(() => LabelAddress),
);
export const ACT_SaveLabel = serverAction('QZ_24_7_Main.ACT_SaveLabel', {
  Label: text,
  Building: text,
  Street: text,
  Location: text,
  Tolvar: text,
  AreaId: number,
  Emirate_E: text,
  Emirate_A: text,
  coord_X: text,
  coord_Y: text,
});
