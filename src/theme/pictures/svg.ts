/** A picture on its own grid. It may stand several times on one page, so it uses no ids. */
export const svg = (width: number, height: number, inside: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${inside}</svg>`;
