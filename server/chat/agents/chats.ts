import { randomUUID } from 'node:crypto';
import { HttpError } from '../../serve';

/** Something that has happened in a chat, as the app hears of it. */
interface Change {
  type: 'ChatChangeMetainformation' | 'ChatChangeChatstep' | 'ChatChangeInitNack' | 'ChatChangeStop' | 'ChatChangeStopPolling';
  timestamp: number;
  token?: string;
  chatId?: string;
  message?: string;
  origin?: string;
  chatstepSemantic?: string;
  nickname?: string;
}
interface File {
  name: string;
  type: string;
  body: Buffer;
}

const minute = 60_000;
const toldFor = 30_000;
const patience = 10 * minute;
const kept = 60 * minute;
/** Changes that an app hasn't heard of yet, bytes of files, and chats. */
const most = { changes: 200, inChat: 40_000_000, inAll: 400_000_000, chats: 2000 };

const chats = new Map<string, Chat>();
const bytesIn = ({ files }: Chat) => [...files.values()].reduce((sum, { body }) => sum + body.length, 0);

/** Chats that nobody asks for any more make room; those in use never do. `left` is how much of it there is, `taken` what one takes. */
function makeRoom(left: number, taken: (chat: Chat) => number) {
  for (const [id, chat] of chats) {
    if (left >= 0) return;
    if (chat.isInUse) continue;
    left += taken(chat);
    chats.delete(id);
  }
  if (left < 0) throw new HttpError(503);
}

/** A chat between somebody and an agent. What the agent does is planned ahead, so that nobody has to wait for a timer. */
export class Chat {
  readonly id = randomUUID();
  readonly token = randomUUID();
  readonly files = new Map<string, File>();
  rating?: unknown;
  private planned: { change: Change; toldAt?: number }[] = [];
  private busyUntil = Date.now();
  private lastWord = Date.now();
  private askedAt = 0;
  private endsAt = Infinity;

  constructor(
    readonly agent: string,
    public language: 'en' | 'ar',
  ) {
    makeRoom(most.chats - chats.size - 1, () => 1);
    chats.set(this.id, this);
  }

  /** Plans a change for so many milliseconds after the one planned last. */
  plan(after: number, change: Omit<Change, 'timestamp'>) {
    this.busyUntil = Math.max(this.busyUntil, Date.now()) + after;
    this.add(this.busyUntil, change);
  }
  private add(at: number, change: Omit<Change, 'timestamp'>) {
    const times = new Set(this.planned.map(({ change }) => change.timestamp));
    while (times.has(at)) at++;
    this.planned.push({ change: { ...change, timestamp: at } });
  }

  /** The agent types for a moment, then says it. */
  say(message: string, chatstepSemantic = 'AgentMessage') {
    const typing = (typing: boolean) => ({ type: 'ChatChangeMetainformation', message: JSON.stringify({ typing }) }) as const;
    this.plan(300, typing(true));
    this.plan(900, { type: 'ChatChangeChatstep', origin: 'agent-1', chatstepSemantic, nickname: this.agent, message });
    this.plan(0, typing(false));
  }
  send(file: File) {
    const id = this.keep(file);
    this.say(JSON.stringify({ id, contentType: file.type, name: file.name }), 'FileReference');
  }
  keep(file: File) {
    if (bytesIn(this) + file.body.length > most.inChat) throw new HttpError(413);
    makeRoom(
      [...chats.values()].reduce((left, chat) => left - bytesIn(chat), most.inAll - file.body.length),
      bytesIn,
    );
    const id = randomUUID();
    this.files.set(id, file);
    return id;
  }
  /** What the other person says comes back too: an app that got no answer knows then that it has arrived. */
  hear(message: string, chatstepSemantic: string) {
    if (this.planned.length >= most.changes) throw new HttpError(429);
    this.lastWord = Date.now();
    this.add(Date.now(), { type: 'ChatChangeChatstep', origin: 'customer', chatstepSemantic, message });
  }

  end(after = 0) {
    this.plan(after, { type: 'ChatChangeStop' });
    this.plan(0, { type: 'ChatChangeStopPolling' });
    this.endsAt = this.busyUntil;
  }
  /** An app asks every few seconds what is new; its phone may be in a tunnel. */
  get isInUse() {
    return Date.now() - this.askedAt < 2 * minute;
  }
  get isOver() {
    return Date.now() >= this.endsAt;
  }

  /** Its end was told for as long as everything is; who still asks has missed it. */
  get isPast() {
    const now = Date.now();
    return this.isOver && this.planned.every(({ toldAt = now }) => now - toldAt > toldFor);
  }
  /** Each change is told until the app has had half a minute to hear it: an answer that gets lost loses nothing. */
  changes(which: (change: Change) => boolean): Change[] {
    const now = Date.now();
    if (now - this.lastWord > patience && this.endsAt === Infinity) {
      this.plan(0, { type: 'ChatChangeInitNack', nickname: this.agent });
      this.plan(0, { type: 'ChatChangeStopPolling' });
      this.endsAt = this.busyUntil;
    }
    this.planned = this.planned.filter(({ toldAt = now }) => now - toldAt <= toldFor);
    const due = this.planned.filter(({ change }) => which(change) && change.timestamp <= now);
    for (const told of due) told.toldAt ??= now;
    return due.map(({ change }) => change).sort((one, other) => one.timestamp - other.timestamp);
  }

  static find(id: string) {
    for (const [old, { lastWord }] of chats) {
      if (Date.now() - lastWord < kept) break;
      chats.delete(old);
    }
    const chat = chats.get(id);
    if (chat) chat.askedAt = Date.now();
    return chat;
  }
}
