import { cityNow, daysAgo, formatDate } from '../../../src/common/days';
import dayjs from 'dayjs';
import { GetLostFound_JsonObject, SetLostFound_Response, SetLostFound_Root } from '../../../src/features/beachpark/guide/model';
import type { Pair } from '../../../src/runtime/language';
import { create } from '../../../src/runtime/objects';
import { belongings, type Session } from '../../sessions';
import { areWithin } from '../../writing';

interface Item {
  name: Pair;
  /** What people write stands as they wrote it. */
  about: Pair | string;
  on: string;
  area: Pair | string;
  receivedBy: Pair | string;
  /** For the office alone, which gives the thing back. */
  reporter?: { name: string; contact: string };
  /** From which it was reported. */
  device?: string;
}
const ago = (days: number) => formatDate(daysAgo(days));
const office: Pair = ['Gate office', 'مكتب البوابة'];
let next = 38;
type Kept = Item & { readonly number: number };
const numbered = (item: Item): Kept => ({ ...item, number: next++ });
// oxfmt-ignore
const items = ([
  { name: ['Sunglasses', 'نظارة شمسية'], about: ['Black sunglasses', 'نظارة شمسية سوداء'], on: ago(9), area: ['Pelican Café', 'مقهى البجع'], receivedBy: office },
  { name: ['Jacket', 'سترة'], about: ['A child’s red jacket', 'سترة أطفال حمراء'], on: ago(5), area: ['Dolphin Playground', 'ملعب الدلفين للأطفال'], receivedBy: office },
  { name: ['Ring', 'خاتم'], about: ['A silver ring', 'خاتم فضي'], on: ago(2), area: ['Family Beach', 'شاطئ العائلات'], receivedBy: office },
] satisfies Item[]).map(numbered);
/** The newest stand in the list; older ones are kept on paper. */
const most = { listed: 500, ofOneDevice: 50 };
/** What a device has reported, by the form: who sends one again, because no answer came, has sent it once. */
const reported = belongings(
  () => new Map<string, Kept>(),
  ({ device }) => device,
);

export function listItems(isArabic: boolean) {
  const said = (text: Pair | string) => (typeof text === 'string' ? text : text[Number(isArabic)]);
  return items.map(({ number, name, about, on, area, receivedBy }) =>
    create(GetLostFound_JsonObject, {
      LostAndFoundId: number,
      LostAndFoundName: said(name),
      LostAndFoundDescription: said(about),
      LostAndFoundDate: on,
      ReceivedBy: said(receivedBy),
      Area: said(area),
    }),
  );
}

export function keepReport({ Request = '', Form = '' }: { Request?: string; Form?: string }, session: Session) {
  const item = areWithin(3000, Request, Form) ? read(Request) : undefined;
  const kept = item && keep({ ...item, device: session.device }, Form, reported(session));
  const root = create(SetLostFound_Root, { IsSuccess: !!kept });
  if (kept) create(SetLostFound_Response, { LostAndFoundId: kept.number, SetLostFound_Response_SetLostFound_Root: root });
  return root;
}
function keep(item: Item, form: string, own: Map<string, Kept>) {
  const before = own.get(form);
  if (before) return Object.assign(before, item);
  if (own.size >= most.ofOneDevice) return undefined;
  const kept = numbered(item);
  own.set(form, kept);
  if (items.push(kept) > most.listed) makeRoom();
  return kept;
}
/** The device with the most reports makes room: nobody pushes out what others have lost. */
function makeRoom() {
  const reports = items.map(({ device }) => (device ? items.filter(other => other.device === device).length : 0));
  items.splice(reports.indexOf(Math.max(...reports)), 1);
}
function read(request: string): Item | undefined {
  let given: Record<string, unknown>;
  try {
    given = JSON.parse(request) ?? {};
  } catch {
    return;
  }
  const said = (key: string) => (typeof given[key] === 'string' ? (given[key] as string).replace(/\s+/g, ' ').trim().slice(0, 200) : ''); // one line, as the form has it
  const [about, area, on] = [said('LostAndFoundDescription'), said('Area'), said('LostAndFoundDate')];
  if (!about || !area || !hasBeen(on) || !said('ContactNumber')) return;
  return {
    name: given.IsFound === true ? ['Found', 'معثور عليه'] : ['Lost', 'مفقود'],
    about,
    area,
    on: on.replaceAll('-', '/'),
    receivedBy: said('ReceivedBy'),
    reporter: { name: said('FoundedBy'), contact: said('ContactNumber') },
  };
}
/** A day of the calendar, '18-12-2026', that isn't still to come; where the reporter is, it may be tomorrow already. */
function hasBeen(on: string) {
  const day = dayjs(on.split('-').reverse().join('-'));
  return day.format('DD-MM-YYYY') === on && day.isBefore(cityNow().add(1, 'day'));
}
