import dayjs from 'dayjs';

/** A day as accounts carry it, 'dd-MM-yyyy', or back. */
export const turned = (day: string) => day.split('-').reverse().join('-');
/** The day in an account's text; nothing where it holds none. */
export const dayIn = (text = '') => (/^\d\d-\d\d-\d{4}$/.test(text) && dayjs(turned(text)).isValid() ? turned(text) : undefined);
