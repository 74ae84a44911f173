/*
 * Turns what the server tells about buildings into what their cards draw. The three requests for a
 * building share their parameters through about. finishingOf and servicesOf both return column
 * names in items and floors in of, where a tick belongs to the name at the same place, so the two
 * orders have to agree.
 */
import { getlanguagEenORar } from '../../../common/language';
import { child, children, type Pair } from '../../../runtime';
import {
  ACT_GetBuildingFloorDetails,
  ACT_MFgetFloorFinishing,
  ACT_MFgetFloorStatus,
  Building_JsonObject,
  Finishing,
  Floor_finishing,
  Floor_finishing_3,
  Floor_finishing_JsonObjec,
  Floor_finishing_parent,
  FloorFinishing_IDNAME,
  FloorService__Services,
  type Building,
  type FloorFinish,
  type FoorService_details,
} from './model';

/**
 * A building without a serial counts as 0 and so stands before number 1.
 */
export const DS_GetBuidingStatusDeatils = (found: Building) =>
  children(found, Building_JsonObject).sort((a, b) => (a.BuildingSerial ?? 0) - (b.BuildingSerial ?? 0));

/**
 * The actions take the id as text: 57 becomes '57', and a missing id stays undefined.
 */
const about = ({ BuildingId }: Building_JsonObject) => ({ Building_ID: BuildingId?.toFixed(), lang: getlanguagEenORar() });
/**
 * A missing answer becomes an empty list, which Stages shows as nothing reported; undefined would
 * leave it at Loading.
 */
export const ACT_getFloorDetails = async (building: Building_JsonObject) => (await ACT_GetBuildingFloorDetails(about(building))) ?? [];
const ACT_getFloorFinishing = (building: Building_JsonObject) => ACT_MFgetFloorFinishing(about(building));
const ACT_getFloorService = (building: Building_JsonObject) => ACT_MFgetFloorStatus(about(building));

// What each floor has, as a table shows it.

export async function finishingOf(building: Building_JsonObject) {
  const answer = await ACT_getFloorFinishing(building);
  return {
    items: ACT_getFinishingFields(answer).map(({ Name = '' }) => Name),
    of: ACT_getFinishingData(answer).map(floor => ({
      name: floor.FloorName,
      ticks: ACT_getFloorwiseFinishingDetails(floor).map(({ Value }) => Value),
    })),
  };
}
const ACT_getFinishingFields = (answer?: FloorFinish) => children(child(answer, Finishing), FloorFinishing_IDNAME);
const ACT_getFinishingData = (answer?: FloorFinish) => children(child(answer, Floor_finishing_parent), Floor_finishing);
const ACT_getFloorwiseFinishingDetails = (floor: Floor_finishing) => children(child(floor, Floor_finishing_3), Floor_finishing_JsonObjec);

/**
 * The order is that of the ticks in servicesOf. Moving a name here alone would put the ticks under
 * the wrong service.
 */
const services: Pair[] = [
  ['Fire', 'مكافحة الحريق'],
  ['Camera', 'الكاميرات'],
  ['Internet', 'الإنترنت'],
  ['Electricity', 'الكهرباء'],
  ['Water', 'المياه'],
];
/** On a floor with this status fire protection and cameras don't count. */
const uncheckedStatus = 8;
export async function servicesOf(building: Building_JsonObject) {
  const floors = (await ACT_getFloorService(building)) ?? [];
  return {
    items: services,
    of: floors.map(floor => {
      // A floor without this object still gives a row, with neither name nor ticks, so the rows
      // stay as many as the floors.
      const has = MF_getServiceDataForFloor(floor);
      if (!has) return { ticks: [] };
      // With status 8 the first two ticks are false whatever was stored; the other three are
      // passed on as they are. A floor without a status counts as checked.
      const isChecked = floor.Status !== uncheckedStatus;
      return { name: floor.FloorName, ticks: [isChecked && has.Fire, isChecked && has.Camera, has.Internet, has.Electricity, has.Water] };
    }),
  };
}
const MF_getServiceDataForFloor = (floor: FoorService_details) => child(floor, FloorService__Services);
