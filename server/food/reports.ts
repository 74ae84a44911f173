import * as model from '../../src/features/food/reports/model';
import { categories, FoodReportAnswer } from '../../src/features/food/reports/model';
import { create } from '../../src/runtime/objects';
import { internals } from '../../src/runtime/objects/types';
import { placesKey } from '../maps/services';
import { answers } from '../serve';
import { belongings } from '../sessions';

let last = 1000;
/** The numbers of a person's reports by the ids that the app has given them: one that comes again keeps its number. */
const filed = belongings(() => new Map<string, string>());
const most = 50;

export const actions = answers(model, {
  /** The mailbox reads English. */
  Sub_GetProductCategoryCaption: ({ ProductCategory }) => ProductCategory && categories[ProductCategory][0],
  GApiKey: ({ ReportNotFound: report }) => report && Object.assign(report, { GApiKey: placesKey }),
  FoodReportAPI({ ReportNotFound: report }, session) {
    if (!report?.ProductName || !report.StoreName || !report.EmailAttachment) return create(FoodReportAnswer, { Success: 'False' });
    const { id } = report[internals];
    const own = filed(session);
    const ReportID = own.get(id) ?? String(++last);
    own.set(id, ReportID);
    if (own.size > most) own.delete(own.keys().next().value!);
    return create(FoodReportAnswer, { Success: 'True', ReportID });
  },
});
