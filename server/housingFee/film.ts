import { join } from 'node:path';
import { played } from '../played';
import type { Feature } from '../serve';

/** Shows the pages of a request one after another, with a line to each in both languages. */
const film = join(import.meta.dirname, 'howToApply.mp4');

/** The housing fee has a portal of its own; here it is this server. */
export const settings = { 'Housing_Fee.Portal_URL': '' };
export const pages: Feature['pages'] = { '/assets/video/howtoapply.mp4': request => played(film, 'video/mp4', request) };
