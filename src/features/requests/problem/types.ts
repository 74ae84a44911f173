/*
 * Tells from a request's category which animal question belongs to it, and loads the choices for
 * that question. Both loaders log the step, ask the server and key the English and Arabic names by
 * id; no list gives no choices.
 */
import type { Choices } from '../../../runtime/objects/fields';
import type { Root } from '../model';
import { logStep } from '../analytics';
import { InsectList, PetList } from './model';

/** Requests about pets and about pests say which animal it is. */
export const isAboutPets = ({ ServiceCategoryId }: Root) => ServiceCategoryId === '2';
export const isAboutInsects = ({ ServiceCategoryId }: Root) => ServiceCategoryId === '1';

export async function Pet_GetLabelDropdown(request: Root): Promise<Choices> {
  logStep('Service_LabelsAddress', request);
  // Ids that are whole numbers come out in ascending order, whatever order the server sent.
  return Object.fromEntries(
    ((await PetList()) ?? []).map(({ Pet_type_id_PT, Pet_type_en_PT = '', Pet_type_ar_PT = '' }) => [
      Pet_type_id_PT,
      [Pet_type_en_PT, Pet_type_ar_PT],
    ]),
  );
}
export async function insect_GetLabelDropdown(request: Root): Promise<Choices> {
  logStep('Service_LabelsAddress', request);
  return Object.fromEntries(
    ((await InsectList()) ?? []).map(({ Insect_type_id_IT, Insect_type_en_IT = '', Insect_type_ar_IT = '' }) => [
      Insect_type_id_IT,
      [Insect_type_en_IT, Insect_type_ar_IT],
    ]),
  );
}
