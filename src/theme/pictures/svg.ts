const drawing = (width: number, height: number, inside: string, more = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"${more}>${inside}</svg>`;

/** A picture on its own grid. It may stand several times on one page, so it uses no ids. */
export const svg = (width: number, height: number, inside: string) => drawing(width, height, inside);

/** A picture whose ground and sky go on beyond its edges: it fills a box of any shape, and nothing in it is cut off. */
export const scene = (width: number, height: number, inside: string) =>
  drawing(width, height, inside, ' preserveAspectRatio="xMidYMid meet"');
