/*
 * Takes records posted by sessions of the app and keeps the latest in memory, newest first, for a
 * page or, with `json` in the query, as JSON. Both posting paths fill the same list, which is gone
 * when the process ends.
 */
import { clock } from '../src/runtime/clock';
import { sessionForgotten } from '../src/runtime/server/statuses';
import { escaped, HttpError, json, onThisComputer, parseJsonBody, type Feature, type Page } from './serve';
import { sessionOf } from './sessions';

const records: { at: Date; record: object }[] = [];
const most = { records: 500, letters: 4000 };

/** Takes small records, from sessions of the app alone. */
const keep: Page = request => {
  const { method, body, headers } = request;
  if (method !== 'POST') throw new HttpError(405);
  if (!sessionOf(headers.authorization as string | undefined)) throw new HttpError(sessionForgotten);
  if (body.length > most.letters) throw new HttpError(413);
  // The body is parsed before the list is touched, so a body that fails to parse adds nothing.
  records.unshift({ at: clock.now(), record: parseJsonBody(request) });
  // Cuts from index 500 on: with 501 records, the one at the end, the oldest, goes.
  records.splice(most.records);
  return { body: '', status: 204 };
};

const show: Page = ({ query }) =>
  query.has('json')
    ? json(records.map(({ record }) => record))
    : `<!doctype html><html lang="en"><meta charset="utf-8"><title>Telemetry</title><pre>${records
        .map(({ at, record }) => escaped(`${at.toLocaleTimeString('en-GB')} ${JSON.stringify(record)}`))
        .join('\n')}</pre></html>`;

export const pages: Feature['pages'] = { '/telemetry': onThisComputer(show), '/telemetry/events': keep, '/telemetry/actions': keep };
export const settings = { 'CommonModule.ANALYTICS_URL': '/telemetry/events' };
