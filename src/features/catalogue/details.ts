import { create } from '../../runtime';
import { catalogue, serviceNumbered } from './entries';
import { ServiceCard_Details } from './model';

/** What a service is for, how long it takes and who serves it; nothing where the catalogue doesn't have it. */
export async function detailsOf(number: string) {
  await catalogue();
  const entry = serviceNumbered(number);
  return (
    entry &&
    create(ServiceCard_Details, {
      TitleEN: entry.service_title_en,
      TitleAR: entry.service_title_ar,
      DescriptionEN: entry.description_en,
      DescriptionAR: entry.description_ar,
      SLA_EN: entry.sla,
      SLA_AR: entry.sla === 'Immediate' ? 'فوري' : entry.sla,
      DepartmentEN: entry.organization_unit_en,
      DepartmentAR: entry.organization_unit_ar,
    })
  );
}
