import {
  ContactRoot,
  ParkTable,
  ParkTableRow,
  SettingsJsonObject,
  SettingsResponse,
  SettingsRoot,
} from '../../../src/features/beachpark/guide/model';
import { create } from '../../../src/runtime/objects';
import { Refusal } from '../../serve';

// The park's office writes these texts; a table is a list of its rows.

type Row = [name: string, nameAr: string, value: string, valueAr?: string];
const hours: Row[] = [
  ['Park', 'الحديقة', '07:00 to 22:00', 'من 07:00 إلى 22:00'],
  ['Lifeguards', 'المنقذون', '08:00 to 18:00', 'من 08:00 إلى 18:00'],
  ['Pool', 'المسبح', '09:00 to 20:00', 'من 09:00 إلى 20:00'],
  ['Gate office', 'مكتب البوابة', '07:30 to 21:30', 'من 07:30 إلى 21:30'],
];
const fees: Row[] = [
  ['Visitor', 'زائر', '5.00 AED'],
  ['Children under 6', 'الأطفال دون 6 سنوات', 'Free', 'مجانًا'],
  ['Car', 'سيارة', '20.00 AED'],
];
const pool: Row[] = [
  ['Adult', 'بالغ', '25.00 AED'],
  ['Child', 'طفل', '15.00 AED'],
  ['Ladies only', 'للسيدات فقط', 'Every Monday', 'كل يوم اثنين'],
];
const contacts = (title: string) => ({
  title,
  tel: '+97140001020',
  suggestion: 'beachpark@city.example',
  support: 'support@city.example',
  website: 'https://city.example/beachpark',
});

const found = 'What is found is kept at the gate office for 60 days. Please bring something that shows who you are.';
const foundAr = 'تُحفظ المعثورات في مكتب البوابة 60 يومًا. يرجى إحضار ما يثبت هويتك.';
const settings: [key: string, value: string][] = [
  ['FEES', JSON.stringify(fees)],
  ['SWIMMING_POOL', JSON.stringify(pool)],
  ['SWIMMING_POOL_AR', JSON.stringify(pool)],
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
    return JSON.parse(setting?.SettingValue ?? '');
  } catch {
    throw new Refusal(400);
  }
}
const isRow = (row: unknown): row is Row => Array.isArray(row) && row.every(part => typeof part === 'string');
export function tableIn({ JsonObject }: { JsonObject?: SettingsJsonObject }) {
  const rows = read(JsonObject);
  if (!Array.isArray(rows) || rows.length > 100 || !rows.every(isRow)) throw new Refusal(400);
  const table = create(ParkTable);
  for (const [Name, NameAr, Value, ValueAr] of rows) create(ParkTableRow, { Name, NameAr, Value, ValueAr, ParkTableRow_ParkTable: table });
  return table;
}
export function contactsIn({ JsonObject }: { JsonObject?: SettingsJsonObject }) {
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
