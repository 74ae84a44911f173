/*
 * Ties the names of the guide's actions to the functions that answer them; tickets and opening
 * hours share tableIn, because their tables have the same form.
 */
import * as model from '../../../src/features/beachpark/guide/model';
import { answers } from '../../serve';
import { speaksArabic } from '../../sessions';
import { listEvents } from './events';
import { keepReport, listItems } from './lostFound';
import { contactsIn, listSettings, tableIn } from './settings';
import { stopsOf } from './tours';

export const actions = answers(model, {
  ACT_GetSettings_REST: listSettings,
  ACT_ImportParkTickets: tableIn,
  ACT_ImportPoolTickets: tableIn,
  ACT_ImportOpeningHours: tableIn,
  ACT_ImportContactDetails: contactsIn,
  DS_GetTourData_MF: ({ Tour }) => stopsOf(Tour),
  // The language comes from the session, so the lists need only a flag.
  DS_GetEvents_Rest: (_, session) => listEvents(speaksArabic(session)),
  ACT_SetLostAndFound: keepReport,
  ACT_GetLostAndFound_REST: (_, session) => listItems(speaksArabic(session)),
});
