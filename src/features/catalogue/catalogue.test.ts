/*
 * Checks how a section of the catalogue opens, and that the doors announced by the features cover
 * the pages the search knows.
 */
import { expect, test } from 'vitest';
import { pages } from '../../../server/search/hits';
import { children, commit, create } from '../../runtime';
import * as features from '../../start/features';
import { doorTo, knowDoors } from './doors';
import { headedPage } from './headers';
import { QZservicesList } from './model';
import { Get_BuildingServices, GET_Buiding_Services } from './sections';

const service = (Unique_Number: string, category_id = '7', service_status = true) =>
  create(QZservicesList, { Unique_Number, category_id, service_status, sla: '5' });

test('an opened section goes on after what it showed at first, and a second catalogue takes nothing from it', async () => {
  // The numbers are stored out of order, 112 is not on offer and 168 belongs to another category,
  // so that sorting and both filters show.
  commit(...['7000', '116', '110'].map(number => service(number)), service('112', '7', false), service('168', '4'));
  const numbers = (services: QZservicesList[]) => services.map(({ Unique_Number }) => Unique_Number);
  const page = headedPage();
  expect(numbers(await Get_BuildingServices(page))).toEqual(['110', '112', '116', 'MS_Building']);
  const another = headedPage();
  await Get_BuildingServices(another);
  // Once opened, the section drops 112, adds 7000 and no longer has the entry 'MS_Building'.
  expect(numbers(GET_Buiding_Services(page))).toEqual(['110', '116', '7000']);
  // Opening the first page has left the second its own three services.
  expect(children(another, QZservicesList, 'QZservicesList_Hide_Buildings')).toHaveLength(3);
});

test('every page that the search can find has a door, and all words belong to one', () => {
  const announced = Object.values<features.Feature>(features).map(({ doors = {} }) => doors);
  // doorTo finds only what was made known before.
  knowDoors(announced);
  expect(pages.filter(({ id }) => !doorTo(id)).map(({ id }) => id)).toEqual([]);
  expect(announced.flatMap(doors => Object.keys(doors).filter(id => doors[id]!.words && !doors[id]!.name))).toEqual([]);
  // An id that merely begins like known ones, or equals a built-in property name, must find
  // nothing.
  expect(['constructor', 'QZF999', '', undefined].map(id => doorTo(id))).toEqual([undefined, undefined, undefined, undefined]);
});
