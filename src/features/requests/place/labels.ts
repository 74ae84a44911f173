import { log, withProgress } from '../../../runtime';
import type { Root } from '../model';
import { logStep } from '../analytics';
import { takePlace, without } from './geoAddress';
import { ACT_SaveLabel, Get_LabelValue, getlabdd, type LabelAddress_DropDown } from './model';

/** The addresses that the person has saved; none when they can't be had. */
export async function GetLabelDropdown(request: Root): Promise<LabelAddress_DropDown[]> {
  logStep('Service_LabelsAddress', request);
  try {
    return (await getlabdd()) ?? [];
  } catch (error) {
    log.warning('The saved addresses did not come', error);
    return [];
  }
}

/** The request's place becomes a saved one. */
export const GET_LabelAdress = (request: Root, { Label, UserID }: LabelAddress_DropDown) =>
  withProgress(async () => {
    logStep('LabelsAddress_OnSelect', request);
    const saved = await Get_LabelValue({ Selected_Label: Label, UserId: UserID });
    if (!saved) throw new Error('A saved address is gone');
    const { Building, Street, Location, Tolvar, AreaID = 0, Emirate_E, Emirate_A, coord_X, coord_Y } = saved;
    takePlace(request, {
      Building,
      Street,
      Location,
      Tolvar,
      AreaId: AreaID,
      Emirate_E,
      Emirate_A,
      Location_X: coord_X,
      Location_Y: coord_Y,
      ShowLabelValue: saved.Label,
    });
  });

/** The place stays, without the name and the geo-address that came with it. */
export const NF_CallLabelClearData = (request: Root) => void Object.assign(request, without);

export const SET_LAbel = ({ Label, Building, Street, Location, Tolvar, AreaId, Emirate_E, Emirate_A, Location_X, Location_Y }: Root) =>
  ACT_SaveLabel({ Label, Building, Street, Location, Tolvar, AreaId, Emirate_E, Emirate_A, coord_X: Location_X, coord_Y: Location_Y });
