import { stack, type Screens } from '../../runtime/screens/stack';

type Page = keyof Screens & `Dovrela_New.${string}`;
const home: Page = 'Dovrela_New.Dovrela_Home';
export const isHomeOpen = () => stack.some(({ name }) => name === home);

/** Opens a page in the place of the others of this service: back never leads to a step that is over, but to its home and to those that stay. */
export function inTheirPlace(open?: () => unknown, ...staying: Page[]) {
  const left: string[] = [home, ...staying];
  const over = stack.filter(({ name }) => name.startsWith('Dovrela_New.') && !left.includes(name));
  open?.();
  over.forEach(screen => screen.close());
}
