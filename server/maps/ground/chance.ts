/** An even number from 0 up to 1, always the same for the same numbers: the city never changes between two looks. */
export function chance(...numbers: number[]) {
  let mixed = 0x9e3779b9;
  for (const number of numbers) {
    mixed = Math.imul(mixed ^ Math.round(number), 0x85ebca6b);
    mixed = Math.imul(mixed ^ (mixed >>> 13), 0xc2b2ae35);
    mixed ^= mixed >>> 16;
  }
  return (mixed >>> 0) / 2 ** 32;
}

export const pick = <Item>(items: readonly Item[], ...numbers: number[]): Item => items[Math.floor(chance(...numbers) * items.length)]!;
