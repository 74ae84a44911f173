/*
 * Declares the buildings, floors, finishing and services that the building screens work on, and
 * the actions that fetch them. Links point upwards: the lower object holds a reference to its
 * parent, and buildings.ts walks down from the parent with child and children. The search gives
 * one root for its buildings, and the finishing comes as one tree too, while floor stages and
 * services come as lists.
 */
import { domain, flag, number, one, serverAction, some, text } from '../../../runtime/objects';

// All texts come in the language that was asked for.

/** The buildings that a search has found. */
export class Building extends domain('Varno_BPS.Building') {}
/**
 * BuildingSerial sets the order on the screen; BuildingId is what the later requests send, as
 * text, in Building_ID.
 */
export class Building_JsonObject extends domain('Varno_BPS.Building_JsonObject') {
  BuildingSerial = number;
  BuildingId = number;
  BuildingName = text;
  Building_JsonObject_Building = one(() => Building);
}
/** By the number of a plot (1) or of a project (2). */
export const ACT_GetBuildingREST = serverAction(
  'Varno_BPS.ACT_GetBuildingREST',
  { Building_ID: text, searchParameter: number, lang: text },
  one(() => Building),
);

/**
 * Holds no link to its building, so whoever asks has to remember which building the list belongs
 * to.
 */
export class BuildingStatusJsonObject extends domain('Varno_BPS.BuildingStatusJsonObject') {
  FloorName = text;
  StatusName = text;
}
export const ACT_GetBuildingFloorDetails = serverAction(
  'Varno_BPS.ACT_GetBuildingFloorDetails',
  { Building_ID: text, lang: text },
  some(() => BuildingStatusJsonObject),
);

// What is finished on each floor: a floor's values stand in the order of the names.

export class FloorFinish extends domain('Varno_BPS.FloorFinish') {}
/**
 * The branch of the answer that leads to the names; the floors and their values hang on
 * Floor_finishing_parent instead.
 */
export class Finishing extends domain('Varno_BPS.Finishing') {
  Finishing_FloorFinish = one(() => FloorFinish);
}
export class FloorFinishing_IDNAME extends domain('Varno_BPS.FloorFinishing_IDNAME') {
  Name = text;
  FloorFinishing_IDNAME_Finishing = one(() => Finishing);
}
export class Floor_finishing_parent extends domain('Varno_BPS.Floor_finishing_parent') {
  Floor_finishing_parent_FloorFinish = one(() => FloorFinish);
}
export class Floor_finishing extends domain('Varno_BPS.Floor_finishing') {
  FloorName = text;
  Floor_finishing_Floor_finishing_parent = one(() => Floor_finishing_parent);
}
/**
 * A step between a floor and its values, which ACT_getFloorwiseFinishingDetails has to pass
 * through.
 */
export class Floor_finishing_3 extends domain('Varno_BPS.Floor_finishing_3') {
  Floor_finishing_3_Floor_finishing = one(() => Floor_finishing);
}
export class Floor_finishing_JsonObjec extends domain('Varno_BPS.Floor_finishing_JsonObjec') {
  /**
   * Carries no name of its own. Only its place ties it to a FloorFinishing_IDNAME, so sorting or
   * filtering one of the two lists alone would move ticks to other names.
   */
  Value = flag;
  Floor_finishing_JsonObjec_Floor_finishing_3 = one(() => Floor_finishing_3);
}
export const ACT_MFgetFloorFinishing = serverAction(
  'Varno_BPS.ACT_MFgetFloorFinishing',
  { Building_ID: text, lang: text },
  one(() => FloorFinish),
);

export class FoorService_details extends domain('Varno_BPS.FoorService_details') {
  FloorName = text;
  /**
   * servicesOf compares it with 8 to decide whether Fire and Camera count.
   */
  Status = number;
}
export class FloorService__Services extends domain('Varno_BPS.FloorService__Services') {
  Fire = flag;
  Camera = flag;
  Internet = flag;
  Electricity = flag;
  Water = flag;
  FloorService__Services_FoorService_details = one(() => FoorService_details);
}
/**
 * Feeds the services tab in spite of its name; the status texts of the floors come from
 * ACT_GetBuildingFloorDetails.
 */
export const ACT_MFgetFloorStatus = serverAction(
  'Varno_BPS.ACT_MFgetFloorStatus',
  { Building_ID: text, lang: text },
  some(() => FoorService_details),
);
