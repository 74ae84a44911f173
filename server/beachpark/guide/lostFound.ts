import dayjs from 'dayjs';
import { GetLostFound_JsonObject, SetLostFound_Response, SetLostFound_Root } from '../../../src/features/beachpark/guide/model';
import { create } from '../../../src/runtime/objects';

interface Item {
  name: string;
  about: string;
  on: string;
  area: string;
  receivedBy: string;
}
const ago = (days: number) => dayjs().subtract(days, 'day').format('DD/MM/YYYY');
const items: Item[] = [
  { name: 'Sunglasses', about: 'Black sunglasses', on: ago(9), area: 'Pelican Café', receivedBy: 'Gate office' },
  { name: 'Jacket', about: 'A child’s red jacket', on: ago(5), area: 'Dolphin Playground', receivedBy: 'Gate office' },
  { name: 'Ring', about: 'A silver ring', on: ago(2), area: 'Family Beach', receivedBy: 'Gate office' },
];
const first = 38;
/** Older reports are kept on paper. */
const most = 500;

export const listItems = () =>
  items.map(({ name, about, on, area, receivedBy }, i) =>
    create(GetLostFound_JsonObject, { LostAndFoundId: first + i, LostAndFoundName: name, LostAndFoundDescription: about, LostAndFoundDate: on, ReceivedBy: receivedBy, Area: area }),
  );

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
  return { name: given.IsFound === true ? 'Found' : 'Lost', about, area, on: on.replaceAll('-', '/'), receivedBy: said('ReceivedBy') };
}
