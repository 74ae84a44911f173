import dayjs from 'dayjs';
import { GetLostFound_JsonObject, SetLostFound_Response, SetLostFound_Root } from '../../../src/features/beachpark/guide/model';
import type { Pair } from '../../../src/runtime/language';
import { create } from '../../../src/runtime/objects';

interface Item {
  name: Pair;
  /** What people write stands as they wrote it. */
  about: Pair | string;
  on: string;
  area: Pair | string;
  receivedBy: Pair | string;
}
const ago = (days: number) => dayjs().subtract(days, 'day').format('DD/MM/YYYY');
const office: Pair = ['Gate office', 'مكتب البوابة'];
const items: Item[] = [
  { name: ['Sunglasses', 'نظارة شمسية'], about: ['Black sunglasses', 'نظارة شمسية سوداء'], on: ago(9), area: ['Pelican Café', 'مقهى البجع'], receivedBy: office },
  { name: ['Jacket', 'سترة'], about: ['A child’s red jacket', 'سترة أطفال حمراء'], on: ago(5), area: ['Dolphin Playground', 'ملعب الدلفين للأطفال'], receivedBy: office },
  { name: ['Ring', 'خاتم'], about: ['A silver ring', 'خاتم فضي'], on: ago(2), area: ['Family Beach', 'شاطئ العائلات'], receivedBy: office },
];
const first = 38;
/** Older reports are kept on paper. */
const most = 500;

export function listItems(isArabic: boolean) {
  const said = (text: Pair | string) => (typeof text === 'string' ? text : text[Number(isArabic)]);
  return items.map(({ name, about, on, area, receivedBy }, i) =>
    create(GetLostFound_JsonObject, {
      LostAndFoundId: first + i, LostAndFoundName: said(name), LostAndFoundDescription: said(about), LostAndFoundDate: on, ReceivedBy: said(receivedBy), Area: said(area),
    }),
  );
}

/** Who reported it, and how they can be reached, stays with the park. */
export function keepReport({ Request = '' }: { Request?: string }) {
  const item = read(Request);
  if (!item || items.length >= most) return create(SetLostFound_Root, { IsSuccess: false });
  items.push(item);
  const root = create(SetLostFound_Root, { IsSuccess: true });
  create(SetLostFound_Response, { LostAndFoundId: first + items.length - 1, SetLostFound_Response_SetLostFound_Root: root });
  return root;
}
function read(request: string): Item | undefined {
  let given: Record<string, unknown>;
  try {
    given = JSON.parse(request) ?? {};
  } catch {
    return;
  }
  const said = (key: string) => (typeof given[key] === 'string' ? (given[key] as string).trim().slice(0, 200) : '');
  const [about, area, on] = [said('LostAndFoundDescription'), said('Area'), said('LostAndFoundDate')];
  if (!about || !area || !/^\d\d-\d\d-\d{4}$/.test(on) || !said('ContactNumber')) return;
  return { name: given.IsFound === true ? ['Found', 'معثور عليه'] : ['Lost', 'مفقود'], about, area, on: on.replaceAll('-', '/'), receivedBy: said('ReceivedBy') };
}
