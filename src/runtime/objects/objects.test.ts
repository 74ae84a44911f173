/*
 * Tries out links, commits, the stored copy and packets on a few small types that the tests share.
 * Stored objects stay in their schemas from one test to the next, so tests pick out their own by
 * name or id. App and server are two Peers in one process: the receiving one builds a second
 * instance under the same id, and a test can drop packets or deliver them in the wrong order.
 */
import Big from 'big.js';
import { autorun } from 'mobx';
import { expect, test } from 'vitest';
import {
  child,
  children,
  choice,
  commit,
  create,
  decimal,
  domain,
  flag,
  local,
  number,
  one,
  registerTypes,
  remove,
  rollback,
  secret,
  some,
  stored,
  text,
} from '.';
import { forDevice, restore } from './kept';
import { createWithId, schemaOf } from './objects';
import { reachableObjects } from './reachableObjects';
import { Peer } from './packet';

const Kinds = { Fine: ['Fine', 'مخالفة'], Fee: ['Fee', 'رسوم'] } as const;
class Bill extends domain('Test.Bill') {
  Title = text;
  First = one(() => Line);
  isOpen = true;
}
class Line extends domain('Test.Line') {
  Name = text;
  Price = decimal;
  Count = number;
  isPaid = flag;
  Code = secret(text);
  Kind = choice(Kinds);
  Bill = one(() => Bill);
  FoundIn = some(() => Bill);
  ShownOn = local(some(() => Bill));
}
class Penalty extends domain('Test.Penalty', Line) {
  Plate = text;
}
registerTypes({ Bill, Line, Penalty });

test('links are read from both ends, in the order in which they were made, specialised types among them', () => {
  const bill = create(Bill);
  const a = create(Line, { Name: 'a', Bill: bill });
  const b = create(Penalty, { Name: 'b', Bill: bill });
  create(Line, { Name: 'c', Bill: bill });
  const names = () =>
    children(bill, Line, 'Bill')
      .map(line => line.Name)
      .join('');
  expect(names()).toBe('abc');
  expect(children(bill, Penalty, 'Bill')).toEqual([b]);

  commit(a, b);
  a.Bill = undefined;
  b.Name = 'x';
  expect(names()).toBe('xc');
  // The old Link has to come back with its number: one made anew would sort after c and give
  // 'bca'.
  rollback(a, b);
  expect(names()).toBe('abc'); // back in its old place

  a.FoundIn.add(bill);
  a.FoundIn.add(bill);
  expect([...a.FoundIn]).toEqual([bill]);
  // Three attributes of Line lead to Bill, so the message goes on with ShownOn; toThrow() is
  // content with a part of it.
  expect(() => children(bill, Line)).toThrow('Bill, FoundIn');
  bill.First = b;
  expect(child(b, Bill)).toBe(bill);
  remove(b);
  expect([names(), bill.First]).toEqual(['ac', undefined]);
});

test('queries see committed values, screens the present ones', () => {
  const line = create(Line, { Name: 'old', Price: Big('0.1') });
  const seen: unknown[] = [];
  // Tracking goes by attribute: the autorun reads Name alone, so the write to Count adds no entry.
  const stop = autorun(() => seen.push(line.Name));
  const find = (name: string) => stored(Line, ({ Name }) => Name === name);
  expect(find('old')).toEqual([]);
  commit(line);
  line.Name = 'new';
  line.Count = 5;
  expect([find('old'), find('new')]).toEqual([[line], []]);
  expect(seen).toEqual(['old', 'new']);
  expect(line.Price?.plus('0.2').toString()).toBe('0.3');
  stop();
});

test('committed objects survive a restart of the app; secrets are neither kept nor logged', () => {
  const bill = create(Bill, { Title: 'Water' });
  const line = create(Line, { Name: 'kept', Price: Big('12.50'), Code: 'hidden', Bill: bill });
  commit(bill, line);
  line.Name = 'typed since';

  const written = JSON.stringify(forDevice());
  expect(written + JSON.stringify({ line })).not.toMatch(/hidden|typed since/);
  const found = restore(JSON.parse(written)).find(object => object instanceof Line && object.Name === 'kept') as Line;
  expect([found.Price?.toFixed(2), found.Bill?.Title, found.Code]).toEqual(['12.50', 'Water', undefined]);
});

test('what is local never leaves, and stays when its object comes in anew', () => {
  const server = () => new Peer().pack(createWithId(schemaOf(Line), 'line-7', { Name: 'Seven' }));
  const app = new Peer();
  const line = app.unpack(server(), { store: true }) as Line;
  const list = create(Bill, { Title: 'open list' });
  line.ShownOn.add(list);
  // The id leads back to the same instance, and ShownOn isn't among the attributes that came, so
  // merge() doesn't touch it.
  expect(app.unpack(server(), { store: true })).toBe(line);
  expect(children(list, Line, 'ShownOn')).toEqual([line]);
  expect(JSON.stringify([app.pack([line]), app.pack(list), forDevice().filter(([id]) => id === 'line-7')])).not.toContain('ShownOn');
});

test('of two packets that overtake each other, the later one counts', () => {
  const [app, server] = [new Peer(), new Peer()];
  const line = create(Line, { Name: 'new', Count: 1 });
  const theirs = server.unpack(app.pack(line)) as Line;
  Object.assign(line, { Name: 'older', Count: 2 });
  const older = app.pack(line);
  line.Name = 'newer';
  const newer = app.pack(line);
  // Numbers are compared for each attribute: the late packet loses its Name to the newer one, but
  // its Count of 2 is still taken.
  for (const packet of [newer, older]) server.unpack(packet);
  expect([theirs.Name, theirs.Count]).toEqual(['newer', 2]);
});

test('after an answer that got lost, whatever the other side may have changed meanwhile travels again', () => {
  const [app, server] = [new Peer(), new Peer()];
  const line = create(Line, { Name: 'asked', Bill: create(Bill, { Title: 'confirmed' }) });
  const theirs = server.unpack(app.pack(line)) as Line;
  app.pack(line);
  theirs.Bill!.Title = 'changed while answering';
  // Forgetting what the server has makes the next packet bring whole objects; otherwise the bill,
  // unchanged on this side, would be left out.
  app.markAnswerLost();
  server.unpack(app.pack(line));
  expect(theirs.Bill!.Title).toBe('confirmed');
});

test('changes that overtake the answer that brings their object come again', () => {
  const [app, server] = [new Peer(), new Peer()];
  const bill = create(Bill);
  const theirs = server.unpack(app.pack(bill)) as Bill;
  const line = create(Line, { Name: 'old', Bill: theirs });
  const late = server.pack(theirs, new Set([theirs]));
  line.Name = 'new';
  // The first packet has only the new Name of a line that the app doesn't know, so it is skipped
  // and noted as missed. Then the late one brings the line as 'old'.
  for (const packet of [server.pack(theirs, reachableObjects(theirs)), late]) app.unpack(packet);
  // This packet carries the missed flag, on which the server forgets what the app has and sends
  // the line whole next.
  server.unpack(app.pack(bill));
  app.unpack(server.pack(theirs, reachableObjects(theirs)));
  expect(child(bill, Line, 'Bill')?.Name).toBe('new');
});

test('a server that has started again is heard, though its clock is behind', () => {
  const app = new Peer();
  const answer = (Name: string, no: number) => ({ ...new Peer().pack(createWithId(schemaOf(Line), 'line-8', { Name })), no });
  const line = app.unpack(answer('before', 2000)) as Line;
  // Otherwise the Name from packet 2000 would hold out against packet 1000. Known ids stay, so the
  // same instance is updated.
  app.beginAnew();
  app.unpack(answer('after', 1000));
  expect(line.Name).toBe('after');
});
