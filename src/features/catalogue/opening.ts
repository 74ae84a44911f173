import { message, withProgress } from '../../runtime';
import { startRequest } from '../requests/launch';
import { doorTo } from './doors';
import type { Hide, QZservicesList } from './model';
import { building, community, environment, pets, safety, waste, type Section } from './sections';

/** Opens a service of the catalogue: by a door of its own, else on the request form. */
export async function openService(entry: QZservicesList | undefined, page: Hide) {
  if (!entry?.service_status) return message(['This service isn’t available at the moment.', 'هذه الخدمة غير متوفرة حاليًا.']);
  const door = doorTo(entry.Unique_Number);
  if (door) await door(entry, page);
  else await startRequest(entry, page);
}

/** A tap in a section of the catalogue: its last row opens the section, any other a service. */
const tapIn =
  ({ code, flag }: Section) =>
  async (entry: QZservicesList, page: Hide) => {
    if (entry.Unique_Number !== code) return openService(entry, page);
    page[flag] = true;
    await withProgress(() => new Promise(passed => setTimeout(passed, 250))); // its second half must not open what comes up under the finger
  };
export const QZ247_DYnamic_New = tapIn(building);
export const QZ247_DynamicFHS = tapIn(safety);
export const QZ247_DynamicWMD = tapIn(waste);
export const QZ247_DynamiEP = tapIn(environment);
export const QZ247_DYnamic_New_PetControl = tapIn(pets);
export const QZ247_DYnamic_New_Community = tapIn(community);
