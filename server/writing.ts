/** Whether each of these has at most so many letters: a new phone costs a stranger nothing, so what one can leave behind is small. */
export const areWithin = (most: number, ...texts: (string | undefined)[]) => texts.every((text = '') => text.length <= most);

/** The beginning of a text, with no half of an emoji at its end; as a text of its own: a slice would keep all the rest in memory. */
export const beginningOf = (text: string, most: number) => Buffer.from(text.slice(0, most).replace(/[\ud800-\udbff]$/, '')).toString();

/** Letters that people write in several ways count as one. */
export const normalizeText = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/\p{M}|\u0640/gu, '')
    .replace(/[أإآٱ]/g, 'ا')
    .replace(/ة/g, 'ه')
    .replace(/ى/g, 'ي')
    .trim();
