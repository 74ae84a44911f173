/*
 * Answers for one food establishment by its plot number, and lists them all with their positions
 * for whoever sends the key. Both ways read the same fixed table, in which the plot number serves
 * as the identifier: the list sends it as text in `id`, and the action compares it as text with
 * ClusterMap.
 */
import { randomUUID } from 'node:crypto';
import { daysAgo } from '../../src/common/days';
import * as model from '../../src/features/food/establishments/model';
import { Import_FEINew } from '../../src/features/food/establishments/model';
import type { Grade } from '../../src/features/food/grades';
import type { Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { centreOf, plotNumbered } from '../maps/ground/plots';
import { positionOf } from '../maps/ground/sheet';
import { addressOf } from '../maps/places';
import { answers, json, type Feature } from '../serve';

interface Establishment {
  name: Pair;
  grade: Grade;
  plot: number;
  /** How many days ago it was inspected. */
  inspected: number;
}
// oxfmt-ignore
export const establishments: readonly Establishment[] = [
  { name: ['Creek Bakery', 'مخبز الخور'], grade: 'A', plot: 2503140, inspected: 20 },
  { name: ['Waha Sweets', 'حلويات الواحة'], grade: 'A', plot: 2380829, inspected: 75 },
  { name: ['Saffron Table', 'مائدة الزعفران'], grade: 'B', plot: 1460496, inspected: 14 },
  { name: ['Stars Cafeteria', 'كافتيريا النجوم'], grade: 'B', plot: 2460191, inspected: 51 },
  { name: ['Jasmine Kitchen', 'مطبخ الياسمين'], grade: 'C', plot: 3460515, inspected: 33 },
  { name: ['Beach Walk Grill', 'مشاوي الممشى'], grade: 'D', plot: 1340071, inspected: 8 },
  { name: ['Orchard Juice', 'عصائر البساتين'], grade: 'F', plot: 2460504, inspected: 2 },
];
/**
 * The `!` relies on every plot in the table being known to the ground plan, so check a new row's
 * number there first.
 */
const plotOf = ({ plot }: Establishment) => plotNumbered(plot)!;

const service = '/food/establishments';
/**
 * Made anew at each start: a key handed out by an earlier run gets 401.
 */
const key = randomUUID();

export const actions = answers(model, {
  WidgetURL: () => service,
  WidgetKey: () => key,
  RET_BusinessName({ ClusterMap }) {
    // Compared as text, so '2503140' finds Creek Bakery, while a missing ClusterMap or one with a
    // zero in front finds nothing.
    const found = establishments.find(({ plot }) => String(plot) === ClusterMap);
    if (!found) return undefined;
    const [BusinessName, BusinessName_Ar] = found.name;
    const [LocationDetails, LocationDetails_Ar] = addressOf(plotOf(found));
    const InspectionDate = daysAgo(found.inspected);
    return create(Import_FEINew, {
      BusinessName,
      BusinessName_Ar,
      Grade: found.grade,
      InspectionDate,
      LocationDetails,
      LocationDetails_Ar,
    });
  },
});

/** Where they are, for whoever shows the key. */
export const pages: Feature['pages'] = {
  // Positions are worked out at each request, from the centre of the plot.
  [service]: ({ headers }) => {
    if (headers['x-api-key'] !== key) return json({}, 401);
    const listed = establishments.map(establishment => {
      const { lat, lng } = positionOf(centreOf(plotOf(establishment)));
      return { id: String(establishment.plot), name: establishment.name, grade: establishment.grade, latitude: lat, longitude: lng };
    });
    return json({ establishments: listed });
  },
};
