/*
 * Declares one object type, which holds a single flag.
 */
import { domain, flag } from '../../runtime/objects';

export class Fav_Info extends domain('Tolvar.Fav_Info') {
  ShowContent = flag;
}
