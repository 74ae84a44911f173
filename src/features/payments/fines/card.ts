/*
 * Makes the state behind the fines card and switches between its three forms. It starts with the
 * building form shown and all three forms empty but present.
 */
import { create, say, synchronised } from '../../../runtime';
import { BuildingFines, CompanyFines, VeichleDropDown, VeichleFines, Visibility } from './model';

// The fines card of the home screen.

export const DSS_Visibility_CreateContext = () =>
  create(Visibility, {
    BuildingVisibility: true,
    Visibility_BuildingFines: create(BuildingFines),
    Visibility_CompanyFines: create(CompanyFines),
    Visibility_VeichleFines: create(VeichleFines),
  });

/**
 * Turns all three flags off and then the chosen one on; [at] has to come last to win. For
 * 'CompanyVisibility' this leaves false, true, false.
 */
const show = (at: 'BuildingVisibility' | 'CompanyVisibility' | 'VehicleVisibility') => (card: Visibility) =>
  void Object.assign(card, { BuildingVisibility: false, CompanyVisibility: false, VehicleVisibility: false, [at]: true });
export const ACT_Visibility_ShowBuildingFine = show('BuildingVisibility');
export const ACT_Visibility_ShowCompanyFine = show('CompanyVisibility');
export const ACT_Visibilty_ShowVeichleFine = show('VehicleVisibility');

export const plateChoices = () => synchronised(VeichleDropDown);
/**
 * Gives undefined when nothing has been chosen yet.
 */
export const nameOf = (choice?: VeichleDropDown) => choice && say([choice.ValueEn, choice.ValueAr]);
