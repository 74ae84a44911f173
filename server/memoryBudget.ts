/** What an owner has left behind, and how much room it takes. */
interface Leaving {
  size: number;
  forget(): void;
}

/** Holds so much, however many owners share it: beyond that, whoever has left most behind loses it first. */
export class MemoryBudget {
  private since = 0;
  constructor(
    private readonly most: number,
    private readonly leavings: () => Leaving[],
  ) {}

  /** So much more was left. It is looked into only now and then. */
  add(size: number) {
    this.since += size;
    if (this.since < this.most / 10) return;
    this.since = 0;
    const all = this.leavings().sort((one, other) => other.size - one.size);
    let sum = all.reduce((sum, { size }) => sum + size, 0);
    for (const { size, forget } of all) {
      if (sum <= this.most) return;
      forget();
      sum -= size;
    }
  }
}
export const sumOf = (parts: Iterable<{ size: number }>) => Array.from(parts).reduce((sum, { size }) => sum + size, 0);
