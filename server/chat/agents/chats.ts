import { randomUUID } from 'node:crypto';

/** Something that has happened in a chat, as the app hears of it. */
export interface Change {
  type: 'ChatChangeMetainformation' | 'ChatChangeChatstep' | 'ChatChangeInitNack' | 'ChatChangeStop' | 'ChatChangeStopPolling';
  timestamp: number;
  token?: string;
  chatId?: string;
  message?: string;
  origin?: string;
  chatstepSemantic?: string;
  nickname?: string;
}
export interface File {
  name: string;
  type: string;
  body: Buffer;
}

const minute = 60_000;
const toldFor = 30_000;
const patience = 10 * minute;
const kept = 60 * minute;
const mostChats = 1000;

const chats = new Map<string, Chat>();

/** A chat between somebody and an agent. What the agent does is planned ahead, so that nobody has to wait for a timer. */
export class Chat {
  readonly id = randomUUID();
  readonly token = randomUUID();
  readonly files = new Map<string, File>();
  rating?: unknown;
  private readonly planned: { change: Change; toldAt?: number }[] = [];
  private busyUntil = Date.now();
  private lastWord = Date.now();
  private endsAt = Infinity;

  constructor(
    readonly agent: string,
    readonly language: 'en' | 'ar',
  ) {
    chats.set(this.id, this);
    if (chats.size > mostChats) chats.delete(chats.keys().next().value!);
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
    const id = randomUUID();
    this.files.set(id, file);
    return id;
  }
  /** What the other person says comes back too: an app that got no answer knows then that it has arrived. */
  hear(message: string, chatstepSemantic: string) {
    this.lastWord = Date.now();
    this.add(Date.now(), { type: 'ChatChangeChatstep', origin: 'customer', chatstepSemantic, message });
  }

  end(after = 0) {
    this.plan(after, { type: 'ChatChangeStop' });
    this.plan(0, { type: 'ChatChangeStopPolling' });
    this.endsAt = this.busyUntil;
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
    const due = this.planned.filter(({ change, toldAt = now }) => which(change) && change.timestamp <= now && now - toldAt <= toldFor);
    for (const told of due) told.toldAt ??= now;
    return due.map(({ change }) => change).sort((one, other) => one.timestamp - other.timestamp);
  }

  static find(id: string) {
    for (const [old, { lastWord }] of chats) {
      if (Date.now() - lastWord < kept) break;
      chats.delete(old);
    }
    return chats.get(id);
  }
}
