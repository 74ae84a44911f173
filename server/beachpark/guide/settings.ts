/*
 * Hands out the texts of the park guide as settings, and turns a setting that is sent back into
 * objects. The tables are made from facts.ts when the module loads and are written as JSON;
 * tableIn and contactsIn read such JSON again. They check or cut what comes in, since it needn't
 * be what listSettings gave out.
 */
import { aed } from '../../../src/common/amounts';
import { timeRange } from '../../../src/common/days';
import {
  ContactRoot,
  ParkTable,
  ParkTableRow,
  SettingsJsonObject,
  SettingsResponse,
  SettingsRoot,
} from '../../../src/features/beachpark/guide/model';
import type { Pair } from '../../../src/runtime/language';
import { create } from '../../../src/runtime/objects';
import { settings as mailboxes } from '../../mail';
import { HttpError } from '../../serve';
import { entry, hours as open, phone, pool } from '../facts';

// The park's office writes these texts; a table is a list of its rows.

type Row = [name: string, nameAr: string, value: string, valueAr?: string];
const row = ([name, nameAr]: Pair, [value, valueAr]: Pair): Row => [name, nameAr, value, valueAr];
/**
 * A price of 0 is falsy and reads as free, as for children under 6.
 */
const priced = ([who, price]: (typeof entry)[number]) => row(who, price ? aed(price) : ['Free', 'مجانًا']);
const hours = [
  row(['Park', 'الحديقة'], timeRange(...open.park)),
  row(['Lifeguards', 'المنقذون'], timeRange(...open.lifeguards)),
  row(['Pool', 'المسبح'], timeRange(...open.pool)),
  row(['Gate office', 'مكتب البوابة'], timeRange(...open.office)),
];
const fees = entry.map(priced);
const poolFees = [...pool.map(priced), row(['Ladies only', 'للسيدات فقط'], ['Every Monday', 'كل يوم اثنين'])];
const contacts = (title: string) => ({
  title,
  tel: phone,
  suggestion: 'beachpark@city.example',
  support: mailboxes['CommonModule.Support_ID'],
  website: 'https://city.example/beachpark',
});

const found = 'What is found is kept at the gate office for 60 days. Please bring something that shows who you are.';
const foundAr = 'تُحفظ المعثورات في مكتب البوابة 60 يومًا. يرجى إحضار ما يثبت هويتك.';
/**
 * A row has both languages, so the tables are the same under both keys; only the lost-and-found
 * text and the title of the contacts differ.
 */
const settings: [key: string, value: string][] = [
  ['FEES', JSON.stringify(fees)],
  ['SWIMMING_POOL', JSON.stringify(poolFees)],
  ['SWIMMING_POOL_AR', JSON.stringify(poolFees)],
  ['OPENNING_HOURS', JSON.stringify(hours)],
  ['OPENNING_HOURS_AR', JSON.stringify(hours)],
  ['LOST_FOUNDS', found],
  ['LOST_FOUNDS_AR', foundAr],
  ['CONTACTS', JSON.stringify(contacts('Park administration'))],
  ['CONTACTS_AR', JSON.stringify(contacts('إدارة الحديقة'))],
];

export function listSettings() {
  const root = create(SettingsRoot);
  const answer = create(SettingsResponse, { SettingsResponse_SettingsRoot: root });
  // Ids follow the order of the list, from 1, so an entry put in between shifts those after it.
  settings.forEach(([key, SettingValue], i) =>
    create(SettingsJsonObject, {
      SettingsId: i + 1,
      SettingKey: `MOBILE_INTERFACE_INFO_${key}`,
      SettingValue,
      IsActive: true,
      UpdatedDate: '',
      SettingsJsonObject_SettingsResponse: answer,
    }),
  );
  return root;
}

function read(setting: SettingsJsonObject | undefined): unknown {
  try {
    // A missing object or text ends in the 400 as well, because the fallback isn't valid JSON.
    return JSON.parse(setting?.SettingValue ?? '');
  } catch {
    throw new HttpError(400);
  }
}
/**
 * The number of parts isn't checked: a short row passes and leaves its last cells undefined.
 */
const isRow = (row: unknown): row is Row => Array.isArray(row) && row.every(part => typeof part === 'string');
export function tableIn({ JsonObject }: { JsonObject?: SettingsJsonObject }) {
  const rows = read(JsonObject);
  // Everything is checked before the first object is made; 100 rows still pass, 101 don't.
  if (!Array.isArray(rows) || rows.length > 100 || !rows.every(isRow)) throw new HttpError(400);
  const table = create(ParkTable);
  for (const [Name, NameAr, Value, ValueAr] of rows) create(ParkTableRow, { Name, NameAr, Value, ValueAr, ParkTableRow_ParkTable: table });
  return table;
}
export function contactsIn({ JsonObject }: { JsonObject?: SettingsJsonObject }) {
  // JSON may hold null or a bare number too; the contacts then come out empty instead of failing.
  const given = read(JsonObject) as Record<string, unknown> | null;
  const said = (key: string) => String(given?.[key] ?? '').slice(0, 200);
  return create(ContactRoot, {
    title: said('title'),
    tel: said('tel'),
    suggestion: said('suggestion'),
    support: said('support'),
    website: said('website'),
  });
}
