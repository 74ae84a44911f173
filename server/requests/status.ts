/*
 * Tells how a request stands to whoever sends its number. The number is read from a JSON text, the
 * ticket is looked up by it, and for one still in progress the day of completion is counted from
 * the day of filing.
 */
import dayjs from 'dayjs';
import * as model from '../../src/features/requests/status/model';
import { create } from '../../src/runtime/objects';
import { serviceNumbered } from '../catalogue/services';
import { answers } from '../serve';
import { ticketNumbered, type Ticket } from './tickets';

/**
 * Sunday is 0 and Saturday 6, which both leave 0; Monday to Friday leave 1 to 5.
 */
const isWorkingDay = (date: dayjs.Dayjs) => date.day() % 6 > 0;

/** When a request will be done, where the city promises it. */
function expectedOn({ service, filedOn, RequestStatus }: Ticket) {
  const time = Number(serviceNumbered(service)!.time);
  if (!time || !['Submitted', 'In Progress'].includes(RequestStatus)) return undefined;
  let date = dayjs(filedOn);
  // Only working days use up the time: filed on a Friday with a time of 2, it is due on Tuesday.
  for (let left = time; left > 0;) {
    date = date.add(1, 'day');
    if (isWorkingDay(date)) left--;
  }
  return date.format('YYYY-MM-DD');
}

function numberIn(body = '') {
  try {
    return String(JSON.parse(body).requestId);
  } catch {
    // A text that isn't JSON ends like an unknown number, with isSuccess 'false'.
    return undefined;
  }
}

export const actions = answers(model, {
  MF_CheckStatus_CallREST: ({ RequestBody }) => {
    const ticket = ticketNumbered(numberIn(RequestBody));
    if (!ticket) return create(model.CheckStatusResponse, { isSuccess: 'false' });
    const { RequestNumber, RequestStatus, RequestStatusDate, ServiceEN, ServiceAR, filedOn } = ticket;
    return create(model.CheckStatusResponse, {
      isSuccess: 'true',
      Number: RequestNumber,
      ServiceEN,
      ServiceAR,
      Status: RequestStatus,
      FiledOn: filedOn,
      StatusDate: RequestStatusDate,
      ExpectedOn: expectedOn(ticket),
    });
  },
});
