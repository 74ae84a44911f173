import { message, open, say } from '../../runtime';
import { doors } from './doors';
import type { Hide, QZservicesList } from './model';

/** Opens a service of the catalogue: by a door of its own, else on the request form. */
export async function openService(entry: QZservicesList | undefined, page: Hide): Promise<void> {
  if (!entry?.service_status) return message(['This service isn’t available at the moment.', 'هذه الخدمة غير متوفرة حاليًا.']);
  const door = doors[entry.Unique_Number ?? ''];
  if (door) await door(entry, page);
  else open(say(['QZ_24_7_Main.Services_QZ247_En_2', 'QZ_24_7_Main.Services_QZ247_Ar_2']));
}
