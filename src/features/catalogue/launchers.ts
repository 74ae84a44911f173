/*
 * Builds the handlers of the tiles that lead straight to one service. Each handler takes the page,
 * waits for the catalogue, looks the service up by number and category, and leaves the rest to
 * openService.
 */
import { catalogue, serviceNumbered } from './entries';
import type { Hide } from './model';
import { openService } from './opening';

/** Opens one service directly, and notes on the page which of its tiles that was. */
const launcher = (Page_Name: string, category: string, number: string) => async (page: Hide) => {
  // Repeats between categories: '1' stands for service 109, 101 and 137 alike, so it tells tiles
  // apart only together with the category.
  page.Page_Name = Page_Name;
  await catalogue();
  // A number that is not found goes on as undefined, which openService answers with its message.
  await openService(serviceNumbered(number, category), page);
};

export const Building_Distortion = launcher('3', '7', '113');
export const Building_Permission = launcher('4', '7', '114');
export const Damaged_Advertisement = launcher('8', '7', '130');
export const report_stray_dogs_animals = launcher('906', '2', '187');
export const request_for_lost_pets_animals = launcher('912', '2', '156');
export const report_stray_animals_animals = launcher('907', '2', '188');
export const hygiene_Building = launcher('5', '5', '149');
export const health_eshtablishments = launcher('4', '5', '148');
export const beggars = launcher('1', '5', '109');
export const report_air_pollution_environment = launcher('701', '6', '102');
export const report_violation_on_public_beaches_environment = launcher('702', '6', '108');
export const clean_Main = launcher('3', '4', '120');
export const Bulky_waste = launcher('2', '4', '115');
export const Accident_waste = launcher('1', '4', '101');
export const Show_faults_Facilities = launcher('1', '11', '137');
export const Show_faulty_electronics = launcher('3', '11', '136');
