/*
 * Answers what applies to a plot: its building rules, its community, address and size, and the
 * fines on it. Each action first looks the plot up and returns undefined if there is none. The
 * regulation and violation answers are trees: the root is created first and the parts name it as
 * their parent, so a part that doesn't apply is simply not created.
 */
import { formatDate } from '../../src/common/days';
import * as model from '../../src/features/plots/land/model';
import type { Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { centreOf, plotCalled, sizeOf, type Plot } from '../maps/ground/plots';
import { metresBetween, positionOf } from '../maps/ground/sheet';
import { addressOf } from '../maps/places';
import { nearest } from '../maps/search';
import { finesOnPlot } from '../payments/fines';
import { answers } from '../serve';
import { floorsInWords, regulationFor } from './regulations';

/** What the city says of a number that no plot has. */
export const noDataFor = (number = ''): Pair => [
  `No data found for Plot number ${number}`,
  `لم يتم العثور على بيانات لرقم قطعة الأرض ${number}`,
];

/** How near the water or a station has rules of its own, in metres. */
const near = { coast: 1000, station: 800 };

function coastOf(plot: Plot) {
  const distance = Math.round(plot.from[1]); // the sheet begins at the water
  // Compared after rounding: 999.4 m counts as 999 and is near, 999.6 m becomes 1000 and is not.
  return distance < near.coast ? distance : undefined;
}
function stationBy(plot: Plot) {
  const position = positionOf(centreOf(plot));
  const [station] = nearest('station', position);
  // Without a station the distance is Infinity, which fails the comparison below. The result is a
  // copy with the distance added, so the station that was found stays unchanged.
  const distance = station ? Math.round(metresBetween(station.position, position)) : Infinity;
  return station && distance < near.station ? { ...station, distance } : undefined;
}

export const actions = answers(model, {
  ACT_GetPlotRegulation({ plotNumber }) {
    const plot = plotCalled(plotNumber);
    if (!plot) return undefined;
    const answer = create(model.RESPONSE);
    const regulation = regulationFor(plot);
    // Blocks whose use isn't plots have no regulation; their answer still goes on to the coast and
    // the metro.
    if (regulation) {
      const [LAND_USE_E, LAND_USE_A] = regulation.use;
      const [FLOORS_E, FLOORS_A] = floorsInWords(regulation);
      create(model.REGULATION, {
        LAND_USE_E,
        LAND_USE_A,
        FLOORS_E,
        FLOORS_A,
        COVERAGE: regulation.share,
        SETBACK: regulation.setback,
        REGULATION_ZONINGREGULATIONS: create(model.ZONINGREGULATIONS, { ZONINGREGULATIONS_RESPONSE: answer }),
      });
    }
    const coast = coastOf(plot);
    // Compared with undefined because 0 is a real distance: a plot right at the water must get the
    // rule too.
    if (coast !== undefined)
      create(model.COASTALDETAILS, {
        DISTANCE: coast,
        RULE_E: 'The ground floor lies at least 1.5 m above high tide.',
        RULE_A: 'يجب أن يرتفع الطابق الأرضي 1.5 م على الأقل عن أعلى مستوى للمد.',
        COASTALDETAILS_RESPONSE: answer,
      });
    const metro = stationBy(plot);
    if (metro)
      create(model.METRODETAILS, {
        STATION_E: metro.name[0],
        STATION_A: metro.name[1],
        DISTANCE: metro.distance,
        RULE_E: 'Whoever digs deeper than 3 m asks the metro first.',
        RULE_A: 'يتطلب الحفر لعمق يزيد على 3 م موافقة إدارة المترو.',
        METRODETAILS_RESPONSE: answer,
      });
    return answer;
  },

  ACT_GetPlotArea({ plotNumber }) {
    const plot = plotCalled(plotNumber);
    if (!plot) return undefined;
    const { name } = plot.block.district;
    const address = addressOf(plot);
    return create(model.PlotArea, {
      COMMUNITY_E: name[0],
      COMMUNITY_A: name[1],
      ADDRESS_E: address[0],
      ADDRESS_A: address[1],
      SIZE: sizeOf(plot),
    });
  },

  MF_GetBuildingViolations({ plotNumber }) {
    const plot = plotCalled(plotNumber);
    if (!plot) return undefined;
    const answer = create(model.Violations_Root, { Status: 'success' });
    // Created before the loop and even without fines, so a plot with none gets a success with an
    // empty list rather than undefined, which stands for an unknown plot.
    const violations = create(model.Violations, { Violations_Violations_Root: answer });
    // `number` is the voucher's and `reference` the fine's; they go into VOUCHER_NO and
    // FINE_NUMBER below and are easily swapped.
    for (const { number, service, issuedOn, reference, total, state } of finesOnPlot(plot.number))
      create(model.SingleViolation, {
        DESC_E: service[0],
        DESC_A: service[1],
        DATE: formatDate(issuedOn),
        FINE_NUMBER: reference,
        VOUCHER_NO: number,
        AMOUNT: total,
        IS_PAID: state === 'Paid',
        SingleViolation_Violations: violations,
      });
    return answer;
  },
});
