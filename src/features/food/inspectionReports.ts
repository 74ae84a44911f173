import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { open } from '../../runtime';

/** The inspection reports of the person's own food licence. */
export function NF_ShowInspectionReports() {
  SUB_SetScreenName_Firebase('MyInspectionReports', 'Dashboard', 'Dashboard');
  open('FoodServices.InspectionReports');
}
