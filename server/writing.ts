/** Whether each of these has at most so many letters: a new phone costs a stranger nothing, so what one can leave behind is small. */
export const areWithin = (most: number, ...texts: (string | undefined)[]) => texts.every((text = '') => text.length <= most);

/** Letters that people write in several ways count as one. */
export const plain = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/\p{M}|\u0640/gu, '')
    .replace(/[أإآٱ]/g, 'ا')
    .replace(/ة/g, 'ه')
    .replace(/ى/g, 'ي')
    .trim();
