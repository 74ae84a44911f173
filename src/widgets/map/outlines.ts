import { coordinate, type Coordinate } from './region';

const point = (first: string | undefined, second: string | undefined, isReversed: boolean) =>
  isReversed ? coordinate(second, first) : coordinate(first, second);

/**
 * Reads shapes such as "25.1,55.2,25.3,55.4;25.5,55.6,25.7,55.8": two outlines of two points each. The latitude comes
 * first, or last when reversed. What doesn't read as a point is left out.
 */
export function outlinesIn(text: string, isReversed: boolean): Coordinate[][] {
  return text
    .split(';')
    .map(part =>
      [...part.matchAll(/([^,]+),([^,]+)/g)]
        .map(([, first, second]) => point(first, second, isReversed))
        .filter(found => found !== undefined),
    )
    .filter(outline => outline.length > 0);
}

/** One point for each part; its place in the text is kept, for the title that stands at the same place. */
export function pointsIn(text: string, isReversed: boolean): (Coordinate | undefined)[] {
  return text.split(';').map(part => {
    const [first, second] = part.split(',');
    return point(first, second, isReversed);
  });
}
