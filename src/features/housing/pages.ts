import { type Screen } from '../../runtime';
import { stack, type Screens } from '../../runtime/screens/stack';

type Page = keyof Screens & `Dovrela_New.${string}`;
const home: Page = 'Dovrela_New.Dovrela_Home';
const isOurs = ({ name }: Screen, names?: readonly string[]) => (names ? names.includes(name) : name.startsWith('Dovrela_New.'));

export const isHomeOpen = () => stack.some(screen => isOurs(screen, [home]));

/** Opens a page in the place of the others of this service: back never leads to a step that is over, but to its home, and to those that stay. */
export function inTheirPlace(open: () => unknown, ...staying: Page[]) {
  const over = stack.filter(screen => isOurs(screen) && !isOurs(screen, [home, ...staying]));
  open();
  over.forEach(screen => screen.close());
}
