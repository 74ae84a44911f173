/*
 * Opens the two forms for reporting a scanned product. The plain one starts at once from the
 * barcode alone. The food one first finds the person's position, looks up the address there and
 * copies phone and e-mail from the personal details, so its work runs inside withProgress.
 */
import { placeAt } from '../../../common/addresses';
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { findPosition } from '../../../common/location';
import type { ScanResult } from '../../../common/model';
import { personalDetails } from '../../../common/user';
import { create, open, withProgress } from '../../../runtime';
import { FoodReport, ReportNotFound } from './model';

const DSS_ReportProduct_Object = ({ value }: ScanResult) => create(ReportNotFound, { inputString: value });
export const Show_ReportProduct = (scanned: ScanResult) => open('ScannerModule.PG_ReportProduct', DSS_ReportProduct_Object(scanned));

export const Show_ReportFoodProduct = (scanned: ScanResult) =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('Food_Report', 'FoodService', 'Home');
    // The builder gives undefined when no position was found, and then no page opens.
    const report = await DSS_FoodReportProduct_Object_2(scanned);
    if (report) open('FoodServices.PG_ReportFoodProduct', report);
  });

/** The shop is where the person is, as long as they don't say otherwise; without a position there is no report. */
async function DSS_FoodReportProduct_Object_2({ value }: ScanResult) {
  // The position comes first: the address lookup needs its coordinates, and without them the
  // remaining steps are skipped.
  const here = await findPosition();
  if (!here) return undefined;
  const [Location_X, Location_Y] = [here.Latitude!.toFixed(), here.Longitude!.toFixed()];
  const { mobile, email } = personalDetails();
  const StoreLocation = await placeAt(Location_X, Location_Y);
  return create(FoodReport, { inputString: value, Location_X, Location_Y, StoreLocation, UserPhone: mobile, UserEmail: email });
}
