import { catalogue, servicesIn } from '../catalogue/entries';
import type { Categories } from './model';

/** Which of the catalogue's categories belong to a choice. */
const categoriesOf: Record<NonNullable<Categories['Categories']>, string[]> = {
  Building_and_Construction: ['7'],
  Food_Safety: ['8'],
  Health_Safety: ['5'],
  Drainage: ['3'],
  Waste_Management: ['4'],
  Environment: ['6'],
  Pest_Control: ['1'],
  Pets: ['2'],
  Community: ['11', '12'],
};

/** Services that take no known time aren't offered to somebody who is choosing. */
export async function servicesOf({ Categories: chosen }: Categories) {
  await catalogue();
  return chosen ? servicesIn(...categoriesOf[chosen]).filter(({ sla }) => sla !== 'NA') : [];
}
