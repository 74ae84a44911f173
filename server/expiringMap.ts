import { createHash } from 'node:crypto';

/** Strangers choose some of the names: of a long one only this mark is kept. */
export const markOf = (name: string) => (name.length > 100 ? createHash('sha256').update(name).digest('base64') : name);

/** Keeps things by their names for a while; what has ended is given back. */
export class ExpiringMap<Kept> {
  private readonly kept = new Map<string, { thing: Kept; until: number }>();
  constructor(private readonly time: number) {}

  get(name: string): Kept | undefined {
    const found = this.kept.get(markOf(name));
    return found && found.until > Date.now() ? found.thing : undefined;
  }
  set(name: string, thing: Kept): Kept {
    for (const [old, { until }] of this.kept) {
      if (until > Date.now()) break;
      this.kept.delete(old);
    }
    this.kept.delete(markOf(name)); // it ends later than all others
    this.kept.set(markOf(name), { thing, until: Date.now() + this.time });
    return thing;
  }
  all() {
    return Array.from(this.kept.values(), ({ thing }) => thing);
  }
  delete(name: string) {
    return this.kept.delete(markOf(name));
  }
}
