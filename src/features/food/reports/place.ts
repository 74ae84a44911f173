import { placeAt } from '../../../common/addresses';
import { isFine } from '../../../common/forms';
import { create, log, open, say, SessionEnded, withProgress, type Screen } from '../../../runtime';
import { FoodReport, GApiKey } from './model';

export const DeleteCurrentLocation = (report: FoodReport) => void (report.StoreLocation = undefined);
export const Food_CurrentLocation = (report: FoodReport) =>
  withProgress(async () => {
    report.GApiKey ??= await placesKey();
    open(say(['FoodServices.Change_Location_EN_2_2', 'FoodServices.Change_Location_AR_2_2']), report);
  });
/** Without it the map still moves. An empty report asks for it: the person's own may carry a photo. */
async function placesKey() {
  try {
    return (await GApiKey({ ReportNotFound: create(FoodReport) }))?.GApiKey;
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    log.warning('Places can’t be searched by name', error);
    return undefined;
  }
}

/** The map moves a copy of the place: whoever turns back leaves the report as it was. */
export const pointOf = ({ Location_X, Location_Y, GApiKey }: FoodReport) => create(FoodReport, { Location_X, Location_Y, GApiKey });

/** The shop is where the pin stands now. */
export async function Food_Update_Maps_Location(point: FoodReport, report: FoodReport, here: Screen) {
  const { Location_X = '', Location_Y = '' } = point;
  const StoreLocation = await withProgress(() => placeAt(Location_X, Location_Y));
  Object.assign(report, { Location_X, Location_Y, StoreLocation });
  isFine(report, 'StoreLocation', false);
  here.close();
}
