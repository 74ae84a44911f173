import type { ClassSet } from '../style';
import { tiles } from '../tiles';
import { attachments } from './attachments';
import { catalogue } from './catalogue';
import { chat } from './chat';
import { dashboard } from './dashboard';
import { helpCentre } from './helpCentre';
import { housing } from './housing';
import { instalmentFields } from './instalmentFields';
import { media } from './media';
import { menu } from './menu';
import { parks } from './parks';
import { permits } from './permits';
import { pets } from './pets';
import { plain } from './plain';
import { search } from './search';
import { signIn } from './signIn';
import { walkthrough } from './walkthrough';

/** The classes that screens all over the app name. */
export const main: ClassSet[] = [
  tiles,
  plain,
  walkthrough,
  search,
  dashboard,
  catalogue,
  menu,
  pets,
  signIn,
  chat,
  housing,
  permits,
  media,
  parks,
  instalmentFields,
  helpCentre,
  attachments,
];
